import { expect, test } from 'vitest'
import { sampleContent } from './content/index.ts'
import { contentRows } from './contentRows.ts'

/** The app drops a second row with the same id, and a second file of a museum with the same name. */
test("no two rows of the sample content take each other's place in the app", () => {
  const rows = [...contentRows(sampleContent)]
  const keys = rows.flatMap(({ table, museumId, values }) => [
    `${table} ${values.id}`,
    ...(table === 'EPhotos' || table === 'EAudios' ? [`${table} of museum ${museumId}: ${values.path}`] : []),
  ])
  expect(keys.filter((key, index) => keys.indexOf(key) !== index)).toEqual([])
})
