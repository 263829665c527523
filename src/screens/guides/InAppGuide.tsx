/*
 * Shows the guide's slides in one of two forms, chosen by InAppGuideState from the way the page
 * was opened. On the first start a welcome comes before the pictures, and the button resets the
 * stack to the login, whether the visitor skips or has reached the last slide. When opened again,
 * the guide has the pictures alone, and the button closes its entry. The state notes that the
 * guide was seen, and undoes that when the visitor goes back on the first start.
 */
import { S } from '../../localization/S'
import { screen } from '../../navigation/screen'
import { stack } from '../../navigation/stack'
import { pages } from '../pages'
import { InAppGuideState } from './InAppGuideState'
import { SlideGuide } from './SlideGuide'
import type { Slide } from './SlideView'

/**
 * Captions are functions, so the text is looked up when a slide asks for it and not once when this
 * module loads.
 */
const welcome: Slide = { caption: () => S.welcome }
/**
 * Both forms of the guide use this list, so a slide added here appears in each, in this order.
 */
const pictures: readonly Slide[] = [
  { picture: 'museumtour', caption: () => S.pickMuseumCityTour },
  { picture: 'exhibits', caption: () => S.browseExhibits, captionMargin: 100 },
  { picture: 'navigate', caption: () => S.startTourDiscover, captionTop: [1 / 3, 1 / 2] },
  { picture: 'scan', caption: () => S.scanQR, captionTop: [1 / 10, 1 / 3], isCaptionWide: true },
]
/**
 * The welcome has to stay first: it has no picture and introduces the others.
 */
const firstRun: readonly Slide[] = [welcome, ...pictures]

/** What the app does, in a few pictures. */
export const InAppGuide = screen(InAppGuideState, ({ state, entry }) =>
  state.isFirstRun ? (
    <SlideGuide
      slides={firstRun}
      hasBackButton
      buttonText={onLastPage => (onLastPage ? S.continues : S.skip)}
      onButton={() => stack.reset(pages['/login']())}
    />
  ) : (
    <SlideGuide slides={pictures} buttonText={() => S.close} onButton={() => entry.close()} />
  ),
)
