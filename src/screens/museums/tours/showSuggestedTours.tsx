/*
 * Shows suggested tours in a sheet from the bottom, one card for each tour. The caller hands over
 * the tours and a function that opens one, so the sheet itself knows nothing of selections or
 * pages of tours. A tap on a card closes the sheet and then calls that function, while the info
 * button puts a dialog with the details on the stack and leaves the sheet open beneath it.
 */
import Box from '@mui/material/Box'
import { styled } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import type { TourDescription } from '../../../models/tours/TourDescription'
import { useEntry } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { BottomSheet } from '../../../shared/dialogs/BottomSheet'
import { InfoButton } from '../../../shared/lists/InfoButton'
import { aboveTapArea, ListCard, TapArea } from '../../../shared/lists/ListCard'
import { TourFigures } from '../../../shared/lists/TourFigures'
import { textSize } from '../../../shared/theme'
import type { ListedTour } from './listedTours'
import { TourDetailsDialog } from './TourDetailsDialog'

type OpenTour = (tour: TourDescription) => void

/** Opens the sheet of the suggested tours. Its rows stay as they are while it is open, whatever arrives meanwhile. */
export function showSuggestedTours(tours: readonly ListedTour[], onOpen: OpenTour) {
  stack.pushDialog(<SuggestedTours tours={tours} onOpen={onOpen} />)
}

/**
 * The fitted width and the automatic side margins centre the coloured label round its text. The
 * largest width makes a long translation wrap before it reaches the edges.
 */
const Title = styled('h2')(({ theme }) => ({
  width: 'fit-content',
  maxWidth: 'calc(100% - 32px)',
  margin: '12px auto 16px',
  padding: '4px 16px',
  borderRadius: 15,
  fontSize: textSize(20),
  lineHeight: 1.3,
  textAlign: 'center',
  color: theme.palette.primary.main,
  backgroundColor: theme.palette.secondary.main,
}))

const SuggestedTours = observer(({ tours, onOpen }: { tours: readonly ListedTour[]; onOpen: OpenTour }) => {
  const sheet = useEntry()
  // The sheet closes before the tour opens. The other way round, the tour's page would be pushed
  // while the sheet is still on the stack, and the sheet would lie between the list and that page.
  const open: OpenTour = tour => {
    sheet.close()
    onOpen(tour)
  }
  return (
    <BottomSheet label={S.suggestedTours} isBlue>
      <Title>{S.suggestedTours}</Title>
      <Box component="ul" sx={{ m: 0, p: 0, pb: 1, listStyle: 'none' }}>
        {tours.map(listed => (
          <li key={listed.tour.id}>
            <SuggestedTour listed={listed} onTap={() => open(listed.tour)} />
          </li>
        ))}
      </Box>
    </BottomSheet>
  )
})

/**
 * The area for the tap and the info button are siblings, since a button mustn't hold another one.
 * The area has no text of its own, so it takes the tour's name as its label, or an empty one where
 * the name is missing. The whole listed tour can serve as the marks, because its type extends
 * theirs.
 */
const SuggestedTour = observer(({ listed, onTap }: { listed: ListedTour; onTap: () => void }) => (
  <ListCard sx={{ flexDirection: 'row', alignItems: 'center', p: '12px 6px 12px 16px', color: 'text.label' }}>
    <TapArea aria-label={listed.tour.name ?? ''} onClick={onTap} />
    <Box sx={{ flex: 1, minWidth: 0 }}>
      <Typography component="h3" sx={{ mb: 0.5, fontSize: textSize(17), fontWeight: 500, lineHeight: 1.3 }}>
        {listed.tour.name}
      </Typography>
      <TourFigures marks={listed} />
    </Box>
    <InfoButton
      color="accent"
      aria-haspopup="dialog"
      onClick={() => stack.pushDialog(<TourDetailsDialog tour={listed.tour} />)}
      sx={aboveTapArea}
    />
  </ListCard>
))
