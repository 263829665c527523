/*
 * Lists what the location service has received, with the newest event on top. `DeskState` replaces
 * the whole array at each poll, which renders the list again. `rowsOf` thins it out, and
 * `detailOf` turns an event into words with the help of the sites. An empty array and null differ:
 * the first means no events yet, the second no answer.
 */
import { Box, Chip, Typography } from '@mui/material'
import { observer } from 'mobx-react-lite'
import type { VisitEvent } from '../server/broker/LocationService'
import type { DeskProps } from './DeskState'
import { Section } from './Section'
import type { Site } from './sites'

/**
 * Counted after the repeated positions are dropped, so a long walk doesn't push the other events
 * out.
 */
const shownCount = 100

export const EventsSection = observer(({ desk }: DeskProps) => {
  const { events, sites } = desk
  return (
    <Section title="Received by the location service" grows>
      {!events?.length && (
        <Typography variant="body2" color="textSecondary">
          {events ? 'The app tells of a visit once a museum is open.' : 'The server doesn’t answer.'}
        </Typography>
      )}
      <Box component="ol" tabIndex={0} sx={{ flex: '1 1 0', m: 0, p: 0, overflowY: 'auto' }}>
        {rowsOf(events ?? []).map(({ event, index }) => (
          <Box
            component="li"
            key={index}
            title={JSON.stringify(event, null, 2)}
            sx={{ display: 'flex', alignItems: 'center', gap: 1, py: 0.25 }}
          >
            <Typography variant="caption" color="textSecondary" sx={{ fontVariantNumeric: 'tabular-nums' }}>
              {new Date(Number(event.timestamp)).toLocaleTimeString('en-GB')}
            </Typography>
            <Typography variant="body2" noWrap sx={{ flex: 1 }}>
              <b>{event.action ?? (isPosition(event) ? 'Position' : 'Near')}</b> {detailOf(event, sites)}
            </Typography>
            {event.eventType?.endsWith('Offline') && <Chip label="queued" size="small" sx={{ height: 20 }} />}
          </Box>
        ))}
      </Box>
    </Section>
  )
})

/**
 * Tests the start of the type only, so positions with the ending `Offline` count too. An event
 * without a type isn't a position.
 */
const isPosition = (event: VisitEvent) => event.eventType?.startsWith('userLocationEvent')

/** The newest first. Of positions that follow one another only the last one shows: they come every few seconds. */
const rowsOf = (events: VisitEvent[]) =>
  events
    .map((event, index) => ({ event, index }))
    .filter(({ event, index }) => !(isPosition(event) && events[index + 1]?.eventType === event.eventType))
    .slice(-shownCount)
    .reverse()

function detailOf(event: VisitEvent, sites: Site[]) {
  const { latitude, longitude, floor, exhibitId, museumname } = event
  if (isPosition(event))
    return `${Number(latitude).toFixed(5)}, ${Number(longitude).toFixed(5)}, floor ${floor}`
  // The event has the id as text and the stop has it as a number. All sites are searched, not just
  // the open one; without a match the museum's name stands in.
  const stop = sites.flatMap(site => site.stops).find(stop => String(stop.exhibitId) === exhibitId)
  return stop?.name ?? museumname
}
