import { screen } from '../../../navigation/screen'
import { ExhibitsMap } from './ExhibitsMap'
import { type LocatedExhibit, MultipleExhibitShowOnMapState } from './MultipleExhibitShowOnMapState'

const EmbeddedMap = screen(MultipleExhibitShowOnMapState, ({ state }) => <ExhibitsMap state={state} />)

/** The map of several exhibits as a part of another page. It fills its parent, and keeps to its first exhibits. */
export const WidgetMultipleExhibitShowOnMap = ({ exhibits }: { exhibits: readonly LocatedExhibit[] }) => (
  <EmbeddedMap exhibits={exhibits} isEmbedded />
)
