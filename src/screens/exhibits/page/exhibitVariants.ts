import { IsCityTourPicker } from '../../../config'
import { session } from '../../../storage/session'
import { type CodeHost, codeHosts } from '../codes/codeHosts'

/** In what the exhibit page differs by the way that has led to it. */
export interface ExhibitVariant {
  route: '/exhibitShow' | '/exhibit' | '/exhibitMultipleShow' | '/scannedExhibitShow' | '/exhibitShowOnline'
  codeMenu: CodeHost
  showsRoom: () => boolean
  /** Whether the city tour's author stands under the text, and not the museum's. */
  namesTourAuthor: () => boolean
  /** Whether an exhibit that stands for a museum invites the visitor into it. */
  linksToMuseum: () => boolean
  offersFavourite: () => boolean
  /** Whether the exhibit's floor plan keeps coming back to the visitor, who then stands at the exhibit. */
  followUser: boolean
  /** Showing an exhibit sets its seen mark. */
  marksAsSeen?: boolean
  /** Its "Open exhibit" names an unknown user by the text "null". */
  opensWithUserAsText?: boolean
  /** Its "Close exhibit" has no "museumId". */
  closesWithoutMuseumId?: boolean
}

const isOnCityTour = () => IsCityTourPicker.currentIsCityTour

/** The page that lists, favourites and maps open. */
export const mainVariant: ExhibitVariant = {
  route: '/exhibitShow',
  codeMenu: codeHosts.mainExhibit,
  showsRoom: () => !isOnCityTour(),
  namesTourAuthor: isOnCityTour,
  linksToMuseum: () => isOnCityTour() && session.isPublic,
  offersFavourite: () => !isOnCityTour(),
  followUser: false,
}

/** The one exhibit that a walking visitor has come near. */
export const announcedVariant: ExhibitVariant = {
  ...mainVariant,
  route: '/exhibit',
  codeMenu: codeHosts.walkExhibit,
  marksAsSeen: true,
  followUser: true,
  opensWithUserAsText: true,
}

/** An exhibit that the visitor has picked from the nearest ones. */
export const nearestVariant: ExhibitVariant = {
  ...announcedVariant,
  route: '/exhibitMultipleShow',
  opensWithUserAsText: false,
}

/** The exhibit of the open museum that a code has led to. */
export const scannedVariant: ExhibitVariant = {
  ...mainVariant,
  route: '/scannedExhibitShow',
  codeMenu: codeHosts.scannedExhibit,
  showsRoom: () => true,
  namesTourAuthor: () => false,
  linksToMuseum: () => false,
  followUser: true,
  marksAsSeen: true,
  closesWithoutMuseumId: true,
}

/** An exhibit that comes from the server alone, read by `loadOnlineExhibit`. */
export const onlineVariant: ExhibitVariant = {
  route: '/exhibitShowOnline',
  codeMenu: codeHosts.onlineExhibit,
  showsRoom: () => false,
  namesTourAuthor: () => false,
  linksToMuseum: () => session.isPublic,
  offersFavourite: () => false,
  followUser: false,
  marksAsSeen: true,
}
