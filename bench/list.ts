import { button } from '../tests/support/page'
import { largeAgainstSmall, timeFromTap } from './largeAgainstSmall'

/** From the tap on the exhibits tab until its rows show, nearest first. */
export const list = () =>
  largeAgainstSmall(async page => {
    const tabs = page.getByRole('navigation')
    const time = await timeFromTap(button(tabs, 'Exhibits'), 'main li[aria-posinset="5"] h2')
    await page.getByRole('listitem').first().getByText('<5m').waitFor()
    await button(tabs, 'Museum').click()
    return time
  })
