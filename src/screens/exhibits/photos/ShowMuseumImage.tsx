import { screen } from '../../../navigation/screen'
import { PhotoViewer } from './PhotoViewer'
import { ShowMuseumImageState } from './ShowMuseumImageState'

/** The photos of the open museum. */
export const ShowMuseumImage = screen(ShowMuseumImageState, ({ state, props }) => (
  <PhotoViewer title={props.name} photos={state.photos} />
))
