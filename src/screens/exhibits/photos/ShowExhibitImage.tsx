import { screen } from '../../../navigation/screen'
import { PhotoViewer } from './PhotoViewer'
import { ShowExhibitImageState } from './ShowExhibitImageState'

/** The photos of an exhibit, with their captions. */
export const ShowExhibitImage = screen(ShowExhibitImageState, ({ state, props }) => (
  <PhotoViewer title={props.name} photos={state.photos} />
))
