import type { SqlRow } from '../../../platform/platform'
import { query } from '../../database'
import { currentScope } from '../../scope'
import { sql } from '../../sql'

/** What a list of museums shows beside the museums' own data, by museum id. */
export interface MuseumMarks {
  /** The file name of each museum's first photo. */
  photos: ReadonlyMap<string, string>
  /** The museums with content in the language that was asked for. */
  inLanguage: ReadonlySet<string>
  favourites: ReadonlySet<string>
}

export const museumMarks = {
  /** Reads the marks of all museums at once, so that a long list costs no more statements than a short one. */
  async getMuseumMarks(language: string): Promise<MuseumMarks> {
    const { table } = currentScope()
    const [photos, inLanguage, favourites] = await Promise.all([
      query(
        sql`SELECT museumId, path, min(id) FROM ${table('Museumphotos')}
          WHERE path IS NOT NULL GROUP BY museumId`,
      ),
      query(
        sql`SELECT museumId FROM ${table('LanguagesMuseums')}
          JOIN Languages ON Languages.id = languageId WHERE Languages.name = ${language}`,
      ),
      query(sql`SELECT museumId FROM FavoritesMuseums`),
    ])
    return {
      photos: new Map(photos.map(({ museumId, path }) => [String(museumId), String(path)])),
      inLanguage: museumIds(inLanguage),
      favourites: museumIds(favourites),
    }
  },
}

const museumIds = (rows: readonly SqlRow[]) => new Set(rows.map(({ museumId }) => String(museumId)))
