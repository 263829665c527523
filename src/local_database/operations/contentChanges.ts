import type { JsonObject } from '../../models/readings'
import { type ChangedTable, createRow, deleteRow, updateRow } from '../changes'
import { named } from '../named'

/** What the server's change records tell of, and where it is stored. */
const content = {
  Exhibit: 'Exhibits',
  ExhibitDescription: 'EDescriptions',
  ExhibitPhoto: 'Ephotos',
  ExhibitAudio: 'EAudios',
  EPCaption: 'EPCaptions',
  MuseumPhoto: 'Museumphotos',
  MuseumLayout: 'Images',
  TourExhibit: 'TourExhibits',
  TourDescription: 'TDescriptions',
  TourAudio: 'TourAudios',
} as const satisfies Record<string, ChangedTable>
const contentWithArticle = {
  Room: 'Rooms',
  RoomExhibit: 'RoomExhibits',
  Tour: 'Tours',
} as const satisfies Record<string, ChangedTable>
const allContent = { ...content, ...contentWithArticle }

const create = (table: ChangedTable) => (record: JsonObject) => createRow(table, record)

/** One change record at a time; `applyChanges` takes a whole list, as one unit. */
export const contentChanges = {
  ...named('create', content, create),
  ...named('createA', contentWithArticle, create),
  ...named('update', allContent, table => (record: JsonObject, id: number) => updateRow(table, record, id)),
  ...named('delete', allContent, table => (id: number) => deleteRow(table, id)),
}
