/*
 * Answers the lists that describe the catalogue: languages, age categories, and museums with their
 * texts, languages, ages and first photos. The same handlers serve public and private routes:
 * `asksForPrivate` looks whether the path has a `clientId`, and rows stay only when their
 * `isPrivate` equals that. A museum list thus holds public rows or private ones, not both.
 */
import type { Age, Language } from '../content/types.ts'
import { languageId, languages, type Table } from '../contentRows.ts'
import type { Request } from './context.ts'

/**
 * The position in a tuple fixes the id: `ages` counts from 1, so 'General (Adults)' at index 2
 * becomes category 3. Another order would change the ids that are sent.
 */
const ageNames: Record<Language, [string, string, string]> = {
  gr: ['Δημοτικό', 'Γυμνάσιο και Λύκειο', 'Γενικό (Ενήλικες)'],
  en: ['Primary school', 'High school', 'General (Adults)'],
  de: ['Grundschule', 'Weiterführende Schule', 'Allgemein (Erwachsene)'],
  fr: ['École primaire', 'Collège et lycée', 'Général (Adultes)'],
  it: ['Scuola primaria', 'Scuola secondaria', 'Generale (Adulti)'],
  ru: ['Начальная школа', 'Средняя школа', 'Общее (взрослые)'],
  he: ['בית ספר יסודי', 'בית ספר תיכון', 'כללי (מבוגרים)'],
}

export const allLanguages = (c: Request) => c.json(languages.map(name => ({ id: languageId(name), name })))

export const ages = (c: Request) =>
  c.json(
    languages.flatMap(language =>
      ageNames[language].map((name, index) => ({ agecategoryId: (index + 1) as Age, language, name })),
    ),
  )

export function museums(c: Request) {
  const { content, museumRatings } = c.var.state
  return c.json(
    content
      .all('Museums')
      .filter(row => row.isPrivate === asksForPrivate(c))
      // Deleted public museums stay in the list, so that the app can remove them from the favourites.
      .filter(row => !(row.deletedAt && row.isPrivate))
      .map(({ values, deletedAt }) => ({
        ...values,
        ...museumRatings.summary(values),
        ...(deletedAt && { deletedAt }),
      })),
  )
}

export const museumTexts = (c: Request) => c.json(listed(c, 'MuseumDescriptions'))
export const museumLanguages = (c: Request) => c.json(listed(c, 'MuseumLanguages'))
export const museumAges = (c: Request) => c.json(listed(c, 'MuseumAges'))

/**
 * A photo stays only if it is the first in the list with its `museumId`: of photos for museums 1,
 * 1 and 2, those at index 0 and 2 remain. Deleted photos are gone by then, so the next one moves
 * up.
 */
export function firstMuseumPhotos(c: Request) {
  const photos = listed(c, 'MuseumPhotos')
  return c.json(
    photos.filter(
      (photo, index) => photos.findIndex(({ museumId }) => museumId === photo.museumId) === index,
    ),
  )
}

function listed(c: Request, table: Table) {
  return c.var.state.content
    .all(table)
    .filter(row => !row.deletedAt && row.isPrivate === asksForPrivate(c))
    .map(row => row.values)
}

/** The private catalogue is asked for by the client id that it belongs to. */
const asksForPrivate = (c: Request) => c.req.param('clientId') !== undefined
