import Box from '@mui/material/Box'
import { lighten, styled } from '@mui/material/styles'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { SideDrawer } from '../dialogs/SideDrawer'
import { ExhibitMarks } from '../exhibits/ExhibitMarks'
import { WindowedList } from '../lists/WindowedList'
import type { MapExhibit } from './MapExhibit'
import { MapExhibitRow, mapRowHeight } from './MapExhibitRow'

interface SideListProps {
  /** Read while the list is drawn, so that it follows an observable state. A pulsing exhibit's row is marked. */
  exhibits: () => readonly MapExhibit[]
  onOpen: (index: number) => void
}

const Row = styled('div')(({ theme: { palette } }) => ({
  borderBottom: `1px solid ${lighten(palette.primary.main, 0.3)}`,
  '&[aria-current="true"]': { backgroundColor: lighten(palette.primary.main, 0.12) },
}))

const idOf = ({ id }: MapExhibit) => id

const SideList = screen<ExhibitMarks, SideListProps>(ExhibitMarks, ({ state: marks, props }) => {
  // Read here, not in the drawer's function: only this view is an observer.
  const exhibits = props.exhibits()
  return (
    <SideDrawer label={S.exhibits} edge="right">
      {() => (
        <Box sx={{ height: 1, bgcolor: 'primary.main', color: 'primary.contrastText' }}>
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
      )}
    </SideDrawer>
  )
})

/** Slides the list of a map's exhibits in from the right. It stays open under an exhibit's page. */
export const showSideList = (props: SideListProps) => stack.pushDialog(<SideList {...props} />)
