import { IsCityTourPicker } from '../../config'
import { session } from '../../storage/session'

/** In what the exhibit page differs by the way that has led to it. */
export interface ExhibitVariant {
  route: '/exhibitShow' | '/exhibit' | '/exhibitMultipleShow'
  showsRoom: () => boolean
  /** Whether an exhibit that stands for a museum invites the visitor into it. */
  linksToMuseum: () => boolean
  offersFavourite: () => boolean
  /** Whether the exhibit's floor plan keeps coming back to the visitor, who then stands at the exhibit. */
  followUser: boolean
  /** Showing an exhibit sets its seen mark. */
  marksAsSeen?: boolean
}

const isOnCityTour = () => IsCityTourPicker.currentIsCityTour === 'true'

/** The page that lists, favourites and maps open. */
export const mainVariant: ExhibitVariant = {
  route: '/exhibitShow',
  showsRoom: () => !isOnCityTour(),
  linksToMuseum: () => isOnCityTour() && session.isPublic,
  offersFavourite: () => !isOnCityTour(),
  followUser: false,
}

/** The one exhibit that a walking visitor has come near. */
export const announcedVariant: ExhibitVariant = {
  ...mainVariant,
  route: '/exhibit',
  marksAsSeen: true,
  followUser: true,
}

/** An exhibit that the visitor has picked from the nearest ones. */
export const nearestVariant: ExhibitVariant = { ...announcedVariant, route: '/exhibitMultipleShow' }
