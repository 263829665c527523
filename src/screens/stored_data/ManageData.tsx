/*
 * Draws the page that lists the museums kept on the device, so that the visitor can delete them
 * one at a time. The state measures the museums one after another, and the list below the title
 * bar grows as it does so. A tap on a card's button goes back to the state, which asks, deletes
 * and then drops the entry, whereupon the list redraws. The tab bar has a single tab, so its value
 * is fixed.
 */
import FolderOff from '@mui/icons-material/FolderOff'
import Handyman from '@mui/icons-material/Handyman'
import Museum from '@mui/icons-material/Museum'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import Tab from '@mui/material/Tab'
import Tabs from '@mui/material/Tabs'
import { observer } from 'mobx-react-lite'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { TitleBar } from '../../shared/bars/TitleBar'
import { LoadingPage } from '../../shared/LoadingPage'
import { EmptyList } from '../../shared/lists/EmptyList'
import { maxListWidth, onTurnedPhones } from '../../shared/theme'
import { thinScrollbar } from '../../shared/thinScrollbar'
import { ManageDataState } from './ManageDataState'
import { StoredMuseumCard } from './StoredMuseumCard'

/** What is on the device, museum by museum. */
export const ManageData = screen(ManageDataState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar icon={<Handyman />} title={S.manageData}>
      <Tabs centered textColor="inherit" indicatorColor="secondary" value="museums" sx={{ minHeight: 0 }}>
        <Tab
          value="museums"
          icon={<Museum />}
          iconPosition="start"
          label={S.museums}
          sx={{ minHeight: 48, py: 0, color: 'secondary.main', [onTurnedPhones]: { minHeight: 44 } }}
        />
      </Tabs>
    </TitleBar>
    <Box role="tabpanel" sx={{ flex: 1, minHeight: 0, overflowY: 'auto', ...thinScrollbar }}>
      <Museums state={state} />
    </Box>
  </Box>
))

const Museums = observer(({ state }: { state: ManageDataState }) => {
  if (state.entries.length === 0) {
    // An empty list has two meanings. Before the measuring ends it may still fill, so the waiting
    // page shows; afterwards nothing is stored, or the last museum was just deleted, and the way
    // to the museums is offered.
    return state.isLoaded ? (
      <EmptyList Icon={FolderOff} text={S.nostoredMuseumData}>
        <Button onClick={() => state.exploreMuseums()}>{S.exploreMuseum}</Button>
      </EmptyList>
    ) : (
      <LoadingPage text="" Icon={Handyman} />
    )
  }
  // Doesn't wait for isLoaded: the first measured museum is already shown while the others are
  // still being measured.
  return (
    <Box
      component="ul"
      sx={{
        display: 'grid',
        gap: 2,
        width: 'calc(100% - 20px)',
        maxWidth: maxListWidth,
        m: '0 auto',
        px: 0,
        py: 2,
      }}
    >
      {state.entries.map(museum => (
        <StoredMuseumCard
          key={museum.museumId}
          museum={museum}
          onDelete={() => state.showDeleteDialog(museum)}
        />
      ))}
    </Box>
  )
})
