/*
 * Opens addresses in other apps and tells whether that worked; a map search uses the address
 * scheme of the system's maps.
 */
import { AppLauncher } from '@capacitor/app-launcher'
import { Capacitor } from '@capacitor/core'
import type { Links } from '../platform'

const open = async (url: string) => (await AppLauncher.openUrl({ url })).completed

export const phoneLinks: Links = {
  open,
  openMap(query) {
    const mapsApp = Capacitor.getPlatform() === 'ios' ? 'maps://' : 'geo:0,0'
    return open(`${mapsApp}?q=${encodeURIComponent(query)}`)
  },
}
