/** The second tap of a double tap comes within this time, and within a square of this size around the first. */
const doubleTap = { ms: 400, px: 96 }

/**
 * Keeps the second tap of a double tap from acting on what the first has brought up: a page, a dialog, the page
 * below a closed one, or a card in the place of another. A button that stays under the finger can be tapped as fast
 * as the visitor likes, and so can the rest of the screen. Answers the function that ends the guard.
 */
export function guardAgainstDoubleTaps() {
  document.addEventListener('click', watchTappedSpot, true)
  return () => document.removeEventListener('click', watchTappedSpot, true)
}

function watchTappedSpot({ target, detail, clientX: x, clientY: y }: MouseEvent) {
  const isByKeyboard = detail === 0
  if (isByKeyboard || !(target instanceof Element) || target.matches('[data-tap-shield]')) return
  const tapped = target.closest('button, a, label, [role="button"]') ?? target
  const shield = shieldAround(x, y)

  const changes = new MutationObserver(() => {
    if (tapped.contains(document.elementFromPoint(x, y))) return
    changes.disconnect()
    document.body.append(shield)
  })
  changes.observe(document.body, { subtree: true, childList: true, attributeFilter: ['inert'] })

  // An empty animation is the timer: it ends also in browser tests that have stopped the page's clock.
  document.body.animate(null, doubleTap.ms).onfinish = () => {
    changes.disconnect()
    shield.remove()
  }
}

/** An invisible element that takes the taps. Browser tests see it in their way and wait, so they lose no click. */
function shieldAround(x: number, y: number) {
  const { px } = doubleTap
  const shield = document.createElement('div')
  shield.dataset.tapShield = ''
  shield.style.cssText = `position: fixed; z-index: 2000; left: ${x - px / 2}px; top: ${y - px / 2}px; width: ${px}px; height: ${px}px`
  // The focus stays where it is, and a finger that is lifted after the shield has gone makes no click.
  for (const type of ['mousedown', 'touchstart'])
    shield.addEventListener(type, event => event.preventDefault())
  return shield
}
