/*
 * Draws a map's exhibits as a scrolling list in a drawer at the right edge. The caller hands over
 * functions instead of finished values, and they are called while the list is drawn, so the open
 * drawer follows the state that they read. A tap goes back to the caller as a position in the
 * list.
 */
import Box from '@mui/material/Box'
import { lighten, styled } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { SideDrawer } from '../dialogs/SideDrawer'
import { ExhibitMarks } from '../exhibits/ExhibitMarks'
import { WindowedList } from '../lists/WindowedList'
import { textSize } from '../theme'
import type { ListedMapExhibit } from './MapExhibit'
import { MapExhibitRow, mapRowHeight } from './MapExhibitRow'

interface SideListProps {
  /** Read while the list is drawn, so that it follows an observable state. A pulsing exhibit's row is marked. */
  exhibits: () => readonly ListedMapExhibit[]
  /**
   * Gets the position in the array that `exhibits` returned for this drawing, not an id, so the
   * caller must look it up in the same order.
   */
  onOpen: (index: number) => void
  heading?: () => string
  /** Stands in the place of a list without exhibits. */
  emptyText?: string
}

/**
 * React writes a boolean `aria-current` out as "true" or "false", hence the selector names the
 * value: the mere attribute would also match rows that don't pulse.
 */
const Row = styled('div')(({ theme: { palette } }) => ({
  borderBottom: `1px solid ${lighten(palette.primary.main, 0.3)}`,
  '&[aria-current="true"]': { backgroundColor: lighten(palette.primary.main, 0.12) },
}))

const idOf = ({ id }: ListedMapExhibit) => id

const Heading = styled('h2')(({ theme: { palette } }) => ({
  margin: 0,
  padding: 16,
  borderBottom: `3px solid ${lighten(palette.primary.main, 0.3)}`,
  fontSize: textSize(18),
  fontWeight: 500,
  textAlign: 'center',
  color: palette.secondary.main,
}))

const Exhibits = observer(({ marks, ...props }: SideListProps & { marks: ExhibitMarks }) => {
  // Must be called inside the observer: MobX then tracks what it reads. An array taken when the
  // dialog was pushed would never change.
  const exhibits = props.exhibits()
  return (
    <Box
      sx={{
        display: 'flex',
        flexDirection: 'column',
        height: 1,
        pb: 'env(safe-area-inset-bottom)',
        bgcolor: 'primary.main',
        color: 'primary.contrastText',
      }}
    >
      {props.heading && <Heading>{props.heading()}</Heading>}
      {exhibits.length === 0 && (
        <Typography sx={{ p: 3, fontStyle: 'italic', textAlign: 'center' }}>{props.emptyText}</Typography>
      )}
      <Box sx={{ flex: 1, minHeight: 0 }}>
        <WindowedList
          items={exhibits}
          keyOf={idOf}
          rowHeight={() => mapRowHeight}
          grow
          row={(exhibit, index) => (
            <Row aria-current={exhibit.isPulsing}>
              <MapExhibitRow exhibit={exhibit} marks={marks} onOpen={() => props.onOpen(index)} />
            </Row>
          )}
        />
      </Box>
    </Box>
  )
})

/**
 * The rows share one `marks` object, the state of this screen.
 */
const SideList = screen<ExhibitMarks, SideListProps>(ExhibitMarks, ({ state: marks, props }) => (
  <SideDrawer label={S.exhibits} edge="right">
    {() => <Exhibits {...props} marks={marks} />}
  </SideDrawer>
))

/** Slides the list of a map's exhibits in from the right. It stays open under an exhibit's page. */
export const showSideList = (props: SideListProps) => stack.pushDialog(<SideList {...props} />)
