import { screen } from '../../../navigation/screen'
import { PhotoViewer } from './PhotoViewer'
import { ShowMuseumImageState } from './ShowMuseumImageState'
import type { ExhibitShowImage } from './viewedPhotos'

/** The photos of the open museum. */
export const ShowMuseumImage = screen<ShowMuseumImageState, ExhibitShowImage>(
  ShowMuseumImageState,
  ({ state, props }) => <PhotoViewer title={props.name} state={state} />,
)
