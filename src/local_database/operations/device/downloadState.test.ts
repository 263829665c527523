/*
 * Follows a download from an empty database to marked files, for public and private tables.
 * `storeMedia` lays down media rows that are all unsaved, `amounts` reads pairs of saved and total
 * counts, and `missing` lists the paths still to fetch. Marking goes by path, so the counts rise
 * as files are marked, whichever rows name them.
 */
import { expect, test } from 'vitest'
import { freshApp } from '../../../testing/freshApp'
import { put, rowsOf } from '../../../testing/testDatabase'
import { SQLiteProvider } from '../../SQLiteProvider'

const { db } = SQLiteProvider

/** One exhibit with texts in two languages, and one of another museum. */
async function storeMedia(prefix: string) {
  const text = { museumId: 7, exhibitId: 1, visitorAgeCategoriesId: 2 }
  // The selection is en and age category 2, so only 11 counts for recordings. Photos need just
  // some text of museum 7, in any language.
  await put(
    `${prefix}EDescriptions`,
    { ...text, id: 11, language: 'en' },
    { ...text, id: 12, language: 'gr' },
    { ...text, id: 13, language: 'en', visitorAgeCategoriesId: 3 },
    { id: 21, museumId: 8, exhibitId: 2, language: 'en' },
  )
  const no = { museumId: 7, hasBeenSaved: 'no' }
  // Exhibit 3 has no description, so its photo isn't part of the download. `a.jpg` is also named
  // by museum 8.
  await put(
    `${prefix}Ephotos`,
    { ...no, exhibitId: 1, path: 'a.jpg' },
    { ...no, exhibitId: 1, path: 'b.jpg' },
    { ...no, exhibitId: 3, path: 'without text.jpg' },
    { ...no, exhibitId: 2, museumId: 8, path: 'a.jpg' },
  )
  await put(
    `${prefix}EAudios`,
    { ...no, exhibitId: 1, exhibitDescriptionId: 11, language: 'en', path: 'en.mp3' },
    { ...no, exhibitId: 1, exhibitDescriptionId: 12, language: 'gr', path: 'gr.mp3' },
    { ...no, exhibitId: 1, exhibitDescriptionId: 13, language: 'en', path: 'adults.mp3' },
  )
  // Two rows with one path are one file: they count as 1.
  await put(`${prefix}Images`, { ...no, path: 'plan.png' }, { ...no, path: 'plan.png' })
  await put(
    `${prefix}TDescriptions`,
    { id: 31, museumId: 7, language: 'en', agecategoryId: 2 },
    { id: 32, museumId: 7, language: 'gr', agecategoryId: 2 },
    { id: 33, museumId: 7, language: 'en', agecategoryId: 3 },
  )
  await put(
    `${prefix}TourAudios`,
    { tourDescriptionId: 31, path: 'tour.mp3', hasBeenSaved: 'no' },
    { tourDescriptionId: 31, path: 'tour.mp3', hasBeenSaved: 'no' },
    { tourDescriptionId: 32, path: 'gr tour.mp3', hasBeenSaved: 'no' },
    { tourDescriptionId: 33, path: 'adults tour.mp3', hasBeenSaved: 'no' },
  )
}

/**
 * The order is saved, then total, for photos, exhibit recordings, tour recordings and floor plans.
 */
const amounts = () =>
  Promise.all([
    db.getSavedExhibitPhotosAmountByMuseumExhibits(),
    db.getExhibitPhotosAmountByMuseumExhibits(),
    db.getSavedExhibitAudiosAmountByMuseumExhibits(),
    db.getExhibitAudiosAmountByMuseumExhibits(),
    db.getSavedTourAudiosAmountByMuseum(),
    db.getTourAudiosAmountByMuseum(),
    db.getSavedMuseumLayoutAmountByMuseum(),
    db.getMuseumLayoutAmountByMuseum(),
  ])
/**
 * Sorted because the queries promise no order.
 */
const paths = async (records: Promise<{ path: string | null }[]>) =>
  (await records).map(({ path }) => path).sort()
const missing = () =>
  Promise.all([
    paths(db.getNotSavedExhibitPhotosPathByMuseumExhibits()),
    paths(db.getNotSavedExhibitAudiosPathByMuseumExhibits()),
    paths(db.getNotSavedTourAudiosPathByMuseum()),
    paths(db.getAllNotSavedImagesByMuseumId(7)),
  ])

test.each([
  ['Public', ''],
  ['Private', 'Private'],
])('%s access: a download is complete once each of its files is marked', async (mobileAccess, prefix) => {
  await freshApp({ mobileAccess, museum: '7', language: 'en', agecategoryid: '2' })
  expect(await amounts()).toEqual([0, 0, 0, 0, 0, 0, 0, 0])
  await storeMedia(prefix)
  expect(await amounts()).toEqual([0, 2, 0, 1, 0, 1, 0, 1])
  // `plan.png` appears twice since floor plans are read as whole rows, while the other three
  // queries select distinct paths.
  expect(await missing()).toEqual([['a.jpg', 'b.jpg'], ['en.mp3'], ['tour.mp3'], ['plan.png', 'plan.png']])

  await db.updateExhibitPhotoFromDownload('yes', 'a.jpg')
  // A path that no row names changes nothing and doesn't fail.
  await db.updateExhibitPhotoFromDownload('yes', 'unknown.jpg')
  await db.updateExhibitAudioFromDownload('yes', 'en.mp3')
  // Marking takes one path or a list of them.
  await db.updateTourAudioFromDownload('yes', ['tour.mp3'])
  await db.updateMuseumLayoutFromDownload('yes', 'plan.png')
  // One of two photos is saved and the other kinds are complete, which leaves only `b.jpg` to
  // fetch.
  expect(await amounts()).toEqual([1, 2, 1, 1, 1, 1, 1, 1])
  expect(await missing()).toEqual([['b.jpg'], [], [], []])
  // Another museum shows the same photo.
  expect(await rowsOf(`${prefix}Ephotos`, 'museumId, path, hasBeenSaved')).toEqual([
    { museumId: 7, path: 'a.jpg', hasBeenSaved: 'yes' },
    { museumId: 7, path: 'b.jpg', hasBeenSaved: 'no' },
    { museumId: 7, path: 'without text.jpg', hasBeenSaved: 'no' },
    { museumId: 8, path: 'a.jpg', hasBeenSaved: 'yes' },
  ])
})
