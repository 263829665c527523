/**
 * Speaks the recordings of the sample content: `npx tsx server/content/recordings/record.ts` makes the missing
 * ones, `... record.ts octopus-jug golden-wreath` those of these names anew, after their texts have changed.
 * Needs espeak-ng, sox and lame.
 */
import { execFileSync } from 'node:child_process'
import { existsSync, mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { sampleContent } from '../index.ts'
import type { Language, Texts } from '../types.ts'

const VOICES: Record<Language, string> = {
  gr: 'el+f2',
  en: 'en-gb+f2',
  de: 'de+m3',
  fr: 'fr-fr+f2',
  it: 'it+m3',
  ru: 'ru+f2',
  he: 'he+f2',
}
const ABBREVIATIONS = [
  ['π.Χ.', 'προ Χριστού'],
  ['μ.Χ.', 'μετά Χριστόν'],
  ['v. Chr.', 'vor Christus'],
  ['a.C.', 'avanti Cristo'],
  ['до н. э.', 'до нашей эры'],
]
/** No silence at either end, an even loudness, a soft start. */
const EFFECTS = 'silence 1 0.05 0.5% reverse silence 1 0.05 0.5% reverse gain -n -3 fade 0.05'
/** Some ten seconds; as many whole sentences are taken as come closest to it. */
const CHARACTERS = 172

const again = process.argv.slice(2)
const folder = mkdtempSync(join(tmpdir(), 'recordings-'))
for (const { name, language, title, text } of recordings()) {
  const file = join(import.meta.dirname, `${name}.${language}.mp3`)
  if (existsSync(file) && !again.includes(name)) continue
  const spoken = join(folder, 'spoken.wav')
  const trimmed = join(folder, 'trimmed.wav')
  execFileSync('espeak-ng', [
    '-v',
    VOICES[language],
    '-s',
    '168',
    '-w',
    spoken,
    beginning(title, text, language),
  ])
  execFileSync('sox', [spoken, trimmed, ...EFFECTS.split(' ')])
  execFileSync('lame', ['--quiet', '-m', 'm', '-b', '24', trimmed, file])
  console.log(file)
}
rmSync(folder, { recursive: true })

/** Everything that names a recording, in each of its languages. */
function recordings() {
  const places = [...sampleContent.museums, ...sampleContent.cityTours]
  return places.flatMap(place => {
    const exhibits = (place.content?.exhibits ?? []).map(({ audio, name, description }) => ({
      audio,
      name,
      description: description[3] ?? description[2] ?? description[1] ?? {},
    }))
    const walks = 'subTours' in place ? [place, ...place.subTours] : (place.content?.tours ?? [])
    return [...exhibits, ...walks].flatMap(({ audio, name, description }) =>
      audio === undefined
        ? []
        : place.languages.map(language => ({
            name: audio,
            language,
            title: textIn(name, language),
            text: textIn(description, language),
          })),
    )
  })
}

function textIn(texts: Texts, language: Language) {
  const text = texts[language]
  if (!text) throw new Error(`no text in "${language}" beside ${JSON.stringify(texts)}`)
  return text
}

function beginning(title: string, html: string, language: Language) {
  let plain = html.replace(/<\/(p|h\d|li)>/g, ' ').replace(/<[^>]*>/g, '')
  for (const [short, long] of ABBREVIATIONS) plain = plain.replaceAll(short, long)
  const sentences = new Intl.Segmenter(language === 'gr' ? 'el' : language, { granularity: 'sentence' })
  let spoken = `${title}.`
  for (const { segment } of sentences.segment(plain)) {
    const longer = `${spoken} ${segment.trim()}`
    if (longer.length - CHARACTERS > CHARACTERS - spoken.length) break
    spoken = longer
  }
  return spoken
}
