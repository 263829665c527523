import { ExhibitAudios } from '../../../models/exhibits/ExhibitAudios'
import { ExhibitDescription } from '../../../models/exhibits/ExhibitDescription'
import { ExhibitPhotos } from '../../../models/exhibits/ExhibitPhotos'
import { RotatedImages } from '../../../models/museums/RotatedImages'
import { queryRecords, queryValue } from '../../database'
import { type ChooseTable, publicTable } from '../../schema/Table'
import { currentScope } from '../../scope'
import { type Id, sql } from '../../sql'

/** What the pages and maps show of one exhibit, and the museum's floor plans. */
export const exhibitPage = {
  /** An exhibit's description in the open language and age category; rejects when there is none. */
  async getExhibitDescription(exhibitId: Id): Promise<ExhibitDescription> {
    const { table, language, ageCategory } = currentScope()
    const [exhibit] = await queryRecords(
      ExhibitDescription,
      sql`SELECT e.map, e.accuracy, e.code, e.latitude, e.longitude, e.floorId, e.museumId,
          d.id, d.exhibitId, d.name, d.description
        FROM ${table('EDescriptions')} AS d JOIN ${table('Exhibits')} AS e ON e.id = d.exhibitId
        WHERE d.exhibitId = ${exhibitId} AND d.language = ${language}
          AND d.visitorAgeCategoriesId = ${ageCategory}`,
    )
    if (!exhibit) throw new RangeError('The exhibit has no text in this language and age category')
    return exhibit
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

  /** The name of an exhibit's room. */
  async getRoomOfExhibit(exhibitId: Id) {
    const { table, museum, language } = currentScope()
    return (await queryValue(
      sql`SELECT r.name FROM ${table('Rooms')} AS r JOIN ${table('RoomExhibits')} AS x ON x.roomId = r.id
        WHERE r.museumId = ${museum} AND r.language = ${language} AND x.exhibitId = ${exhibitId}`,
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
