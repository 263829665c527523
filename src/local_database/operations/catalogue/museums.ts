import { Museum } from '../../../models/museums/Museum'
import { MuseumDescription } from '../../../models/museums/MuseumDescription'
import { MuseumPhotos } from '../../../models/museums/MuseumPhotos'
import { exists, queryRecords } from '../../database'
import { type ChooseTable, privateTable, publicTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** The museums of the catalogue. */
export const museums = {
  /** All public museums, named in this language, else in English, else in any. One without a name is left out. */
  getAllMuseums: (language: string) => namedMuseums(publicTable, language),

  getAllMuseumsForPrivateUsage: (language: string) => namedMuseums(privateTable, language),

  /** Whether the catalogue of this session holds any museum. */
  async hasMuseums() {
    const { table } = currentScope()
    return exists(sql`SELECT 1 FROM ${table('Museums')}`)
  },

  /** A public museum's id and name, chosen as in the list; null when it has none. */
  async getMuseumById(museumId: Id, language: string) {
    const [museum] = await queryRecords(
      Museum,
      sql`SELECT m.id, d.name FROM Museums AS m JOIN MuseumDescriptions AS d ON d.museumId = m.id
        WHERE m.id = ${museumId} ORDER BY ${choice(language)}, d.id LIMIT 1`,
    )
    return museum ?? null
  },

  /** The open museum, as a list of one. */
  async getMuseumDetailsById() {
    const { table, museum } = currentScope()
    return queryRecords(Museum, sql`SELECT * FROM ${table('Museums')} WHERE id = ${museum}`)
  },

  /**
   * The museum's descriptions in the content language. Where it has none in that language, the descriptions that
   * carry the name under which it was entered.
   */
  async getMuseumDescriptionByLang(museumId: Id) {
    const { table, language, museumName } = currentScope()
    const descriptions = sql`SELECT DISTINCT description, language FROM ${table('MuseumDescriptions')} WHERE museumId = ${museumId}`
    const inLanguage = await queryRecords(MuseumDescription, sql`${descriptions} AND language = ${language}`)
    if (inLanguage.length > 0) return inLanguage
    return queryRecords(MuseumDescription, sql`${descriptions} AND name = ${museumName}`)
  },

  /** The file names of the open museum's photos. */
  async getMuseumPhotos() {
    const { table, museum } = currentScope()
    return photoPaths(table, museum)
  },

  /** The file name of the museum's first photo, as a list of one; an empty list when it has none. */
  async getOnePhotoByMuseumId(museumId: Id) {
    const { table } = currentScope()
    return (await photoPaths(table, museumId)).slice(0, 1)
  },

  /** The file names of a public museum's photos. */
  getMuseumPhotoForShare: (museumId: Id) => photoPaths(publicTable, museumId),

  getAuthorAboutMuseum: () => ofOpenMuseum('author', ''),
  getAvgRatingOfMuseum: () => ofOpenMuseum('rating', '0'),
  getCountOfRatingsOfMuseum: () => ofOpenMuseum('countOfRatings', '0'),
}

/** Museums (m) with one name each; `condition` may leave some out. */
export function namedMuseums(table: ChooseTable, language: string, condition = sql``) {
  return queryRecords(
    Museum,
    sql`SELECT m.*, d.name FROM ${table('Museums')} AS m JOIN (
        SELECT museumId, name, ${choice(language)} AS choice,
          row_number() OVER (PARTITION BY museumId ORDER BY ${choice(language)}, id) AS place
        FROM ${table('MuseumDescriptions')} AS d
      ) AS d ON d.museumId = m.id AND d.place = 1 ${condition} ORDER BY d.choice, m.id`,
  )
}

/** The rank of a description (d) for sorting: this language first, then English, then any other; nameless ones last. */
const choice = (language: string) => sql`CASE WHEN ifnull(trim(d.name), '') = '' THEN 4
  WHEN d.language = ${language} THEN 1 WHEN d.language = 'en' THEN 2 ELSE 3 END`

async function photoPaths(table: ChooseTable, museumId: Id | null): Promise<string[]> {
  const photos = await queryRecords(
    MuseumPhotos,
    sql`SELECT path FROM ${table('Museumphotos')} WHERE museumId = ${museumId} AND path IS NOT NULL ORDER BY id`,
  )
  return photos.map(({ path }) => path!)
}

async function ofOpenMuseum(field: 'author' | 'rating' | 'countOfRatings', absent: string): Promise<string> {
  const [museum] = await museums.getMuseumDetailsById()
  return museum && museum[field] !== 'null' ? museum[field] : absent
}
