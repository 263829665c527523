/*
 * Opens a bottom sheet for a tapped exhibit marker, either the popup of that one exhibit or a list
 * of those that overlap. `showExhibitPopup` chooses between them and pushes the result on the
 * navigation stack. The popup takes its fixed content from the props and what has to be looked up
 * from its `ExhibitPopupState`.
 */
import Paper from '@mui/material/Paper'
import Stack from '@mui/material/Stack'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { BottomSheet } from '../../dialogs/BottomSheet'
import { ExhibitMarks } from '../../exhibits/ExhibitMarks'
import type { MapExhibit } from '../MapExhibit'
import { MapExhibitRow } from '../MapExhibitRow'
import { numberedName } from '../PinMarker'
import { type ExhibitPopupProps, ExhibitPopupState } from './ExhibitPopupState'
import { MapPopup } from './MapPopup'
import { OpenExhibitButton } from './OpenExhibitButton'

/**
 * `room` and `museumId` begin as null and fill in while the sheet is already open, so the room
 * line and the museum button can appear late.
 */
const ExhibitPopup = screen(ExhibitPopupState, ({ state: { room, museumId }, props }) => {
  const { exhibit, shows, needsAddress, onOpen, onVisitMuseum } = props
  return (
    <MapPopup
      title={numberedName(exhibit)}
      titleEnd={onOpen && <OpenExhibitButton onClick={() => onOpen(exhibit)} />}
      place={shows === 'address' ? exhibit.place : undefined}
      needsAddress={needsAddress}
      room={room}
      onVisitMuseum={museumId ? () => onVisitMuseum(museumId) : undefined}
      photo={exhibit.photo}
    />
  )
})

interface OverlapListProps {
  exhibits: readonly MapExhibit[]
  /**
   * Required here, since the list is chosen only when exhibits can be opened.
   */
  onOpen: (exhibit: MapExhibit) => void
}

const OverlapList = screen<ExhibitMarks, OverlapListProps>(ExhibitMarks, ({ state: marks, props }) => (
  <BottomSheet label={S.exhibits}>
    <Stack spacing={1} sx={{ p: 1.5 }}>
      {props.exhibits.map(exhibit => (
        <Paper key={exhibit.id} elevation={2} sx={{ borderRadius: 2 }}>
          <MapExhibitRow exhibit={exhibit} marks={marks} onOpen={() => props.onOpen(exhibit)} />
        </Paper>
      ))}
    </Stack>
  </BottomSheet>
))

/**
 * Opens the sheet of a tapped exhibit marker. Where markers overlap, and exhibits can be opened, it
 * lists them all instead. The sheet stays open under an exhibit's page.
 */
export function showExhibitPopup(props: ExhibitPopupProps, overlapping: readonly MapExhibit[] = []) {
  const { onOpen } = props
  // `overlapping` counts the tapped exhibit too, so a length of 1 means that nothing else is near.
  // Two exhibits give the list, but without `onOpen` even three give the popup of the tapped one.
  return stack.pushDialog(
    onOpen && overlapping.length > 1 ? (
      <OverlapList exhibits={overlapping} onOpen={onOpen} />
    ) : (
      <ExhibitPopup {...props} />
    ),
  )
}
