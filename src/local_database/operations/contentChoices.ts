import { AgeCategory } from '../../models/AgeCategory'
import { Language1 } from '../../models/Language1'
import { queryRecords, queryValue } from '../database'
import type { Id } from '../purges'
import { selection } from '../selection'
import { sql } from '../sql'

/** The languages and age categories that museums have content for. Nothing offered is an empty list. */
export const contentChoices = {
  /** The languages of the open museum. */
  getAllLanguagesForMuseum: async () => languages((await selection()).museum),

  /** The museum's language of this name. */
  checkIfLangUiExistsMuseum: (museumId: Id, language: string | null) => languages(museumId, language),

  async getLanguageById(language: string) {
    return (await queryValue(sql`SELECT id FROM Languages WHERE name = ${language}`)) as number | null
  },

  /** The age categories of the open museum, named in this language. */
  getAllAges: async (language: string | null) => ageCategories((await selection()).museum, language),

  takeAllStorageAgeExistsMuseum: (museumId: Id, language: string | null) => ageCategories(museumId, language),

  /** The museum's age category of this id. */
  checkIfStorageAgeExistsMuseum: async (museumId: Id, ageCategory: Id | null, language: string | null) =>
    (await ageCategories(museumId, language)).filter(
      ({ agecategoryId }) => agecategoryId === String(ageCategory),
    ),
}

async function languages(museumId: Id | null, language?: string | null) {
  const { table } = await selection()
  const isNamed = language === undefined ? sql`` : sql`AND l.name = ${language}`
  return queryRecords(
    Language1,
    sql`SELECT l.id, l.name FROM ${table('LanguagesMuseums')} AS m JOIN Languages AS l ON l.id = m.languageId
      WHERE m.museumId = ${museumId} ${isNamed} ORDER BY l.id`,
  )
}

async function ageCategories(museumId: Id | null, language: string | null) {
  const { table } = await selection()
  return queryRecords(
    AgeCategory,
    sql`SELECT a.agecategoryId, a.language, a.name FROM ${table('AgesMuseums')} AS m
      JOIN Ages AS a ON a.agecategoryId = m.ageCategoryId
      WHERE m.museumId = ${museumId} AND a.language = ${language}
      ORDER BY a.agecategoryId`,
  )
}
