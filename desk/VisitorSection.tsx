/*
 * Shows where the visitor stands and offers three ways to move them: a click on the map, a choice
 * from the list, and a walk. All three steer the phone, and the new place comes back through its
 * status. The map and the list use `shownSite`, which falls back on the nearest site, while the
 * walk needs `openSite`, the one open in the app.
 */
import DirectionsWalk from '@mui/icons-material/DirectionsWalk'
import Stop from '@mui/icons-material/Stop'
import { Button, TextField, Typography } from '@mui/material'
import { observer } from 'mobx-react-lite'
import { type Place, way } from '../src/platform/browser/signals'
import type { DeskProps } from './DeskState'
import { Section } from './Section'
import { MapLegend, SiteMap } from './SiteMap'

export const VisitorSection = observer(({ desk }: DeskProps) => {
  const { shownSite, status } = desk
  const place = status?.place
  const actions = (
    <Typography variant="body2" color="textSecondary">
      {place && floorText(place)}
    </Typography>
  )
  return (
    <Section title="Visitor" actions={actions}>
      <SiteMap
        site={shownSite}
        visitor={place}
        found={desk.found}
        onPick={picked => desk.steer(phone => phone.stand(picked))}
      />
      <MapLegend />
      <PlacePicker desk={desk} />
      <WalkButton desk={desk} />
    </Section>
  )
})

/**
 * Floor 0 is indoors, so only a missing floor means outdoors. A fraction such as 0.5 is a place
 * between two floors.
 */
function floorText({ floor }: Place) {
  if (floor === undefined) return 'Outdoors'
  return Number.isInteger(floor) ? `Floor ${floor}` : 'On the stairs'
}

const PlacePicker = observer(({ desk }: DeskProps) => {
  const { shownSite, sites, status } = desk
  const entrances = sites.map(({ name, entrance, isCityTour }) => ({ name, place: entrance, isCityTour }))
  // Groups without choices are dropped, such as the first one while no site is shown.
  const groups: { label?: string; choices: { name: string; place: Place }[] }[] = [
    { label: shownSite?.name, choices: shownSite?.stops ?? [] },
    { label: 'In front of a museum', choices: entrances.filter(({ isCityTour }) => !isCityTour) },
    { label: 'At the start of a city tour', choices: entrances.filter(({ isCityTour }) => isCityTour) },
  ].filter(({ choices }) => choices.length > 0)
  // The names are the values of the options, and a choice is looked up by its name, so names need
  // to differ across the groups.
  const choices = groups.flatMap(group => group.choices)
  const here = status?.place
  // Ten centimetres allow for rounding. The floor has to match as well, which tells a place
  // outdoors from the same spot inside. Without a match the hidden option shows.
  const chosen =
    here && choices.find(({ place }) => place.floor === here.floor && way(here, place).metres < 0.1)

  return (
    <TextField
      select
      size="small"
      label="Stands at"
      disabled={!status}
      value={chosen?.name ?? ''}
      onChange={({ target }) =>
        desk.steer(phone => phone.stand(choices.find(({ name }) => name === target.value)!.place))
      }
      slotProps={{ select: { native: true }, inputLabel: { shrink: true } }}
      sx={{ mt: 1 }}
    >
      <option value="" hidden>
        {status?.isWalking ? 'On the way …' : 'Elsewhere'}
      </option>
      {groups.map(({ label, choices }) => (
        <optgroup key={label} label={label}>
          {choices.map(({ name }) => (
            <option key={name}>{name}</option>
          ))}
        </optgroup>
      ))}
    </TextField>
  )
})

const WalkButton = observer(({ desk }: DeskProps) => {
  const { openSite, status } = desk
  // Comes before the look at `openSite`, so a walk can still be stopped after the museum is closed
  // in the app.
  if (status?.isWalking) {
    // Standing at the present place ends the walk. The place is asked of the phone at the click,
    // since the status rendered here may be a poll old and would set the visitor back.
    const stop = () => desk.steer(phone => phone.stand(phone.status().place ?? null))
    return (
      <Button variant="outlined" startIcon={<Stop />} onClick={stop}>
        Stop walking
      </Button>
    )
  }
  if (!openSite?.stops.length) {
    return (
      <Typography variant="body2" color="textSecondary" sx={{ py: 1, textAlign: 'center' }}>
        {openSite
          ? 'The open museum has no exhibits to walk to.'
          : 'Open a museum or a city tour in the app to walk through it.'}
      </Typography>
    )
  }
  // From here on `openSite` has at least one stop to walk to.
  return (
    <Button
      variant="contained"
      disableElevation
      startIcon={<DirectionsWalk />}
      onClick={() => desk.walkThrough(openSite)}
    >
      {openSite.isCityTour ? 'Walk along the open city tour' : 'Walk through the open museum'}
    </Button>
  )
})
