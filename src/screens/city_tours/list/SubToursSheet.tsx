/*
 * Renders a bottom sheet with the parent tour on top and its sub-tours below, under one heading
 * each. The parent comes in through the props and can be drawn at once, while the sub-tours are
 * read from the sheet's state, which asks the server for them. `showSubTours` puts the sheet on
 * the navigation stack as a dialog. A tap on the parent's card goes to the list that the sheet was
 * opened from, whereas the rows of sub-tours are given the sheet's own state as their list.
 */
import AltRoute from '@mui/icons-material/AltRoute'
import Person from '@mui/icons-material/Person'
import Tour from '@mui/icons-material/Tour'
import Box from '@mui/material/Box'
import Button from '@mui/material/Button'
import { styled } from '@mui/material/styles'
import Typography from '@mui/material/Typography'
import { observer } from 'mobx-react-lite'
import { S } from '../../../localization/S'
import { screen } from '../../../navigation/screen'
import { stack } from '../../../navigation/stack'
import { inBackground } from '../../../platform/reportFailure'
import { BottomSheet } from '../../../shared/dialogs/BottomSheet'
import { photoCardHeight } from '../../../shared/lists/PhotoCard'
import { textSize } from '../../../shared/theme'
import { Waiting } from '../../../shared/Waiting'
import { CityTourCard } from './CityTourCard'
import { CityTourRow } from './CityTourRow'
import { type SubToursProps, SubToursSheetState } from './SubToursSheetState'

/** A row is as high as a card in the list of an ordinary phone. */
const rowHeight = () => photoCardHeight(390)

const Line = styled('div')({ display: 'flex', alignItems: 'center', gap: 8, padding: '8px 12px 0' })

/**
 * One level below the sheet's h2 title, so that the two groups of tours nest under it in the
 * outline.
 */
const Heading = styled('h3')(({ theme }) => ({
  margin: 0,
  fontSize: textSize(16),
  color: theme.palette.accent.main,
}))

/**
 * The author's line is left out when the parent has no author. The boxes around the cards are flow
 * roots, which keeps the margins of a card inside the fixed row height.
 */
const SubToursSheet = screen(SubToursSheetState, ({ state, props: { parent, list } }) => (
  <BottomSheet label={S.subToursDialogTitle}>
    <Box sx={{ p: '12px 16px 0', textAlign: 'center' }}>
      <Typography component="h2" sx={{ fontSize: textSize(18), fontWeight: 'bold' }}>
        {S.subToursDialogTitle}
      </Typography>
      <Typography sx={{ mt: 0.5, fontSize: textSize(14) }}>{S.informSubRoutes}!</Typography>
    </Box>
    {parent.author && (
      <Line sx={{ justifyContent: 'center' }}>
        <Person color="accent" fontSize="small" />
        <Typography sx={{ fontSize: textSize(14), fontStyle: 'italic' }}>{parent.author}</Typography>
      </Line>
    )}
    <Line>
      <Tour color="accent" />
      <Heading>{S.mainRoute}</Heading>
    </Line>
    <Box sx={{ display: 'flow-root', height: rowHeight() }}>
      <CityTourCard
        inDialog
        tour={parent}
        onTap={() => inBackground('Entering a city tour', list.enter(parent))}
      />
    </Box>
    <Line>
      <AltRoute color="accent" />
      <Heading>{S.subRoutes}</Heading>
    </Line>
    <SubTours state={state} />
  </BottomSheet>
))

/** As high as a card while there are none, so that the sheet doesn't jump under the finger when they arrive. */
const SubTours = observer(({ state }: { state: SubToursSheetState }) => {
  // Read once into a local, so that the type checks below narrow it and the observer tracks the
  // one field.
  const { subTours } = state
  // Any string is a status and falls through to the placeholder below; an array is drawn as one
  // row per tour.
  if (typeof subTours !== 'string') {
    return subTours.map(tour => (
      <Box key={tour.tourId} sx={{ display: 'flow-root', height: rowHeight() }}>
        <CityTourRow inDialog tour={tour} list={state} />
      </Box>
    ))
  }
  // 'loading' shows the waiting mark. 'offline' and 'error' differ in their text only, and both
  // offer to send the request again.
  return (
    <Box
      sx={{
        display: 'grid',
        placeContent: 'center',
        justifyItems: 'center',
        gap: 2,
        height: rowHeight(),
        px: 3,
      }}
    >
      {subTours === 'loading' ? (
        <Waiting />
      ) : (
        <>
          <Typography sx={{ fontStyle: 'italic', textAlign: 'center' }}>
            {subTours === 'offline' ? S.internetRequired : S.oupsSomethingWentWrong}
          </Typography>
          <Button onClick={() => inBackground('Asking for sub-tours', state.callApiForChildrenOfTours())}>
            {S.tryAgain}
          </Button>
        </>
      )}
    </Box>
  )
})

/** Offers a city tour and its shorter sub-tours. The sheet stays open below the tour that is entered from it. */
export function showSubTours(props: SubToursProps) {
  stack.pushDialog(<SubToursSheet {...props} />)
}
