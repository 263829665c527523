import { within } from '../../../geometry/within'
import { pageTurn } from './pageTurn'
import {
  coveringZoom,
  type Fit,
  keepOnPage,
  openingPlace,
  openingSize,
  type Place,
  type Point,
  type Size,
  zoomAbout,
} from './photoPlace'

export interface GalleryRules {
  pages: number
  fit: Fit
  /** The least and the most that a photo can be zoomed to; `covering` is the zoom at which it covers its page. */
  zoomRange: (covering: number) => readonly [number, number]
  onPage: (page: number) => void
}

/** Where the photo in front lies, and how far the strip of pages has moved, counted in pages. */
interface Motion extends Place {
  turned: number
}

/** A glide ends when each value is this close to its goal. */
const nearness: Motion = { turned: 0.0005, x: 0.2, y: 0.2, zoom: 0.001 }
const parts = Object.keys(nearness) as (keyof Motion)[]

/** Milliseconds in which a glide covers two thirds of its way. */
const glideMs = 80
const tapMs = 300
const tapRadius = 24

interface Moment extends Point {
  time: number
}
const isTap = (from: Moment | undefined, to: Moment) =>
  from !== undefined && to.time - from.time < tapMs && Math.hypot(to.x - from.x, to.y - from.y) < tapRadius

/**
 * Moves the pages of a gallery, and the photo on the one in front, under fingers, mouse and keys. It draws by
 * itself: React would be too slow for every movement of a finger.
 */
export class GalleryMotion {
  #page = 0
  #now: Motion = { ...openingPlace, turned: 0 }
  #goal = this.#now
  #fingers = new Map<number, Point>()
  /** Where the only finger has been, from its touch on. */
  #trail: Moment[] = []
  #lastTap?: Moment
  #request = 0
  readonly #frame: HTMLElement
  readonly #strip: HTMLElement
  readonly #rules: GalleryRules
  readonly #life = new AbortController()

