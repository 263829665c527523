/*
 * Shows the slides that explain a walk, chosen by where the guide was opened. Before a walk the
 * button leads on to the countdown from any slide, and a checkbox lets the visitor turn the guide
 * off. From the drawer the button merely closes the page, and the state's methods are not used.
 */
import Checkbox from '@mui/material/Checkbox'
import FormControlLabel from '@mui/material/FormControlLabel'
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { textSize } from '../../shared/theme'
import { SlideGuide } from '../guides/SlideGuide'
import type { Slide } from '../guides/SlideView'
import { type BeforeTourGuideProps, BeforeTourGuideState } from './BeforeTourGuideState'

/**
 * The caption is a function so that the text is read when it is needed and not when this module
 * loads, at which time the visitor's language may not be loaded.
 */
const downloadAdvice = (caption: () => string): Slide => ({
  picture: 'cloud',
  caption,
  captionTop: [1 / 3, 1 / 2],
})

const howTheWalkGoes: readonly Slide[] = [
  { picture: 'incoming', caption: () => S.x },
  { picture: 'floorplan', caption: () => S.y },
  { picture: 'nearest', caption: () => S.z, captionTop: [1 / 3, 1 / 2] },
  { picture: 'playpause', caption: () => S.k, captionTop: [1 / 3, 1 / 2] },
]

/**
 * The Record type demands slides for each value of openedFrom, so a new origin won't compile
 * without them. The museum and the drawer get five slides, a city tour the four without the
 * download advice.
 */
const slides: Record<BeforeTourGuideProps['openedFrom'], readonly Slide[]> = {
  museum: [downloadAdvice(() => S.reccomendedDownloadMuseum), ...howTheWalkGoes],
  drawer: [downloadAdvice(() => S.reccomendedDownloaddrawer), ...howTheWalkGoes],
  citytour: howTheWalkGoes,
}

/** How the app leads a walk, in a few pictures. */
export const BeforeTourGuide = screen(BeforeTourGuideState, ({ state, entry, props: { openedFrom } }) =>
  openedFrom === 'drawer' ? (
    <SlideGuide slides={slides.drawer} buttonText={() => S.close} onButton={() => entry.close()} />
  ) : (
    <SlideGuide
      slides={slides[openedFrom]}
      hasBackButton
      buttonText={onLastPage => (onLastPage ? S.continues : S.skip)}
      onButton={() => state.goOnToCountdown()}
    >
      <FormControlLabel
        label={S.l}
        control={
          <Checkbox
            color="secondary"
            checked={state.dontShowAgain}
            onChange={() => state.toggleDontShowAgain()}
            sx={{ p: '10px', color: 'secondary.main' }}
          />
        }
        slotProps={{ typography: { sx: { fontSize: textSize(12) } } }}
        sx={{ display: 'flex', width: 'fit-content', mx: 'auto', px: '10px' }}
      />
    </SlideGuide>
  ),
)
