import { expect, type Page } from '@playwright/test'
import { button, heading, press, row } from './page'

/** Presses the heart of a listed museum, tour or exhibit. */
export async function makeFavourite(page: Page, name: string) {
  await press(row(page, name), 'Favourite')
  await expect(button(row(page, name), 'Favourite')).toHaveAttribute('aria-pressed', 'true')
}

/** Goes from a home to the favourite museums and city tours. */
export async function openFavourites(page: Page) {
  await press(page, 'Menu')
  await press(page, 'Favorites')
  await expect(heading(page, 'Favorites')).toBeVisible()
}
