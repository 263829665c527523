/*
 * Checks that a failure in the database while changing a favourite reaches the visitor as a toast.
 */
import { expect, test } from 'vitest'
import { write } from '../../../local_database/database'
import { S } from '../../../localization/S'
import { Museum } from '../../../models/museums/Museum'
import { stack } from '../../../navigation/stack'
import { toasts } from '../../../services/ToastMsg'
import { freshApp } from '../../../testing/freshApp'
import { MuseumListViewState } from './MuseumListViewState'

test("a favourite that can't be stored says so", async () => {
  await freshApp()
  await write({ sql: 'DROP TABLE FavoritesMuseums' })
  // initState isn't needed for this. The promise must also resolve, since a rejection would end
  // the test before the toast is compared.
  await new MuseumListViewState(stack.reset('home')).changeFavourite(Museum.fromJson({ id: 1 }), true)
  expect(toasts.current?.text).toBe(S.oupsSomethingWentWrong)
})
