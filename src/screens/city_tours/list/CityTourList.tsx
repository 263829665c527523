/*
 * Chooses what the city-tours home shows for the state of its catalogue: a spinner, a message with
 * or without a button, or the rows. The checks run from the catalogue to the search, so a message
 * names the first reason for an empty list. Buttons that retry go through the state's loadMissing,
 * and the new listing redraws the list.
 */
import ErrorIcon from '@mui/icons-material/ErrorOutlined'
import FilterList from '@mui/icons-material/FilterList'
import GpsOff from '@mui/icons-material/GpsOff'
import SearchOff from '@mui/icons-material/SearchOff'
import Tour from '@mui/icons-material/Tour'
import WifiOff from '@mui/icons-material/WifiOff'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { observer } from 'mobx-react-lite'
import type { ComponentProps } from 'react'
import { label } from '../../../localization/label'
import { S } from '../../../localization/S'
import type { CityTourDescription } from '../../../models/tours/CityTourDescription'
import { useEntry } from '../../../navigation/screen'
import { EmptyList } from '../../../shared/lists/EmptyList'
import { photoCardHeight } from '../../../shared/lists/PhotoCard'
import { WindowedList } from '../../../shared/lists/WindowedList'
import { onSmallPhones } from '../../../shared/theme'
import { Waiting } from '../../../shared/Waiting'
import { session } from '../../../storage/session'
import { pages } from '../../pages'
import { CityTourRow } from './CityTourRow'
import type { CityToursState } from './CityToursState'

/**
 * Works as a row key because searchResults holds each tour once, although the listing may hold
 * several descriptions of it.
 */
const idOf = (tour: CityTourDescription) => tour.tourId

/** The city tours that pass the search and the filters, one card each; or why there are none. */
export const CityTourList = observer(({ state }: { state: CityToursState }) => {
  const { listing } = state.catalogue
  if (listing === 'loading') return <Waiting size={60} />
  // With 'loading' handled above, a string here is 'offline' or 'error'. Below this block the
  // listing is an array.
  if (typeof listing === 'string') {
    const isOffline = listing === 'offline'
    return (
      <Message
        Icon={isOffline ? WifiOff : ErrorIcon}
        text={isOffline ? S.internetRequired : S.oupsSomethingWentWrong}
      >
        <Button onClick={() => state.loadMissing()}>{S.tryAgain}</Button>
      </Message>
    )
  }
  // Comes before the search check: an empty listing also gives empty search results, and would
  // otherwise be reported as a search that found nothing.
  if (listing.length === 0) return <NoTours state={state} />
  if (state.searchResults.length === 0) return <Message Icon={SearchOff} text={label('nothingFound')} />
  return (
    <WindowedList
      items={state.searchResults}
      keyOf={idOf}
      rowHeight={photoCardHeight}
      row={tour => <CityTourRow tour={tour} list={state} />}
      startOver={state.searchResults}
      hasEndSpace
    />
  )
})

/**
 * Explains an empty listing. The order of the cases matters, since the texts that point at the
 * filters fit only a public session with no country chosen.
 */
const NoTours = observer(({ state }: { state: CityToursState }) => {
  const entry = useEntry()
  // The filter row is drawn only in a public session, so this case offers another page instead.
  if (!session.isPublic) {
    return (
      <Message Icon={Tour} text={S.noTour}>
        <Button onClick={() => entry.replace(pages['/dwidget']())}>{S.exploreMuseum}</Button>
      </Message>
    )
  }
  if (state.selectedCountry !== null) return <Message Icon={Tour} text={S.noTour} />
  // A retry is offered where a new position could change the result. With a position known, there
  // are simply no tours nearby.
  return state.catalogue.lacksPosition ? (
    <Message
      Icon={GpsOff}
      text={pointingAtFilters(S.pleaseSelectCityAndCountry, S.pleaseSelectCityAndCountry1)}
    >
      <Button onClick={() => state.loadMissing()}>{S.tryAgain}</Button>
    </Message>
  ) : (
    <Message Icon={SearchOff} text={pointingAtFilters(S.nonearbyTours, S.nonearbyTours1)} />
  )
})

/** Stands higher on a small phone, where the code button would cover its last line. */
const Message = (props: ComponentProps<typeof EmptyList>) => (
  <Box sx={{ height: 1, [onSmallPhones]: { pb: 8 } }}>
    <EmptyList {...props} />
  </Box>
)

/**
 * The two texts are the halves of one sentence, with the filter icon standing between them as a
 * word.
 */
const pointingAtFilters = (before: string, after: string) => (
  <>
    {before}
    <FilterList titleAccess={S.filters} fontSize="inherit" sx={{ verticalAlign: 'middle' }} />
    {after}
  </>
)
