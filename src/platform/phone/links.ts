import { AppLauncher } from '@capacitor/app-launcher'
import { Capacitor } from '@capacitor/core'
import type { Links } from '../platform'

const open = async (url: string) => (await AppLauncher.openUrl({ url })).completed

export const phoneLinks: Links = {
  open,
  openMap(latitude, longitude, label) {
    const place = `${latitude},${longitude}`
    const name = encodeURIComponent(label)
    return open(
      Capacitor.getPlatform() === 'ios'
        ? `maps://?ll=${place}&q=${name}`
        : `geo:${place}?q=${place}(${name})`,
    )
  },
}
