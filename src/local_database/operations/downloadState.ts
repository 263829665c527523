import { ExhibitAudios } from '../../models/ExhibitAudios'
import { ExhibitPhotos } from '../../models/ExhibitPhotos'
import { MuseumPhotos } from '../../models/MuseumPhotos'
import { RotatedImages } from '../../models/RotatedImages'
import type { RecordType } from '../../models/record'
import { TourAudio } from '../../models/TourAudio'
import type { SqlStatement } from '../../platform/platform'
import { queryRecords, queryValue, write } from '../database'
import { named } from '../named'
import type { Id } from '../purges'
import type { TableName } from '../schema/tables'
import { type Selection, selection } from '../scope'
import { sql } from '../sql'

/** The files that the open museum needs, as the media rows (m) that name them. */
const files = {
  /** Photos of all exhibits with a text of the museum, in whatever language. */
  ExhibitPhotosAmountByMuseumExhibits: ({ table, museum }: Selection) =>
    sql`FROM ${table('Ephotos')} AS m
      WHERE m.exhibitId IN (SELECT exhibitId FROM ${table('EDescriptions')} WHERE museumId = ${museum})`,
  ExhibitAudiosAmountByMuseumExhibits: ({ table, museum, language, ageCategory }: Selection) =>
    sql`FROM ${table('EDescriptions')} AS d JOIN ${table('EAudios')} AS m ON m.exhibitDescriptionId = d.id
      WHERE d.museumId = ${museum} AND d.language = ${language} AND d.visitorAgeCategoriesId = ${ageCategory}`,
  TourAudiosAmountByMuseum: ({ table, museum, language, ageCategory }: Selection) =>
    sql`FROM ${table('TDescriptions')} AS d JOIN ${table('TourAudios')} AS m ON m.tourDescriptionId = d.id
      WHERE d.museumId = ${museum} AND d.language = ${language} AND d.agecategoryId = ${ageCategory}`,
  MuseumLayoutAmountByMuseum: ({ table, museum }: Selection) =>
    sql`FROM ${table('Images')} AS m WHERE m.museumId = ${museum}`,
}
type OfSelection = (selection: Selection) => SqlStatement

/** Which files content names, and which of them are on the device. Rows with the same path name one file. */
export const downloadState = {
  ...named('get', files, of => async () => amountOf(of(await selection()))),
  ...named(
    'getSaved',
    files,
    of => async () => amountOf(sql`${of(await selection())} AND m.hasBeenSaved = 'yes'`),
  ),

  /** The records of these three have their `path` only. */
  getNotSavedExhibitPhotosPathByMuseumExhibits: () =>
    notSaved(ExhibitPhotos, files.ExhibitPhotosAmountByMuseumExhibits),
  getNotSavedExhibitAudiosPathByMuseumExhibits: () =>
    notSaved(ExhibitAudios, files.ExhibitAudiosAmountByMuseumExhibits),
  getNotSavedTourAudiosPathByMuseum: () => notSaved(TourAudio, files.TourAudiosAmountByMuseum),
  /** The whole rows. */
  async getAllNotSavedImagesByMuseumId(museumId: Id) {
    const { table } = await selection()
    return queryRecords(
      RotatedImages,
      sql`SELECT * FROM ${table('Images')} WHERE museumId = ${museumId} AND hasBeenSaved = 'no'`,
    )
  },

  /** The whole rows of a public museum's photos. */
  getMuseumPhotosPathByMuseum: (museumId: Id) =>
    queryRecords(MuseumPhotos, sql`SELECT * FROM Museumphotos WHERE museumId = ${museumId} ORDER BY id`),

  /** Marks files as being on the device, in every row that names one of them; to be called once they are written. */
  ...named(
    'update',
    {
      ExhibitPhotoFromDownload: 'Ephotos',
      ExhibitAudioFromDownload: 'EAudios',
      TourAudioFromDownload: 'TourAudios',
      MuseumLayoutFromDownload: 'Images',
    } as const satisfies Record<string, TableName>,
    name => async (mark: 'yes', paths: string | readonly string[]) => {
      const { table } = await selection()
      const names = JSON.stringify([paths].flat())
      await write(
        sql`UPDATE ${table(name)} SET hasBeenSaved = ${mark}
          WHERE path IN (SELECT value FROM json_each(${names}))`,
      )
    },
  ),
}

const amountOf = async (rows: SqlStatement) =>
  Number(await queryValue(sql`SELECT count(DISTINCT path) ${rows}`))

const notSaved = async <Made>(type: RecordType<Made>, of: OfSelection) =>
  queryRecords(type, sql`SELECT DISTINCT path ${of(await selection())} AND m.hasBeenSaved = 'no'`)
