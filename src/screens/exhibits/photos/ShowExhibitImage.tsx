import { screen } from '../../../navigation/screen'
import { PhotoViewer } from './PhotoViewer'
import { ShowExhibitImageState } from './ShowExhibitImageState'
import type { PhotosOfExhibit } from './viewedPhotos'

/** The photos of an exhibit, with their captions. */
export const ShowExhibitImage = screen<ShowExhibitImageState, PhotosOfExhibit>(
  ShowExhibitImageState,
  ({ state, props }) => <PhotoViewer title={props.name} state={state} />,
)
