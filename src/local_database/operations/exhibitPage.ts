import { ExhibitAudios } from '../../models/ExhibitAudios'
import type { ExhibitDescription } from '../../models/ExhibitDescription'
import { ExhibitPhotos } from '../../models/ExhibitPhotos'
import { RotatedImages } from '../../models/RotatedImages'
import { query, queryRecords, queryValue } from '../database'
import type { Id } from '../purges'
import { type ChooseTable, publicTable } from '../schema/Table'
import { currentScope } from '../scope'
import { sql } from '../sql'
import { describedExhibits } from './exhibitLists'

/** What the pages and maps show of one exhibit, and the museum's floor plans. */
export const exhibitPage = {
  async getEDescription(exhibitId: Id, language: string | null, ageCategory: Id | null) {
    const { table } = currentScope()
    return describedExhibits(
      table,
      sql`WHERE d.exhibitId = ${exhibitId} AND d.language = ${language}
        AND d.visitorAgeCategoriesId = ${ageCategory}`,
    )
  },

  /** An exhibit's description in the open language and age category; rejects when there is none. */
  async getExhibitDescription(exhibitId: Id): Promise<ExhibitDescription> {
    const { language, ageCategory } = currentScope()
    const [exhibit] = await exhibitPage.getEDescription(exhibitId, language, ageCategory)
    if (!exhibit) throw new RangeError('The exhibit has no text in this language and age category')
    return exhibit
  },

  /** Rejects when there is no such exhibit. */
  async getExhibitMap(exhibitId: Id): Promise<string | null> {
    const { table } = currentScope()
    const [row] = await query(sql`SELECT map FROM ${table('Exhibits')} WHERE id = ${exhibitId}`)
    if (!row) throw new RangeError('There is no such exhibit')
    return row.map as string | null
  },

  /** The museum that a public exhibit leads to. */
  async checkIfExistslinkedMuseumId(exhibitId: Id) {
    return (await queryValue(sql`SELECT linkedMuseumId FROM Exhibits WHERE id = ${exhibitId}`)) as
      | number
      | null
  },

  /** The file names of an exhibit's photos, in the order of display. The records have their `path` only. */
  async getPhotosPathByExhibitId(exhibitId: Id) {
    const { table } = currentScope()
    return photosOf(table, exhibitId)
  },

  async getPhotoByExhibitId(exhibitId: Id): Promise<string | null> {
    const [first] = await exhibitPage.getPhotosPathByExhibitId(exhibitId)
    return first?.path ?? null
  },

  /** The file names of a public exhibit's photos; null when it has none. */
  async getPhotoPathByExhibitIdForShare(exhibitId: Id) {
    const photos = await photosOf(publicTable, exhibitId)
    return photos.length > 0 ? photos : null
  },

  /** Takes the id of the exhibit's description, since each has its own recording. */
  async getAudiosPathByExhibitId(descriptionId: Id) {
    const { table } = currentScope()
    return queryRecords(
      ExhibitAudios,
      sql`SELECT path FROM ${table('EAudios')} WHERE exhibitDescriptionId = ${descriptionId}`,
    )
  },

  async getCaptionOfExhibit(photoPath: string | null) {
    const { table, language } = currentScope()
    return (await queryValue(
      sql`SELECT caption FROM ${table('EPCaptions')} WHERE language = ${language}
        AND exhibitPhotoId IN (SELECT id FROM ${table('Ephotos')} WHERE path = ${photoPath})`,
    )) as string | null
  },

  /** The name of an exhibit's room; without an id, that of the current exhibit. */
  async getRoomOfExhibit(exhibitId?: Id | null) {
    const { table, museum, language, exhibitId: current } = currentScope()
    return (await queryValue(
      sql`SELECT r.name FROM ${table('Rooms')} AS r JOIN ${table('RoomExhibits')} AS x ON x.roomId = r.id
        WHERE r.museumId = ${museum} AND r.language = ${language} AND x.exhibitId = ${exhibitId ?? current}`,
    )) as string | null
  },

  /** The museum's floor plans. */
  async getAllImagesByMuseumId(museumId: Id) {
    const { table } = currentScope()
    return queryRecords(RotatedImages, sql`SELECT * FROM ${table('Images')} WHERE museumId = ${museumId}`)
  },
}

const photosOf = (table: ChooseTable, exhibitId: Id) =>
  queryRecords(
    ExhibitPhotos,
    sql`SELECT path FROM ${table('Ephotos')} WHERE exhibitId = ${exhibitId} ORDER BY rowindex`,
  )
