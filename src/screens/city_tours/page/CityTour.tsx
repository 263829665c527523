import ImportContacts from '@mui/icons-material/ImportContacts'
import Box from '@mui/material/Box'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { BottomTabs } from '../../../shared/bars/BottomTabs'
import { RatingSummary } from '../../../shared/bars/RatingSummary'
import { TitleBar } from '../../../shared/bars/TitleBar'
import { MoreButton } from '../../../shared/dialogs/MoreButton'
import { ExhibitIcon } from '../../../shared/icons'
import { PrivateMark } from '../../../shared/PrivateMark'
import { onSmallPhones, onTurnedPhones } from '../../../shared/theme'
import { session } from '../../../storage/session'
import { CodeMenu } from '../../exhibits/codes/CodeMenu'
import { codeHosts } from '../../exhibits/codes/codeHosts'
import { AboutCityTour } from './AboutCityTour'
import { CityTourState } from './CityTourState'
import { RouteMap } from './RouteMap'
import { StopList } from './StopList'

/** The map stands above the tab, or beside it on a turned phone. */
const mapAndTab = {
  flex: 1,
  minHeight: 0,
  display: 'grid',
  gridTemplate: '40dvh minmax(0, 1fr) / minmax(0, 1fr)',
  [onSmallPhones]: { gridTemplateRows: '28dvh minmax(0, 1fr)' },
  // The map ends before the middle, where the code menu's button would cover its attribution.
  [onTurnedPhones]: { gridTemplate: 'minmax(0, 1fr) / calc(50% - 32px) minmax(0, 1fr)' },
}

/** The city tour in progress: its route on the map, and its description or its stops. */
export const CityTour = screen(CityTourState, ({ state }) => (
  <Box sx={{ display: 'flex', flexDirection: 'column', height: 1 }}>
    <TitleBar
      title={state.tour.name}
      subtitle={<RatingSummary rating={state.rating} />}
      end={
        session.isPublic ? (
          <MoreButton
            item={{ kind: 'tour', id: state.tour.tourId }}
            isFavourite={state.isFavourite}
            onFavourite={() => void state.createOrDeleteFavoriteCityTour()}
            onShare={() => void state.shareCityTour()}
          />
        ) : (
          <PrivateMark />
        )
      }
    />
    <Box component="main" sx={mapAndTab}>
      <RouteMap state={state} />
      {state.selectedTab === 0 ? <AboutCityTour state={state} /> : <StopList state={state} />}
    </Box>
    <BottomTabs
      tabs={[
        { title: S.descriptionMuseum, icon: <ImportContacts /> },
        { title: S.exhibits, icon: <ExhibitIcon /> },
      ]}
      selected={state.selectedTab}
      onChange={index => state.onItemTapped(index)}
      gap={64}
    />
    <CodeMenu host={codeHosts.cityTour} userPos={() => state.userPos} />
  </Box>
))
