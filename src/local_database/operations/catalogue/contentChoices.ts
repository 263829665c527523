import { AgeCategory } from '../../../models/museums/AgeCategory'
import { Language1 } from '../../../models/museums/Language1'
import { queryRecords } from '../../database'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** The languages and age categories that museums have content for. Nothing offered is an empty list. */
export const contentChoices = {
  /** The languages of the open museum. */
  async getAllLanguagesForMuseum() {
    const { table, museum } = currentScope()
    return queryRecords(
      Language1,
      sql`SELECT l.id, l.name FROM ${table('LanguagesMuseums')} AS m JOIN Languages AS l ON l.id = m.languageId
        WHERE m.museumId = ${museum} ORDER BY l.id`,
    )
  },

  /** The museum's age categories, named in this language. */
  async takeAllStorageAgeExistsMuseum(museumId: Id, language: string) {
    const { table } = currentScope()
    return queryRecords(
      AgeCategory,
      sql`SELECT a.agecategoryId, a.language, a.name FROM ${table('AgesMuseums')} AS m
        JOIN Ages AS a ON a.agecategoryId = m.ageCategoryId
        WHERE m.museumId = ${museumId} AND a.language = ${language} ORDER BY a.agecategoryId`,
    )
  },
}
