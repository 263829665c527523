import { expect, type Page } from '@playwright/test'

/** What the page has started and not ended, each as a line that helps to find it. */
interface Running {
  timers: string[]
  players: string[]
  cameras: string[]
  sockets: string[]
  /** How many there are. Each keeps a file or a picture in memory, outside the script's heap. */
  objectUrls: number
}

declare const listRunning: () => Running

/** Call it after `page.clock.install`, which replaces the timer functions, and before the app is opened. */
export const trackRunning = (page: Page) => page.addInitScript(track)

export const running = (page: Page) => page.evaluate(() => listRunning())

/** Checks that the tracking sees what the app starts: otherwise it could never find a leak. */
export async function expectRunning(page: Page, ...kinds: ('players' | 'sockets')[]) {
  for (const kind of kinds) await expect.poll(async () => (await running(page))[kind], kind).not.toEqual([])
}

/** Runs in the page, ahead of the app, and wraps the browser's functions that start something. */
function track() {
  const timers = new Map<number, string>()
  const players = new Set<HTMLAudioElement>()
  const tracks = new Set<MediaStreamTrack>()
  const sockets = new Set<WebSocket>()
  const objectUrls = new Set<string>()

  for (const [start, stop] of [
    ['setTimeout', 'clearTimeout'],
    ['setInterval', 'clearInterval'],
    ['requestAnimationFrame', 'cancelAnimationFrame'],
  ] as const) {
    const startTimer = window[start] as (task: (...given: unknown[]) => void, ...rest: unknown[]) => number
    const stopTimer = window[stop] as (id: number) => void
    Object.assign(window, {
      [start](task: (...given: unknown[]) => void, ...rest: unknown[]) {
        const id = startTimer(
          (...given) => {
            if (start !== 'setInterval') timers.delete(id)
            task(...given)
          },
          ...rest,
        )
        const caller = new Error().stack?.split('\n')[2]?.trim()
        timers.set(id, `${start}(${rest[0] ?? ''}) ${caller}`)
        return id
      },
      [stop](id: number) {
        timers.delete(id)
        stopTimer(id)
      },
    })
  }

  const noteEach = <Made extends object, Maker extends new (...given: never[]) => Made>(
    maker: Maker,
    made: Set<Made>,
  ) =>
    new Proxy(maker, {
      construct(target, given) {
        const thing: Made = Reflect.construct(target, given)
        made.add(thing)
        return thing
      },
    })
  window.Audio = noteEach(Audio, players)
  window.WebSocket = noteEach(WebSocket, sockets)

  const { getUserMedia } = MediaDevices.prototype
  MediaDevices.prototype.getUserMedia = async function (wish) {
    const stream = await getUserMedia.call(this, wish)
    for (const track of stream.getTracks()) tracks.add(track)
    return stream
  }

  const { createObjectURL, revokeObjectURL } = URL
  URL.createObjectURL = object => {
    const url = createObjectURL(object)
    objectUrls.add(url)
    return url
  }
  URL.revokeObjectURL = url => {
    objectUrls.delete(url)
    revokeObjectURL(url)
  }

  /** Forgets what has ended: otherwise these sets would be a leak themselves. */
  function inUse<Thing>(things: Set<Thing>, isInUse: (thing: Thing) => boolean) {
    for (const thing of things) if (!isInUse(thing)) things.delete(thing)
    return [...things]
  }

  const listRunning = (): Running => ({
    timers: [...timers.values()].sort(),
    // A paused player that keeps its address keeps its decoder and its buffer too.
    players: inUse(players, ({ src, paused }) => src !== '' || !paused).map(({ src }) => src),
    cameras: inUse(tracks, ({ readyState }) => readyState === 'live').map(({ kind }) => kind),
    sockets: inUse(sockets, ({ readyState }) => readyState !== WebSocket.CLOSED).map(({ url }) => url),
    objectUrls: objectUrls.size,
  })
  Object.assign(window, { listRunning })
}
