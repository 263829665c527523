import { makeAutoObservable, observableRef } from 'mobx'
import type { VisitEvent } from '../server/broker/LocationService'
import type { SampleLibrary } from '../server/contentRows'
import type { LocationClass } from '../src/geometry/position'
import { way } from '../src/platform/browser/signals'
import type { SteerablePhone } from '../src/platform/browser/steerablePhone'
import { inBackground } from '../src/platform/reportFailure'
import { cityTourMark } from '../src/storage/selection'
import { routeThrough, type Site, sitesOf } from './sites'

/** What development and test builds of the app put on their window. */
interface AppWindow {
  phone?: SteerablePhone
  getUserPos?(): LocationClass | null
}

const phonePollMs = 250
const serverPollMs = 1000
/** Nobody wants to watch a kilometre at a walking pace. */
const cityTourPace = 4

async function askServer<Answer>(what: string): Promise<Answer> {
  const response = await fetch(`/control/${what}`)
  if (!response.ok) throw new Error(`The server answered ${response.status}`)
  return response.json()
}

/** What the desk shows. It polls the stand-in phone, which the console can steer too and which each restart renews. */
export class DeskState {
  frame: HTMLIFrameElement | null = null
  isTurned = false
  /** Null while the app is starting, or has been closed. */
  status: ReturnType<SteerablePhone['status']> | null = null
  /** Where the app's positioning has the visitor. */
  found: LocationClass | null = null
  sites: Site[] = []
  openSite: Site | null = null
  /** Null while the server doesn't answer. */
  events: VisitEvent[] | null = []

  constructor() {
    makeAutoObservable(this, {
      frame: false,
      status: observableRef,
      found: observableRef,
      sites: observableRef,
      openSite: observableRef,
      events: observableRef,
    })
  }

  async start() {
    this.sites = sitesOf(await askServer<SampleLibrary>('content'))
    setInterval(() => inBackground('Reading the phone', this.readPhone()), phonePollMs)
    setInterval(async () => {
      this.events = await askServer<VisitEvent[]>('events').catch(() => null)
    }, serverPollMs)
  }

  /** The open museum or city tour, else the one whose entrance is nearest to the visitor. */
  get shownSite(): Site | undefined {
    const place = this.status?.place
    if (this.openSite || !place) return this.openSite ?? undefined
    return this.sites.toSorted((a, b) => way(place, a.entrance).metres - way(place, b.entrance).metres)[0]
  }

  steer(order: (phone: SteerablePhone) => void) {
    const { phone } = this.app()
    if (phone) order(phone)
    this.status = phone?.status() ?? null
  }

  walkThrough(site: Site) {
    this.steer(phone => phone.walk(routeThrough(site), site.isCityTour ? cityTourPace : 1))
  }

  restartApp() {
    this.frame?.contentWindow?.location.replace('/')
  }

  private app() {
    return (this.frame?.contentWindow ?? {}) as AppWindow
  }

  private async readPhone() {
    this.steer(phone => {
      if (!phone.status().beacons) this.setUp(phone)
    })
    const { phone, getUserPos } = this.app()
    this.found = getUserPos?.() ?? null
    const isCityTour = (await phone?.stored('museumName'))?.startsWith(cityTourMark) ?? false
    // During a city tour "museum" holds the id of its content, which its sub-tours share.
    const id = await phone?.stored(isCityTour ? 'tour' : 'museum')
    this.openSite = this.sites.find(site => String(site.id) === id && site.isCityTour === isCityTour) ?? null
  }

  /** A new tab begins in front of the first museum, with everything switched on. */
  private setUp(phone: SteerablePhone) {
    phone.placeBeacons(this.sites.flatMap(site => site.beacons))
    phone.connect('wifi')
    phone.switchBluetooth(true)
    phone.switchLocation(true)
    phone.switchNfc(true)
    phone.showToCamera(null)
    phone.answer('location', 'granted')
    phone.stand(this.sites[0].entrance)
  }
}

export interface DeskProps {
  desk: DeskState
}
