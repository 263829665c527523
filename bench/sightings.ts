import { mock } from 'node:test'
import { setImmediate } from 'node:timers/promises'
import { exhibitGate } from '../src/indoor/positioning/exhibitGate'
import { visit } from '../src/indoor/visit'
import { selection } from '../src/storage/selection'
import { freshApp } from '../src/testing/freshApp'
import { put } from '../src/testing/testDatabase'
import { ratio, timeOf } from './ratio'

const uuid = '5f3b7c1e-8a42-4d19-b6e0-2c94d7a1f835'
const passedBeacons = 12

/** A minute of sightings in a museum with 500 beacons, against the same sightings in one with 12. */
export async function sightings() {
  const phone = await freshApp({ mobileAccess: 'Public' })
  await storeMuseum(1, passedBeacons)
  await storeMuseum(2, 500)
  let announcements = 0
  exhibitGate.listen(async () => announcements++)

  async function timeOfMinute(museum: number) {
    await selection.set({ museum: String(museum) })
    await visit.startPositioning()
    announcements = 0
    const time = await timeOf(async () => {
      for (const second of minute) {
        for (const sighting of second) phone.hear(sighting)
        await setImmediate()
        mock.timers.tick(1000)
      }
    })
    visit.stopPositioning()
    if (announcements < passedBeacons / 2) throw new Error('The walk lacks announcements')
    return time
  }

  mock.timers.enable({ apis: ['Date', 'setTimeout', 'setInterval'] })
  try {
    return await ratio(101, async () => ({ time: await timeOfMinute(2), bare: await timeOfMinute(1) }))
  } finally {
    mock.timers.reset()
  }
}

/** The visitor passes a beacon every five seconds, and hears it and its two neighbours ten times a second each. */
const minute = Array.from({ length: 60 }, (_, second) => {
  const nearest = Math.floor(second / 5) + 1
  const heard = [nearest - 1, nearest, nearest + 1].filter(minor => minor >= 1 && minor <= passedBeacons)
  const once = heard.map(minor => ({ uuid, major: 1, minor, rssi: -70 }))
  return Array.from({ length: 10 }, () => once).flat()
})

/**
 * Beacons in a row, 5.5 m apart, of which the visitor passes those that are stored last, where a search through
 * the list would find them latest. At each of these stands an exhibit, and every other one is tied to its beacon.
 */
async function storeMuseum(museumId: number, beaconCount: number) {
  const spots = Array.from({ length: beaconCount }, (_, index) => {
    const minor = beaconCount - index
    const id = museumId * 1000 + index
    return { minor, row: { id, museumId, latitude: 40 + minor / 20_000, longitude: 22, accuracy: 4 } }
  })
  const radio = { UUID: uuid.toUpperCase(), major: 1, txPower: -59, limitRssi: -88 }
  await put('Beacons', ...spots.map(({ minor, row }) => ({ ...row, ...radio, minor, floor: 0 })))
  await put(
    'Exhibits',
    ...spots
      .slice(-passedBeacons)
      .map(({ minor, row }) => ({ ...row, floorId: 0, beaconId: minor % 2 === 0 ? row.id : null })),
  )
}
