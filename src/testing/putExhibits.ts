import type { SqlRow } from '../platform/platform'
import { put } from './testDatabase'

/** Stores exhibits of museum 1 by their names, with an English text for adults. Their ids count from 1, in order. */
export async function putExhibits(exhibits: Record<string, SqlRow>) {
  for (const [index, [name, columns]] of Object.entries(exhibits).entries()) {
    const id = index + 1
    await put('Exhibits', { id, museumId: 1, rowindex: id, ...columns })
    await put('EDescriptions', {
      id,
      exhibitId: id,
      museumId: 1,
      name,
      language: 'en',
      visitorAgeCategoriesId: 3,
    })
  }
}
