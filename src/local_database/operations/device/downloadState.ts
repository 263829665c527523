import { ExhibitAudios } from '../../../models/exhibits/ExhibitAudios'
import { ExhibitPhotos } from '../../../models/exhibits/ExhibitPhotos'
import { MuseumPhotos } from '../../../models/museums/MuseumPhotos'
import { RotatedImages } from '../../../models/museums/RotatedImages'
import type { RecordType } from '../../../models/record'
import { TourAudio } from '../../../models/tours/TourAudio'
import type { SqlStatement } from '../../../platform/platform'
import { query, queryRecords, queryValue, write } from '../../database'
import type { TableName } from '../../schema/tables'
import { currentScope, type Scope } from '../../scope'
import { type Id, oneOf, sql } from '../../sql'

/** The files that the open museum needs, as the media rows (m) that name them. */
const files = {
  /** Photos of all exhibits with a text of the museum, in whatever language. */
  exhibitPhotos: ({ table, museum }: Scope) =>
    sql`FROM ${table('Ephotos')} AS m
      WHERE m.exhibitId IN (SELECT exhibitId FROM ${table('EDescriptions')} WHERE museumId = ${museum})`,
  exhibitAudios: ({ table, museum, language, ageCategory }: Scope) =>
    sql`FROM ${table('EDescriptions')} AS d JOIN ${table('EAudios')} AS m ON m.exhibitDescriptionId = d.id
      WHERE d.museumId = ${museum} AND d.language = ${language} AND d.visitorAgeCategoriesId = ${ageCategory}`,
  tourAudios: ({ table, museum, language, ageCategory }: Scope) =>
    sql`FROM ${table('TDescriptions')} AS d JOIN ${table('TourAudios')} AS m ON m.tourDescriptionId = d.id
      WHERE d.museumId = ${museum} AND d.language = ${language} AND d.agecategoryId = ${ageCategory}`,
  floorPlans: ({ table, museum }: Scope) => sql`FROM ${table('Images')} AS m WHERE m.museumId = ${museum}`,
}
type Files = (scope: Scope) => SqlStatement

const countAll =
  (of: Files) =>
  (scope = currentScope()) =>
    amountOf(of(scope))
const countSaved =
  (of: Files) =>
  (scope = currentScope()) =>
    amountOf(sql`${of(scope)} AND m.hasBeenSaved = 'yes'`)

const notSaved =
  <Made>(type: RecordType<Made>, of: Files) =>
  (scope = currentScope()) =>
    queryRecords(type, sql`SELECT DISTINCT path ${of(scope)} AND m.hasBeenSaved = 'no'`)

const markSaved =
  (name: TableName) =>
  async (mark: 'yes' | 'no', paths: string | readonly string[], { table } = currentScope()) => {
    await write(sql`UPDATE ${table(name)} SET hasBeenSaved = ${mark} WHERE path IN ${oneOf([paths].flat())}`)
  }

/** Which files content names, and which of them are on the device. Rows with the same path name one file. */
export const downloadState = {
  getExhibitPhotosAmountByMuseumExhibits: countAll(files.exhibitPhotos),
  getExhibitAudiosAmountByMuseumExhibits: countAll(files.exhibitAudios),
  getTourAudiosAmountByMuseum: countAll(files.tourAudios),
  getMuseumLayoutAmountByMuseum: countAll(files.floorPlans),

  getSavedExhibitPhotosAmountByMuseumExhibits: countSaved(files.exhibitPhotos),
  getSavedExhibitAudiosAmountByMuseumExhibits: countSaved(files.exhibitAudios),
  getSavedTourAudiosAmountByMuseum: countSaved(files.tourAudios),
  getSavedMuseumLayoutAmountByMuseum: countSaved(files.floorPlans),

  /** These three answer records in which only `path` is set. */
  getNotSavedExhibitPhotosPathByMuseumExhibits: notSaved(ExhibitPhotos, files.exhibitPhotos),
  getNotSavedExhibitAudiosPathByMuseumExhibits: notSaved(ExhibitAudios, files.exhibitAudios),
  getNotSavedTourAudiosPathByMuseum: notSaved(TourAudio, files.tourAudios),
  /** The floor plans that are not downloaded, with all their columns. */
  getAllNotSavedImagesByMuseumId: (museumId: Id | null, { table } = currentScope()) =>
    queryRecords(
      RotatedImages,
      sql`SELECT * FROM ${table('Images')} WHERE museumId = ${museumId} AND hasBeenSaved = 'no'`,
    ),

  /** A public museum's photos, with all their columns. */
  getMuseumPhotosPathByMuseum: (museumId: Id) =>
    queryRecords(MuseumPhotos, sql`SELECT * FROM Museumphotos WHERE museumId = ${museumId} ORDER BY id`),

  /** These mark files as being on the device, in every row that names one of them, once the files are written. */
  updateExhibitPhotoFromDownload: markSaved('Ephotos'),
  updateExhibitAudioFromDownload: markSaved('EAudios'),
  updateTourAudioFromDownload: markSaved('TourAudios'),
  updateMuseumLayoutFromDownload: markSaved('Images'),

  /** The files of all four kinds that the open museum's rows mark as saved. */
  async getSavedPathsByMuseum(scope: Scope) {
    const kinds = await Promise.all(
      Object.values(files).map(of =>
        query(sql`SELECT DISTINCT path ${of(scope)} AND m.hasBeenSaved = 'yes' AND path IS NOT NULL`),
      ),
    )
    return kinds.flat().map(({ path }) => String(path))
  },

  async markNotSaved(paths: readonly string[], scope: Scope) {
    for (const name of ['Ephotos', 'EAudios', 'TourAudios', 'Images'] as const) {
      await markSaved(name)('no', paths, scope)
    }
  },
}

const amountOf = async (rows: SqlStatement) =>
  Number(await queryValue(sql`SELECT count(DISTINCT path) ${rows}`))
