import { IsCityTourPicker } from '../../../config'
import type { Toast } from '../../../services/ToastMsg'

/** Where a code is looked up: in the open museum's tables, or on the content server. */
export type CodeMode = 'museum' | 'online'

/** In what the code menu differs between the pages that carry it: `<CodeMenu host={codeHosts.home} />`. */
export interface CodeHost {
  /** "both" follows what is open, a museum or a city tour, at the moment when a button is pressed. */
  mode: CodeMode | 'both'
  /** Where tags are looked up, if not where the other codes are. */
  nfcMode?: CodeMode
  /** Pixels between the button and the bottom of the page. */
  margin: { upright: number; turned: number }
  /** Where the button stands on a turned page, as a share of its width; by default in the middle. */
  turnedCentre?: number
  /** The found exhibit takes the place of the page, and does not open above it. */
  isReplaced?: boolean
  /** Where the messages of a missing NFC reader and of a failed lookup in the museum stand; by default at the centre. */
  toasts?: Toast['place']
}

/** Its button stands between the arrows, which on a turned page are below the photos. */
const exhibitPage = {
  mode: 'both',
  margin: { upright: 75, turned: 4 },
  turnedCentre: 0.21,
} as const

export const codeHosts = {
  /** Turned, its button stands beside the list: in the middle it would cover the name on the only card in view. */
  home: { mode: 'online', margin: { upright: 16, turned: 16 }, turnedCentre: 0.19 },
  museumPage: { mode: 'museum', margin: { upright: 45, turned: 25 }, toasts: 'bottom' },
  /** Between the two tabs, where it leaves the start button free. */
  cityTour: { mode: 'online', margin: { upright: 4, turned: 2 } },
  mainExhibit: { ...exhibitPage, nfcMode: 'museum' },
  /** The pages that a walk opens: the announced exhibit, and one of the nearest. */
  walkExhibit: exhibitPage,
  scannedExhibit: { ...exhibitPage, mode: 'museum', isReplaced: true },
  onlineExhibit: { ...exhibitPage, mode: 'online', isReplaced: true },
} as const satisfies Record<string, CodeHost>

export function modeOf({ mode }: CodeHost): CodeMode {
  if (mode !== 'both') return mode
  return IsCityTourPicker.currentIsCityTour ? 'online' : 'museum'
}
