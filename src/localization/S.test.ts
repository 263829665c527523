/*
 * Checks how `S` switches languages and falls back, then compares the outer blanks and line breaks
 * of the translations with the English texts. `S` is one object with module-wide state, so Greek
 * is loaded before each test. Failing or partial tables are simulated by mocking a locale's module
 * just before `S.load` imports it.
 */
import { autorun } from 'mobx'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { de_DE } from './de_DE'
import { el_GR, type MessageKey, type Messages } from './el_GR'
import { en_EN } from './en_EN'
import { fr_FR } from './fr_FR'
import { it_IT } from './it_IT'
import { ru_RU } from './ru_RU'
import { localeOf, S } from './S'

beforeEach(() => S.load('el_GR'))

describe('S', () => {
  // 'gr' has no table and shows the Greek defaults; 'es' is unknown to `localeOf`, which answers
  // 'en_EN'.
  it.each([
    ['gr', 'Ακύρωση', ';'],
    ['en', 'Cancel', '?'],
    ['de', 'Stornierung', '?'],
    ['fr', 'Annuler', '?'],
    ['it', 'Annulla', '?'],
    ['ru', 'Отмена', '?'],
    ['es', 'Cancel', '?'],
  ])('speaks the language "%s"', async (code, cancel, questionMark) => {
    await S.load(localeOf(code))
    expect([S.cancel, S.questionMark]).toEqual([cancel, questionMark])
  })

  it('draws again what read a text, once the new table is there', async () => {
    const drawn: string[] = []
    const stop = autorun(() => drawn.push(`${S.yes}/${S.no}`))
    const loading = S.load('en_EN')
    // Still Greek: even a quick load assigns its messages only after an await.
    expect(S.yes).toBe('Ναι')
    await loading
    stop()
    // Two entries, not three: locale and messages change in one action, so a view reading two
    // texts is drawn once more.
    expect(drawn).toEqual(['Ναι/Όχι', 'Yes/No'])
  })

  it('keeps the language that was asked for last, whichever table comes first', async () => {
    await S.load('en_EN')
    // Greek has no table to import, so German may well arrive later. Its load is no longer the
    // latest by then, and its messages are dropped.
    await Promise.all([S.load('de_DE'), S.load('el_GR')])
    expect([S.locale, S.yes]).toEqual(['el_GR', 'Ναι'])
  })

  it('is Greek where a locale has no table, or its table no such message', async () => {
    await S.load('en_EN')
    // 'en_US' is not a key of the tables. That counts as an empty table, not as a failure, so the
    // locale changes and each text is Greek.
    await S.load('en_US')
    expect(S.yes).toBe('Ναι')

    // `doMock` is not hoisted, so the static import above keeps the full Italian table for the
    // comparisons below.
    vi.doMock('./it_IT', () => ({ it_IT: { yes: 'Sì' } }))
    await S.load('it_IT')
    vi.doUnmock('./it_IT')
    expect([S.yes, S.no]).toEqual(['Sì', 'Όχι'])
  })

  it('goes on in the language it has when a table cannot be loaded', async () => {
    await S.load('en_EN')
    const report = vi.spyOn(console, 'error').mockReturnValue()
    vi.doMock('./ru_RU', () => Promise.reject(new Error('offline')))
    // Must resolve although the import rejects; the locale stays as well, since it is only
    // assigned together with a loaded table.
    await S.load('ru_RU')
    vi.doUnmock('./ru_RU')
    expect([S.locale, S.yes]).toEqual(['en_EN', 'Yes'])
    expect(report).toHaveBeenCalledOnce()
  })
})

// Screens put values before and behind these texts: a trimmed one glues words together.
describe('the blanks at the ends of the texts, and their line breaks', () => {
  // 'Login ' gives "0 before, 1 behind, 1 lines".
  const shape = (text: string) => {
    const before = text.length - text.trimStart().length
    const behind = text.length - text.trimEnd().length
    return `${before} before, ${behind} behind, ${text.split('\n').length} lines`
  }

  // Each entry holds the translation's own shape, not its distance from the English one. The lists
  // are exact: an unlisted deviation fails, and so does a listed text that comes to match English.
  it.each<[string, Messages, Partial<Messages>]>([
    [
      'Greek',
      el_GR,
      {
        haveVisitedExhibit: '0 before, 1 behind, 1 lines',
        noFirstDownlodByAge: '0 before, 2 behind, 1 lines',
        reloadMuseums: '0 before, 0 behind, 1 lines',
        scanQR: '0 before, 0 behind, 4 lines',
      },
    ],
    [
      'German',
      de_DE,
      {
        awayFromYou: '1 before, 0 behind, 1 lines',
        exhibitsNear: '1 before, 0 behind, 1 lines',
        nfcNotSupported: '0 before, 0 behind, 1 lines',
        noFirstDownlodByAge: '0 before, 0 behind, 1 lines',
        noSupportCityTourForThisAge: '0 before, 2 behind, 1 lines',
        oldPassNotTheSame: '0 before, 0 behind, 1 lines',
        questionDeleteData: '0 before, 0 behind, 1 lines',
        veltainfo: '1 before, 0 behind, 1 lines',
      },
    ],
    [
      'French',
      fr_FR,
      { reloadMuseums: '0 before, 0 behind, 1 lines', termsOf: '0 before, 0 behind, 1 lines' },
    ],
    [
      'Italian',
      it_IT,
      {
        awayFromYou: '1 before, 0 behind, 1 lines',
        exhibitsNear: '0 before, 1 behind, 1 lines',
        questionDeleteData: '0 before, 0 behind, 1 lines',
      },
    ],
    ['Russian', ru_RU, {}],
  ])('are in %s those of the English texts, but for these', (_, table, different) => {
    const keys = Object.keys(en_EN) as MessageKey[]
    const found = keys.filter(key => shape(table[key]) !== shape(en_EN[key]))
    expect(Object.fromEntries(found.map(key => [key, shape(table[key])]))).toEqual(different)
  })

  // The comparison above would still pass if a blank vanished from every language alike, so a few
  // English texts are pinned here.
  it('are there in English', () => {
    expect(en_EN.goToLogin).toBe('Login ')
    expect(en_EN.exitfreeTour).toBe('Are you sure that you want to stop ')
    expect(en_EN.agecategoryChange).toBe('Age category has been changed to ')
    expect(en_EN.scanQR.split('\n')).toHaveLength(3)
  })
})
