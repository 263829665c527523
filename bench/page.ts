import { button, press } from '../tests/support/page'
import { largeAgainstSmall, timeFromTap } from './largeAgainstSmall'

/** From the tap on a row of the exhibits tab until the exhibit's page shows its text and its photo. */
export const page = () =>
  largeAgainstSmall(async phone => {
    await press(phone.getByRole('navigation'), 'Exhibits')
    const time = await timeFromTap(
      button(phone, 'Painting').first(),
      '[data-kind="page"]:not([inert]) main:has(h1):has([dir="ltr"] p) img[src^="blob:"]',
    )
    await press(phone, 'Back')
    await phone.getByRole('navigation').waitFor()
    return time
  })
