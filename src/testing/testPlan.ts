import { RotatedImages } from '../models/museums/RotatedImages'

/** An upright ground-floor plan at the equator, 0.002 degrees wide and 0.001 high, with its bottom left at 0, 10. */
export const testPlan = (fields: Record<string, unknown> = {}) =>
  RotatedImages.fromJson({
    id: 1,
    floor: 0,
    TLlat: 0.001,
    TLlon: 10,
    TRlat: 0.001,
    TRlon: 10.002,
    BLlat: 0,
    BLlon: 10,
    BRlat: 0,
    BRlon: 10.002,
    ...fields,
  })

/** Enough of a picture for the phone in memory. */
export const planPicture = Uint8Array.of(0x89, 0x50, 0x4e)

/** The same ground, drawn with east at the top. */
export const eastAtTheTop = {
  TLlat: 0.001,
  TLlon: 10.002,
  TRlat: 0,
  TRlon: 10.002,
  BLlat: 0.001,
  BLlon: 10,
  BRlat: 0,
  BRlon: 10,
}
