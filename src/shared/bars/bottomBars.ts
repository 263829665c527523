import { observable } from 'mobx'

/** The bars that stand at the bottom of the open pages. */
export const bottomBars = observable.set<Element>([], { deep: false })

/** The `ref` of a bar or a button at the bottom of a page, which toasts must not cover. */
export function keepToastsAbove(bar: Element | null) {
  if (!bar) return
  bottomBars.add(bar)
  return () => void bottomBars.delete(bar)
}
