/*
 * Shows the stops as a searchable, numbered list, and marks those that stand for a museum with a
 * button. The list, the visitor's position and the links all come from the page's state, and a tap
 * on the button opens the visit dialog through it.
 */
import Museum from '@mui/icons-material/Museum'
import IconButton from '@mui/material/IconButton'
import { observer } from 'mobx-react-lite'
import { label } from '../../../localization/label'
import { SearchableExhibits } from '../../exhibits/list/SearchableExhibits'
import type { CityTourState } from './CityTourState'

/** The second tab of a city tour. Its order is the tour's, so the distances can follow the visitor. */
export const StopList = observer(({ state }: { state: CityTourState }) => (
  <SearchableExhibits
    list={state.stops}
    numbered
    afterNumber=". "
    visitor={state.userPos}
    mark={({ exhibitId }) => <LinkedMuseum state={state} exhibitId={exhibitId} />}
  />
))

/**
 * Observes the links by itself, so marks can appear when the links arrive after the rows.
 */
const LinkedMuseum = observer(({ state, exhibitId }: { state: CityTourState; exhibitId: string }) => {
  const museumId = state.linkedMuseums.get(exhibitId)
  if (!museumId) return null
  return (
    <IconButton
      color="accent"
      aria-label={label('visitMuseum')}
      aria-haspopup="dialog"
      onClick={() => void state.visitMuseum(museumId)}
    >
      <Museum sx={{ fontSize: 30 }} />
    </IconButton>
  )
})
