import { ExhibitAudios } from '../../models/ExhibitAudios'
import { ExhibitPhotos } from '../../models/ExhibitPhotos'
import { MuseumPhotos } from '../../models/MuseumPhotos'
import { RotatedImages } from '../../models/RotatedImages'
import type { SqlStatement } from '../../platform/platform'
import { queryRecords, queryValue } from '../database'
import { markSaved } from '../downloadMarks'
import { named } from '../named'
import type { Id } from '../purges'
import type { ChooseTable } from '../schema/Table'
import { type Selection, selection } from '../selection'
import { sql } from '../sql'

/** The files that the open museum needs, as the media rows (m) that name them. */
const files = {
  ExhibitPhotosAmountByMuseumExhibits: ({ table, museum }: Selection) => photosOfMuseum(table, museum),
  ExhibitAudiosAmountByMuseumExhibits: ({ table, museum, language, ageCategory }: Selection) =>
    sql`${audiosOfMuseum(table, museum)}
      AND d.language = ${language} AND d.visitorAgeCategoriesId = ${ageCategory}`,
  MuseumLayoutAmountByMuseum: ({ table, museum }: Selection) =>
    sql`FROM ${table('Images')} AS m WHERE m.museumId = ${museum}`,
}

/**
 * Which files content names, and which of them are on the device. Rows with the same path name one file.
 * Records of the exhibits' files have their `path` only.
 */
export const downloadState = {
  ...named('get', files, of => async () => amountOf(of(await selection()))),
  ...named(
    'getSaved',
    files,
    of => async () => amountOf(sql`${of(await selection())} AND m.hasBeenSaved = 'yes'`),
  ),

  async getNotSavedExhibitPhotosPathByMuseumExhibits() {
    const photos = files.ExhibitPhotosAmountByMuseumExhibits(await selection())
    return queryRecords(ExhibitPhotos, sql`SELECT DISTINCT path ${photos} AND m.hasBeenSaved = 'no'`)
  },
  async getNotSavedExhibitAudiosPathByMuseumExhibits() {
    const audios = files.ExhibitAudiosAmountByMuseumExhibits(await selection())
    return queryRecords(ExhibitAudios, sql`SELECT DISTINCT path ${audios} AND m.hasBeenSaved = 'no'`)
  },
  /** The whole rows. */
  async getAllNotSavedImagesByMuseumId(museumId: Id) {
    const { table } = await selection()
    return queryRecords(
      RotatedImages,
      sql`SELECT * FROM ${table('Images')} WHERE museumId = ${museumId} AND hasBeenSaved = 'no'`,
    )
  },

  /** In all languages and for all age categories. */
  async getExhibitPhotosPathByMuseumExhibits2(museumId: Id) {
    const { table } = await selection()
    return queryRecords(ExhibitPhotos, sql`SELECT DISTINCT path ${photosOfMuseum(table, museumId)}`)
  },
  /** In all languages and for all age categories. */
  async getExhibitAudiosPathByMuseumExhibits2(museumId: Id) {
    const { table } = await selection()
    return queryRecords(ExhibitAudios, sql`SELECT DISTINCT path ${audiosOfMuseum(table, museumId)}`)
  },
  /** The whole rows of a public museum's photos. */
  getMuseumPhotosPathByMuseum: (museumId: Id) =>
    queryRecords(MuseumPhotos, sql`SELECT * FROM Museumphotos WHERE museumId = ${museumId} ORDER BY id`),

  /** To be called once the file is written. */
  ...named(
    'update',
    {
      ExhibitPhotoFromDownload: 'Ephotos',
      ExhibitAudioFromDownload: 'EAudios',
      MuseumLayoutFromDownload: 'Images',
    },
    markSaved,
  ),
}

/** Photos of all exhibits with a text of the museum, in whatever language. */
const photosOfMuseum = (table: ChooseTable, museum: Id | null) =>
  sql`FROM ${table('Ephotos')} AS m
    WHERE m.exhibitId IN (SELECT exhibitId FROM ${table('EDescriptions')} WHERE museumId = ${museum})`

/** Audio files of the museum's texts (d). */
const audiosOfMuseum = (table: ChooseTable, museum: Id | null) =>
  sql`FROM ${table('EDescriptions')} AS d JOIN ${table('EAudios')} AS m ON m.exhibitDescriptionId = d.id
    WHERE d.museumId = ${museum}`

const amountOf = async (files: SqlStatement) =>
  Number(await queryValue(sql`SELECT count(DISTINCT m.path) ${files}`))
