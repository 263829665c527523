import type { JsonObject } from '../../models/readings'
import { createRow, deleteRow, updateRow } from '../changes'

/** Change records of the content server for exhibits. */
export const exhibitChanges = {
  createExhibit: (record: JsonObject) => createRow('Exhibits', record),
  updateExhibit: (record: JsonObject, id: number) => updateRow('Exhibits', record, id),
  deleteExhibit: (id: number) => deleteRow('Exhibits', id),
}