  /** The strip lies in the frame and carries the pages, side by side. */
  constructor(frame: HTMLElement, strip: HTMLElement, rules: GalleryRules) {
    this.#frame = frame
    this.#strip = strip
    this.#rules = rules
    const { signal } = this.#life
    frame.addEventListener('pointerdown', event => this.touch(event), { signal })
    frame.addEventListener('pointermove', event => this.move(event), { signal })
    frame.addEventListener('pointerup', event => this.lift(event), { signal })
    frame.addEventListener('pointercancel', event => this.lift(event), { signal })
    const resizing = new ResizeObserver(() => this.jumpTo({ ...openingPlace, turned: this.#page }))
    resizing.observe(frame)
    signal.addEventListener('abort', () => resizing.disconnect())
  }

  dispose() {
    this.#life.abort()
    cancelAnimationFrame(this.#request)
  }

  turnTo(page: number) {
    const next = within([0, this.#rules.pages - 1], page)
    // Beyond the last page there is none, and the photo in front stays as it was zoomed.
    if (next === this.#page) return this.glideTo({ ...this.kept(this.#now), turned: next })
    this.#page = next
    this.#now = { ...openingPlace, turned: this.#now.turned }
    this.#rules.onPage(next)
    this.glideTo({ ...openingPlace, turned: next })
  }

  press(event: Pick<KeyboardEvent, 'key' | 'preventDefault'>) {
    const actions: Record<string, () => void> = {
      ArrowLeft: () => this.turnTo(this.#page - 1),
      ArrowRight: () => this.turnTo(this.#page + 1),
      '+': () => this.zoomTo(this.#goal.zoom * 1.5),
      '-': () => this.zoomTo(this.#goal.zoom / 1.5),
    }
    const act = actions[event.key]
    if (!act) return
    event.preventDefault()
    act()
  }

  private touch(event: PointerEvent) {
    if (event.button !== 0) return
    this.#frame.setPointerCapture(event.pointerId)
    const moment = this.momentOf(event)
    this.#fingers.set(event.pointerId, moment)
    this.#trail = this.#fingers.size === 1 ? [moment] : []
    // A touch stops a running glide.
    this.jumpTo(this.#now)
  }

  private move(event: PointerEvent) {
    if (!this.#fingers.has(event.pointerId)) return
    const before = gripOf(this.#fingers)
    const moment = this.momentOf(event)
    this.#fingers.set(event.pointerId, moment)
    const after = gripOf(this.#fingers)
    if (this.#fingers.size === 1) {
      // The trail is empty after a pinch: the finger that is lifted last must not count as a swipe.
      if (this.#trail.length > 0) this.#trail.push(moment)
      this.drag(after.x - before.x, after.y - before.y)
    } else {
      const zoom = within(this.zoomRange, (this.#now.zoom * after.spread) / before.spread)
      this.jumpTo({ ...this.#now, ...this.kept(zoomAbout(this.#now, zoom, before, after)) })
    }
  }

  private lift(event: PointerEvent) {
    if (!this.#fingers.delete(event.pointerId) || this.#fingers.size > 0) return
    const moment = this.momentOf(event)
    const isSecondTap = isTap(this.#lastTap, moment)
    this.#lastTap = isTap(this.#trail[0], moment) && !isSecondTap ? moment : undefined
    if (isSecondTap) return this.zoomTo(this.#now.zoom > 1 ? 1 : Number.POSITIVE_INFINITY, moment)

    const speed = speedOf(this.#trail, moment)
    const way = moment.x - (this.#trail[0]?.x ?? moment.x)
    const turn = pageTurn(this.#now.turned - this.#page, way, speed.x)
    if (turn !== 0) return this.turnTo(this.#page + turn)
    const { x, y, zoom } = this.#now
    const place = this.kept({ x: x + speed.x * 2 * glideMs, y: y + speed.y * 2 * glideMs, zoom })
    this.glideTo({ ...place, turned: this.#page })
  }

  private drag(x: number, y: number) {
    const now = this.#now
    const page = this.#page
    const width = this.#frame.clientWidth
    // The drag first brings back a page that was pulled aside, then pans the photo; the rest of it turns the page.
    const aside = (page - now.turned) * width
    const back = aside * x < 0 ? Math.sign(x) * Math.min(Math.abs(x), Math.abs(aside)) : 0
    const place = this.kept({ x: now.x + x - back, y: now.y + y, zoom: now.zoom })
    const turned = now.turned - (x - (place.x - now.x)) / width
    this.jumpTo({ ...place, turned: within([page - 1, page + 1], turned) })
  }

  /** Keeps what lies under the point in its place. */
  private zoomTo(zoom: number, point: Point = { x: 0, y: 0 }) {
    const place = zoomAbout(this.#goal, within(this.zoomRange, zoom), point)
    this.glideTo({ ...this.kept(place), turned: this.#page })
  }

  private get zoomRange() {
    const opening = this.openingSize
    return opening ? this.#rules.zoomRange(coveringZoom(opening, this.pageSize)) : ([1, 1] as const)
  }

  private kept(place: Place): Place {
    const opening = this.openingSize
    return opening ? keepOnPage(place, opening, this.pageSize) : openingPlace
  }

  private get pageSize(): Size {
    return { width: this.#frame.clientWidth, height: this.#frame.clientHeight }
  }

  private get openingSize(): Size | undefined {
    const { naturalWidth: width = 0, naturalHeight: height = 0 } = this.photo ?? {}
    return width && height ? openingSize({ width, height }, this.pageSize, this.#rules.fit) : undefined
  }

  private get photo(): HTMLImageElement | null {
    return this.#strip.querySelector(`[data-page="${this.#page}"] img`)
  }

  /** Measured from the middle of the page. */
  private momentOf({ clientX, clientY, timeStamp }: PointerEvent): Moment {
    const { left, top, width, height } = this.#frame.getBoundingClientRect()
    return { x: clientX - left - width / 2, y: clientY - top - height / 2, time: timeStamp }
  }

  private jumpTo(motion: Motion) {
    this.#now = motion
    this.#goal = motion
    this.draw()
  }

  private glideTo(goal: Motion) {
    this.#goal = goal
    if (this.#request) return
    let last = performance.now()
    const step = (time: number) => {
      const share = 1 - Math.exp(-Math.max(0, time - last) / glideMs)
      last = time
      this.#now = { ...this.#now }
      for (const part of parts) this.#now[part] += (this.#goal[part] - this.#now[part]) * share
      const hasArrived = parts.every(part => Math.abs(this.#goal[part] - this.#now[part]) < nearness[part])
      if (hasArrived) this.#now = this.#goal
      this.draw()
      if (hasArrived) this.rest()
      this.#request = hasArrived ? 0 : requestAnimationFrame(step)
    }
    this.#request = requestAnimationFrame(step)
  }

  private rest() {
    // With `will-change` the browser scales a cached bitmap: fast while moving, but blurred at rest.
    this.#strip.style.willChange = ''
    for (const photo of this.#strip.querySelectorAll('img')) {
      photo.style.willChange = ''
      // A photo that was left zoomed is shown whole again when the visitor comes back to it.
      if (photo !== this.photo) photo.style.transform = ''
    }
  }

  private draw() {
    const { turned, x, y, zoom } = this.#now
    // Beyond the first and the last page there is nothing, so the strip gives way less and less.
    const beyond = turned - within([0, this.#rules.pages - 1], turned)
    move(this.#strip, `translateX(${-100 * (turned - beyond * 0.7)}%)`)
    if (this.photo) move(this.photo, `translate(${x}px, ${y}px) scale(${zoom})`)
  }
}

function move({ style }: HTMLElement, transform: string) {
  style.willChange = 'transform'
  style.transform = transform
}

/** The middle of the fingers, and how far apart they are. */
function gripOf(fingers: ReadonlyMap<number, Point>) {
  const [first, second = first] = fingers.values()
  return {
    x: (first.x + second.x) / 2,
    y: (first.y + second.y) / 2,
    spread: Math.hypot(first.x - second.x, first.y - second.y),
  }
}

/** Of the last moments only: a finger that has stopped has no speed. */
function speedOf(trail: readonly Moment[], end: Moment): Point {
  const start = trail.find(({ time }) => end.time - time < 100)
  const passed = start ? end.time - start.time : 0
  return start && passed > 0
    ? { x: (end.x - start.x) / passed, y: (end.y - start.y) / passed }
    : { x: 0, y: 0 }
}
