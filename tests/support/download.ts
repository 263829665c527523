import type { Page } from '@playwright/test'
import { answer, button, press } from './page'

/** Begins the download of the open museum's photos and recordings. */
export async function download(page: Page) {
  await press(page, 'Download')
  await answer(page, 'Yes')
}

/** The mark in the bar of a museum that is on the device with all its files. */
export const downloadedMark = (page: Page) => button(page, 'Museum data download has been completed')
