import { join } from 'node:path'
import type { Page, Route } from '@playwright/test'
import type { Server } from '../app'
import { Bridge, origin, phoneBuild, type System } from './Bridge'
import { PlayedNetwork } from './PlayedNetwork'
import { PlayedSensors } from './PlayedSensors'
import { storagePlugins } from './storagePlugins'

const devices = {
  android: { operatingSystem: 'android', osVersion: '14', androidSDKVersion: 34, model: 'Played Android' },
  ios: { operatingSystem: 'ios', osVersion: '18.0', model: 'Played iPhone' },
}

/**
 * A phone around the production build: Chromium is its web view, and the native side of the plugins is played here,
 * with the habits that their sources show.
 */
export class PlayedPhone {
  readonly bridge: Bridge
  readonly network: PlayedNetwork
  readonly sensors: PlayedSensors
  /** The names of the app's own files that the web view has loaded into an audio element. */
  readonly playedFiles: string[] = []
  readonly #keychain = new Map<string, string>()
  #isAppInFront = true
  readonly #page: Page
  readonly #system: System

  constructor(page: Page, system: System, server: Server) {
    this.#page = page
    this.#system = system
    this.bridge = new Bridge(page)
    this.network = new PlayedNetwork(this.bridge, server)
    this.sensors = new PlayedSensors(this.bridge, system)
  }

  /** Installs the app, whose files will lie in `folder`. */
  async install(folder: string) {
    const { network, sensors } = this
    const system = this.#system
    // A request that fails on its way fails in the web view; one that the page has given up needs no answer.
    await this.#page.route('**', route => this.serve(route).catch(() => route.abort().catch(() => {})))
    await this.bridge.install(system, {
      ...storagePlugins(system, folder, this.#keychain),
      ...network.plugins,
      ...sensors.plugins,
      NativeServices: { ...network.tcp, ...sensors.nativeServices, reset: () => this.endNativeServices() },
      Device: {
        getInfo: () => ({ ...devices[system], manufacturer: 'Node' }),
        getId: () => ({ identifier: 'played' }),
      },
      App: { getInfo: () => ({ version: '1.0.0' }) },
      KeepAwake: { keepAwake: () => {} },
      Haptics: { vibrate: () => {} },
    })
  }

  /** A value of the app's encrypted store. */
  stored(key: string) {
    return this.#keychain.get(`capacitor-storage_${key}`)
  }

  /** Android's plugin sends no event while the app is away. */
  async connect(isConnected: boolean) {
    const { network } = this
    network.isConnected = isConnected
    if (!isConnected) network.closeSockets()
    if (this.#isAppInFront) await this.bridge.notify('Network.networkStatusChange', network.status)
  }

  async takeSteps(count: number) {
    this.sensors.countSteps(count)
    if (this.#isAppInFront) await this.sensors.reportSteps()
  }

  /** The visitor locks the phone, or changes to another app. */
  async leaveApp() {
    this.#isAppInFront = false
    const events = [
      () => this.bridge.notify('App.pause'),
      () => this.bridge.notify('App.appStateChange', { isActive: false }),
    ]
    for (const send of this.#system === 'android' ? events : events.reverse()) await send()
  }

  async returnToApp() {
    this.#isAppInFront = true
    await this.bridge.notify('App.appStateChange', { isActive: true })
    if (this.#system === 'android') await this.connect(this.network.isConnected)
    await this.sensors.reportSteps()
  }

  private endNativeServices() {
    this.network.closeSockets()
    this.sensors.switchOff()
  }

  /** The shell's server for the web view: the app, its files, and the proxy for its requests. */
  private async serve(route: Route) {
    const request = route.request()
    const url = new URL(request.url())
    const passOn = async (url: string) =>
      route.fulfill(await this.network.fetch({ url, headers: request.headers() }))
    if (url.origin !== origin) return passOn(url.href)
    if (url.pathname === '/_capacitor_http_interceptor_') return passOn(String(url.searchParams.get('u')))

    const path = decodeURIComponent(url.pathname)
    const [, file] = path.split('/_capacitor_file_')
    if (file && request.resourceType() === 'media') this.playedFiles.push(file)
    await route.fulfill({ path: file ?? join(phoneBuild, path === '/' ? 'index.html' : path) })
  }
}
