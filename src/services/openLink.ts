import { S } from '../localization/S'
import { platform } from '../platform/platform'
import { inBackground } from '../platform/reportFailure'
import { type ToastColour, ToastMsg } from './ToastMsg'

/** Texts from a museum's editors name sites without "https://", so those count as web addresses. */
function addressesOf(link: string): string[] {
  const url = link.trim()
  if (/^(https?:\/\/|mailto:|tel:)/i.test(url)) return [url]
  // A host name before a port must not be taken for a scheme: "museum.example:8080/rooms".
  const hasOtherScheme = /^[a-z][a-z\d+.-]*:(?!\d+(\/|$))/i.test(url)
  return url === '' || hasOtherScheme ? [] : [`https://${url}`, `http://${url}`]
}

async function open(link: string, failureText?: string, colour?: ToastColour) {
  for (const address of addressesOf(link)) {
    if (await platform.links.open(address).catch(() => false)) return
  }
  if (failureText) ToastMsg.show(failureText, colour)
}

/**
 * Opens a web page, a new mail or a call in the app that the system has for it. Other kinds of links are
 * refused: they could start any app on the phone. `failureText` is the toast for when nothing opens it.
 */
export function openLink(link: string, failureText?: string, colour?: ToastColour) {
  inBackground('Opening a link', open(link, failureText, colour))
}

/** Has the phone's own maps app search for an address, or for "latitude,longitude". Never rejects. */
export async function openMapsApp(query: string, colour?: ToastColour) {
  if (!(await platform.links.openMap(query).catch(() => false))) ToastMsg.show(S.notLaunch, colour)
}
