import { S } from '../localization/S'
import { ToastMsg } from '../services/ToastMsg'
import { options } from '../storage/options'

/** For whom the content is written. */
export const ageCategories = [
  { id: '1', name: () => S.primary_school },
  { id: '2', name: () => S.high_school },
  { id: '3', name: () => S.adults },
] as const

export type AgeCategory = (typeof ageCategories)[number]

/** Keeps the visitor's own age category, and says so. */
export async function changeAgeCategory({ id, name }: AgeCategory) {
  await options.set({ ageCategoryName: name(), ageCategory: id })
  ToastMsg.show(S.agecategoryChange + name())
}

export const ageCategoryName = (id: string | number | null) =>
  ageCategories.find(category => category.id === String(id))?.name() ?? ''
