/*
 * Lays out a tour's page as a title bar, the chosen tab and the bar of tabs below. Everything
 * shown comes from the page's state, and each press goes back to it as a method call; a press on a
 * tab changes the selected index, which draws the other tab. The menu with the heart and sharing
 * is there for public sessions, while others get a mark in its place.
 */
import ImportContacts from '@mui/icons-material/ImportContacts'
import SmsFailed from '@mui/icons-material/SmsFailed'
import Box from '@mui/material/Box'
import { observer } from 'mobx-react-lite'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { BottomTabs } from '../../../shared/bars/BottomTabs'
import { RatingSummary } from '../../../shared/bars/RatingSummary'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { MoreButton } from '../../../shared/dialogs/MoreButton'
import { ExhibitIcon } from '../../../shared/icons'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { PrivateMark } from '../../../shared/PrivateMark'
import { Waiting } from '../../../shared/Waiting'
import { session } from '../../../storage/session'
import { SearchableExhibits } from '../../exhibits/list/SearchableExhibits'
import { AboutTour } from './AboutTour'
import { TourExhibitsPageState } from './TourExhibitsPageState'

/** One tour of the open museum: what it is about, and its exhibits in their order. */
export const TourExhibitsPage = screen(TourExhibitsPageState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar
      title={state.tour.name ?? ''}
      subtitle={<RatingSummary rating={state.rating} />}
      end={
        session.isPublic ? (
          <MoreButton
            item={{ kind: 'tour', id: state.tour.tourId }}
            isFavourite={state.marks?.isFavourite ?? false}
            onFavourite={() => void state.createDeleteFavoriteTour()}
            onShare={() => void state.shareTour()}
          />
        ) : (
          <PrivateMark />
        )
      }
    />
    <Box component="main" sx={{ flex: 1, minHeight: 0 }}>
      <ShownTab state={state} />
    </Box>
    <BottomTabs
      tabs={[
        { title: S.descriptionMuseum, icon: <ImportContacts /> },
        { title: S.exhibits, icon: <ExhibitIcon /> },
      ]}
      selected={state.selectedIndex}
      onChange={index => state.onItemTapped(index)}
    />
  </Box>
))

/**
 * An observer of its own, so that it follows the index, the failure and the marks it reads by
 * itself.
 */
const ShownTab = observer(({ state }: { state: TourExhibitsPageState }) => {
  // Asked before the failure, since the exhibits are read separately: they can still be listed
  // when the tour's own marks could not be read.
  if (state.selectedIndex === 1)
    return (
      <SearchableExhibits
        list={state.exhibits}
        readForMap={SQLiteProvider.db.getListOfTourExhibitsIds}
        numbered
      />
    )
  // Has to come before the check of the marks. They stay absent after a failed read, so the page
  // would otherwise wait forever.
  if (state.hasFailed) return <EmptyList Icon={SmsFailed} text={S.oupsSomethingWentWrong} />
  return state.marks ? <AboutTour state={state} marks={state.marks} /> : <Waiting />
})
