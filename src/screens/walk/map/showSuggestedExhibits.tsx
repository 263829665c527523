/*
 * Offers the suggested exhibits in a bottom sheet, one row for each, from which the visitor opens
 * an exhibit's page or asks for its location. Opening the sheet stores a flag that the visitor is
 * among the suggestions, and the closing of the sheet's stack entry takes it back. A tap on a row
 * opens the page first and closes the sheet only when that has succeeded, so a failed opening
 * leaves the visitor with the list.
 */
import Lightbulb from '@mui/icons-material/Lightbulb'
import Place from '@mui/icons-material/Place'
import Box from '@mui/material/Box'
import IconButton from '@mui/material/IconButton'
import Paper from '@mui/material/Paper'
import Stack from '@mui/material/Stack'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { visitEvents } from '../../../indoor/visitEvents'
import { S } from '../../../localization/S'
import type { ListedExhibit } from '../../../models/exhibits/ListedExhibit'
import { useEntry } from '../../../navigation/screen'
import { type Entry, stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { BottomSheet } from '../../../shared/dialogs/BottomSheet'
import { Distance } from '../../../shared/lists/Distance'
import { aboveTapArea, TapArea } from '../../../shared/lists/ListCard'
import { Picture } from '../../../shared/media/Picture'
import { onNarrowPhones, textSize } from '../../../shared/theme'
import { visitState } from '../../../storage/visitState'
import { exhibitLocation } from '../../exhibits/maps/exhibitLocation'
import { openExhibit } from '../../exhibits/page/openExhibit'

export interface Suggestion {
  exhibit: ListedExhibit
  /**
   * Ready text, passed on to Distance as it stands; it isn't worked out again while the sheet is
   * open.
   */
  distance: string
}

/** Opens the sheet of the suggested exhibits. Its rows stay as they are while it is open, whatever arrives meanwhile. */
export function showSuggestedExhibits(suggestions: readonly Suggestion[]) {
  // Both writes go through here in the background, so the sheet neither waits for the store nor
  // fails with it.
  const note = (isFromSuggestions: boolean) =>
    inBackground('Storing whether the suggestions are open', visitState.set({ isFromSuggestions }))
  note(true)
  // The flag falls with the entry's closed promise and not in a row's tap, so a sheet that is
  // closed without a choice clears it too.
  void stack.pushDialog(<SuggestedExhibits suggestions={suggestions} />).closed.then(() => note(false))
}

/** The sheet closes only once the page lies over it, which leaves no moment for another exhibit to open by itself. */
async function openExhibitSuggestion({ exhibitId }: ListedExhibit, sheet: Entry) {
  // Without a page the sheet stays and no event is sent, so the visitor can try another row.
  if (!(await openExhibit([{ exhibitId }]))) return
  void visitEvents.sendUserActionToMorvik({ action: 'Open Suggestion Exhibit', exhibitId })
  // Closes the entry it was given, not the top of the stack, since the exhibit's page lies there
  // by now.
  sheet.close()
}

/**
 * Rows are keyed by exhibit id, so an exhibit may come only once among the suggestions.
 */
const SuggestedExhibits = observer(({ suggestions }: { suggestions: readonly Suggestion[] }) => (
  <BottomSheet label={S.exhibitSugg} isBlue>
    <Box sx={{ display: 'flex', alignItems: 'center', justifyContent: 'center', gap: '10px', p: 2, pb: 0.5 }}>
      <Lightbulb color="secondary" />
      <Typography
        component="h2"
        sx={{ fontSize: textSize(20), fontWeight: 'bold', lineHeight: 1.25, textAlign: 'center' }}
      >
        {S.exhibitSugg}
      </Typography>
    </Box>
    <Stack component="ul" spacing={1} sx={{ m: 0, p: 1.5 }}>
      {suggestions.map(suggestion => (
        <SuggestedExhibit key={suggestion.exhibit.exhibitId} {...suggestion} />
      ))}
    </Stack>
  </BottomSheet>
))

const SuggestedExhibit = observer(({ exhibit, distance }: Suggestion) => {
  // A hook can't be called in the tap handler, so the row takes the sheet's entry while it renders
  // and hands it on.
  const sheet = useEntry()
  const name = exhibit.name ?? ''
  return (
    <Paper
      component="li"
      sx={{
        position: 'relative',
        display: 'flex',
        alignItems: 'center',
        gap: 1.5,
        p: 1,
        borderRadius: 2,
        [onNarrowPhones]: { gap: 1 },
      }}
    >
      <Picture
        name={exhibit.photo}
        size="thumbnail"
        alt=""
        sx={{
          width: 72,
          height: 72,
          flexShrink: 0,
          borderRadius: 1,
          [onNarrowPhones]: { width: 56, height: 56 },
        }}
      />
      <TapArea aria-label={name} onClick={() => void openExhibitSuggestion(exhibit, sheet)} />
      <Box sx={{ flex: 1, minWidth: 0, '& > span': { fontSize: textSize(13), color: 'text.secondary' } }}>
        <Typography component="h3" sx={{ mb: 0.5, lineHeight: 1.25 }}>
          {name}
        </Typography>
        <Distance text={distance} />
      </Box>
      <IconButton
        color="accent"
        aria-label={S.location}
        onClick={() => void exhibitLocation(exhibit.exhibitId)}
        sx={aboveTapArea}
      >
        <Place />
      </IconButton>
    </Paper>
  )
})
