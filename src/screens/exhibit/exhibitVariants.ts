import { IsCityTourPicker } from '../../config'
import { session } from '../../storage/session'

/** In what the exhibit page differs by the way that has led to it. */
export interface ExhibitVariant {
  showsRoom: () => boolean
  /** Whether an exhibit that stands for a museum invites the visitor into it. */
  linksToMuseum: () => boolean
  offersFavourite: () => boolean
  /** Whether the exhibit's floor plan keeps coming back to the visitor, who then stands at the exhibit. */
  followUser: boolean
}

const isOnCityTour = () => IsCityTourPicker.currentIsCityTour === 'true'

/** The page that lists, favourites and maps open. */
export const mainVariant: ExhibitVariant = {
  showsRoom: () => !isOnCityTour(),
  linksToMuseum: () => isOnCityTour() && session.isPublic,
  offersFavourite: () => !isOnCityTour(),
  followUser: false,
}
