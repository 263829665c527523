import { placeOf } from '../../../geometry/placeOf'
import type { Place } from '../../../geometry/position'
import { indoor } from '../../../indoor/positioning/Indoor'
import { SQLiteProvider } from '../../../local_database/SQLiteProvider'
import { S } from '../../../localization/S'
import { ToastMsg } from '../../../services/ToastMsg'
import { selection } from '../../../storage/selection'
import { pages } from '../../pages'
import type { ExhibitsWithUserPos } from './ExhibitShowOnMapState'
import { openMap, planImagesOf } from './openMap'

interface Options {
  /** Whether positioning is started anew when it has not found the visitor. */
  restartsPositioning?: boolean
  /** Whether the floor plan keeps coming back to the visitor, as it does for an exhibit that they stand at. */
  followUser?: boolean
}

/** Opens the map of one exhibit, or tells the visitor why it can't. Never rejects. */
export const exhibitLocation = (exhibitId: string, { restartsPositioning, followUser }: Options = {}) =>
  openMap(async () => {
    if (restartsPositioning) await indoor.restartIfLost()
    await selection.set({ exhibitId })
    const description = await SQLiteProvider.db.getExhibitDescription(exhibitId)
    const place = placeOf(description)
    if (!place) {
      ToastMsg.showMsg(S.noLocation)
      return
    }

    const floor = description.floorId
    const photo = await SQLiteProvider.db.getPhotoByExhibitId(exhibitId)
    const images = await planImagesOf([{ ...place, floor }])
    if (!images) return
    const exhibit = { id: exhibitId, name: description.name ?? '', photo, place }
    return pages['/showExhibitOnMap']({ exhibit, floor, mapImage: images[0], followUser })
  })

type MappedExhibit = ExhibitsWithUserPos['exhibit']

/** The same for an exhibit that comes from the server alone. The device has no floor plan for it. */
export const onlineExhibitLocation = (
  exhibit: Omit<MappedExhibit, 'place'>,
  place: MappedExhibit['place'] | null,
  userPos?: Place,
) =>
  openMap(async () => {
    if (place)
      return pages['/showExhibitOnMap']({
        exhibit: { ...exhibit, place },
        floor: 0,
        mapImage: null,
        userPos,
        fromOnlinePage: true,
      })
    ToastMsg.showMsg(S.noLocation)
  })
