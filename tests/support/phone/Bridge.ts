import { existsSync, readdirSync, readFileSync } from 'node:fs'
import { join } from 'node:path'
import { fileURLToPath } from 'node:url'
import type { Page } from '@playwright/test'
import config from '../../../capacitor.config.json' with { type: 'json' }
import app from '../../../package.json' with { type: 'json' }

export type System = 'android' | 'ios'

/** The native methods of a plugin. What one answers or throws goes back to the app. */
// biome-ignore lint/suspicious/noExplicitAny: each method has options of its own
export type Plugin = Record<string, (options: any, callbackId: string) => unknown>

interface Call {
  callbackId: string
  pluginId: string
  methodName: string
  options: { eventName?: string; callbackId?: string }
}

declare const Capacitor: { fromNative(result: object): void }
declare const callNative: (call: Call) => Promise<object | undefined>

const root = fileURLToPath(new URL('../../..', import.meta.url))
export const phoneBuild = join(root, config.webDir)
/** Where the web view finds the app. */
export const origin = 'https://localhost'

const packageFile = (...path: string[]) => join(root, 'node_modules', ...path)

const shells = {
  android: {
    bridgeScript: '@capacitor/android/capacitor/src/main/assets/native-bridge.js',
    pluginName: /@CapacitorPlugin\(\s*name = "(\w+)"/,
    methodNames: /@PluginMethod\b.*\s+(?:@.*\s+)*(?:public void|fun) (\w+)/g,
  },
  ios: {
    bridgeScript: '@capacitor/ios/Capacitor/Capacitor/assets/native-bridge.js',
    pluginName: /jsName = "(\w+)"/,
    methodNames: /func (\w+)\(_ call: CAPPluginCall\)/g,
  },
}

/** Capacitor's own script in the page, and the native end of its messages. */
export class Bridge {
  /** The methods that the app has called and that are not played here, or that the system lacks. */
  readonly unplayed = new Set<string>()
  /** The plugins whose calls fail for now. */
  readonly refused = new Set<string>()
  /** The event that each listener waits for, by its callback id. */
  readonly #listeners = new Map<string, string>()
  readonly #page: Page

  constructor(page: Page) {
    this.#page = page
  }

  async install(system: System, plugins: Record<string, Plugin>) {
    const page = this.#page
    await page.exposeFunction('callNative', (call: Call) => this.answer(call, system, plugins))
    const setting = { system, origin, headers: pluginHeaders(), http: config.plugins.CapacitorHttp }
    const bridgeScript = readFileSync(packageFile(shells[system].bridgeScript), 'utf8')
    await page.addInitScript(`(${prepareWebView})(${JSON.stringify(setting)});\n${bridgeScript}`)
    // The shells forget their listeners when the page starts anew.
    page.on('request', request => request.isNavigationRequest() && this.#listeners.clear())
  }

  /** Tells the listeners of an event, such as "App.pause". */
  async notify(event: string, data?: object) {
    const callbackIds = [...this.#listeners].flatMap(([id, awaited]) => (awaited === event ? id : []))
    await Promise.all(callbackIds.map(id => this.callBack(id, data)))
  }

  /** The phone's clock, which the journeys move on. The page may have gone meanwhile. */
  now() {
    return this.#page.evaluate(() => Date.now()).catch(() => 0)
  }

  /** Answers a call that the app keeps for further answers. The page may have gone meanwhile. */
  async callBack(callbackId: string, data?: object) {
    const result = { callbackId, success: true, save: true, data }
    await this.#page.evaluate(result => Capacitor.fromNative(result), result).catch(() => {})
  }

  private async answer(
    { callbackId, pluginId, methodName, options }: Call,
    system: System,
    plugins: Record<string, Plugin>,
  ) {
    // On iOS the bridge copies the console to Xcode's.
    if (pluginId === 'Console') return
    if (methodName === 'addListener')
      return void this.#listeners.set(callbackId, `${pluginId}.${options.eventName}`)
    if (methodName === 'removeListener') return void this.#listeners.delete(String(options.callbackId))
    const name = `${pluginId}.${methodName}`
    const method = plugins[pluginId]?.[methodName]
    if (!method || !methodsOf[system].includes(name)) this.unplayed.add(name)
    try {
      if (this.refused.has(pluginId)) throw new Error('The system refuses')
      return { callbackId, success: true, data: await method(options, callbackId) }
    } catch (failure) {
      const { message, cause } = failure as Error
      return { callbackId, success: false, error: { message, data: cause } }
    }
  }
}

/** Runs in the page: sets what a shell sets before Capacitor's script. */
function prepareWebView(setting: {
  system: System
  origin: string
  headers: object
  http: { enabled: boolean }
}) {
  const { system, origin, headers, http } = setting
  const send = (call: Call) => void callNative(call).then(result => result && Capacitor.fromNative(result))
  const ofSystem = {
    android: {
      androidBridge: { postMessage: (text: string) => send(JSON.parse(text)) },
      CapacitorHttpAndroidInterface: { isEnabled: () => http.enabled },
    },
    ios: {
      webkit: { messageHandlers: { bridge: { postMessage: send } } },
      CapacitorNativeConfig: { httpEnabled: http.enabled },
    },
  }
  Object.assign(globalThis, ofSystem[system], {
    WEBVIEW_SERVER_URL: origin,
    Capacitor: { Plugins: {}, PluginHeaders: headers },
  })
}

/** The methods that the app's plugins have on a system, by their native sources: "Network.getStatus". */
function nativeMethods(system: System) {
  const { pluginName, methodNames } = shells[system]
  const inherited = ['addListener', 'removeListener', 'checkPermissions', 'requestPermissions']
  const ofPlugins = Object.keys(app.dependencies)
    .map(name => packageFile(name, system))
    .filter(existsSync)
    .flatMap(folder => readdirSync(folder, { recursive: true }).map(file => join(folder, String(file))))
    .filter(file => /\.(java|kt|swift)$/.test(file))
    .map(file => readFileSync(file, 'utf8'))
    .flatMap(source => {
      const plugin = pluginName.exec(source)?.[1]
      const own = [...source.matchAll(methodNames)].map(([, method]) => method)
      return plugin ? [...inherited, ...own].map(method => `${plugin}.${method}`) : []
    })
  return [...ofPlugins, 'CapacitorHttp.request']
}

const methodsOf = { android: nativeMethods('android'), ios: nativeMethods('ios') }

/**
 * What Capacitor sends to the native side. It has the methods of both systems: a call of one that is missing would be
 * rejected in the page, unnoticed by the journey.
 */
function pluginHeaders() {
  const methods = [...methodsOf.android, ...methodsOf.ios].map(method => method.split('.'))
  return [...new Set(methods.map(([plugin]) => plugin))].map(name => ({
    name,
    methods: methods
      .filter(([plugin]) => plugin === name)
      .map(([, name]) => ({ name, rtype: /Listener$|^watch/.test(name) ? 'callback' : 'promise' })),
  }))
}
