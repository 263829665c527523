import { screen } from '../../navigation/screen'
import { PhotoViewer } from './PhotoViewer'
import { ShowExhibitImageState } from './ShowExhibitImageState'
import type { ExhibitShowImage } from './viewedPhotos'

/** The photos of an exhibit, with their captions. */
export const ShowExhibitImage = screen<ShowExhibitImageState, ExhibitShowImage>(
  ShowExhibitImageState,
  ({ state, props }) => <PhotoViewer title={props.name} state={state} />,
)
