/*
 * Starts the app in English on a bare home page and offers the global `parts`, whose `open`
 * methods push single components onto the shared page stack. Callbacks of the row and the map show
 * toasts, so a test can see which one ran. `parts` is set after the awaited start, so its methods
 * find stored values and texts loaded.
 */
import { configure } from 'mobx'
import { createRoot } from 'react-dom/client'
import { openPickers } from '../../src/config'
import { localeOf, S } from '../../src/localization/S'
import { screen } from '../../src/navigation/screen'
import { type Entry, refuseBack, stack } from '../../src/navigation/stack'
import { startPlatform } from '../../src/platform/start'
import { Splash } from '../../src/screens/start/Splash'
import { ToastMsg } from '../../src/services/ToastMsg'
import { keepToastsAbove } from '../../src/shared/bars/bottomBars'
import { TitleBar } from '../../src/shared/bars/TitleBar'
import { SlidableWidget } from '../../src/shared/lists/SlidableWidget'
import { HtmlText } from '../../src/shared/texts/HtmlText'
import { loadStoredValues } from '../../src/storage/storedValues'

/**
 * `initState` is async, so its error arrives as a rejected promise and not as an exception thrown
 * at the caller.
 */
class FailingState {
  constructor(entry: Entry) {
    entry.onBack = refuseBack
  }

  async initState() {
    throw new Error('The page has no data')
  }
}
const Failing = screen(FailingState, () => <h1>Half a page</h1>)

/**
 * About 2.4 radians, or 137.5 degrees. Turning by this angle from pin to pin keeps the pins from
 * lining up in spokes.
 */
const goldenAngle = Math.PI * (3 - Math.sqrt(5))

/** Shared parts in states that the sample content doesn't lead to, as `parts`. It is part of test builds only. */
const partsPage = {
  openFailingPage: () => void stack.push(<Failing />),
  openText: (title: string, html: string) =>
    void stack.push(
      <>
        <TitleBar title={title} />
        <HtmlText html={html} />
      </>,
    ),
  openRow: () =>
    void stack.push(
      <SlidableWidget onShare={() => ToastMsg.show('share')} onReport={() => ToastMsg.show('report')}>
        <button type="button" onClick={() => ToastMsg.show('opened')} style={{ width: '100%', height: 80 }}>
          Row
        </button>
      </SlidableWidget>,
    ),
  openPageWithBar: () =>
    void stack.push(
      <nav ref={keepToastsAbove} style={{ position: 'absolute', inset: 'auto 0 0', height: 100 }} />,
    ),
  /** A map of a town with this many exhibits, evenly spread over about three kilometres, and a route through ten. */
  async openMap(count: number) {
    const { TileMap } = await import('../../src/shared/maps/tiles/TileMap')
    const center = { latitude: 40.635, longitude: 22.94 }
    const pins = Array.from({ length: count }, (_, index) => {
      // The square root gives each pin about the same area; a linear radius would crowd the
      // centre. Of 100 pins, index 0 lies 0.0015 degrees out, index 24 0.0075 and index 99 0.015.
      // The + 1 keeps the first pin off the visitor, who stands at the centre.
      const [angle, radius] = [index * goldenAngle, 0.015 * Math.sqrt((index + 1) / count)]
      const place = {
        latitude: center.latitude + radius * Math.sin(angle),
        longitude: center.longitude + radius * Math.cos(angle),
      }
      // Ids count from 0 but numbers from 1, so a tap on id 0 shows "Exhibit 1".
      return { id: index, number: index + 1, name: 'Exhibit', place, isPulsing: index === 0 }
    })
    // With fewer than ten pins the route runs through all of them.
    const route = { kind: 'route', width: 3, points: pins.slice(0, 10).map(({ place }) => place) } as const
    stack.push(
      <TileMap
        start={{ center, zoom: 17 }}
        pins={pins}
        lines={[route]}
        visitor={center}
        onPinTap={({ number }) => ToastMsg.show(`Exhibit ${number}`)}
      />,
    )
  },
  toast: ToastMsg.show,
}
export type PartsPage = typeof partsPage

configure({ enforceActions: 'never' })
await startPlatform()
await Promise.all([openPickers(), loadStoredValues(), S.load(localeOf('en'))])
stack.reset(<h1>Home</h1>)
Object.assign(globalThis, { parts: partsPage })
createRoot(document.getElementById('root')!).render(<Splash />)
