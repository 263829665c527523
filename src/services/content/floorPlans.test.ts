/*
 * Runs the floor plan functions against an in-memory phone and a test server. Before each test the
 * app is started afresh in museum 7, with a single `Images` row for plan.png that is marked as not
 * saved. The tests then ask for plans directly or through the background download, and compare the
 * row's mark, the files on the phone and the requests that the server has received.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import type { Fault } from '../../../server/Faults'
import { S } from '../../localization/S'
import { RotatedImages } from '../../models/museums/RotatedImages'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { testClock } from '../../testing/testClock'
import { put, rowsOf } from '../../testing/testDatabase'
import { toasts } from '../ToastMsg'
import { downloadMapImages, getFile, getFiles } from './floorPlans'

let phone: Phone

const plan = RotatedImages.fromJson({ id: 1, name: 'Ground floor', path: 'plan.png', museumId: 7 })
/** The same floor of another building. */
const otherPlan = RotatedImages.fromJson({ id: 2, name: 'Ground floor', path: 'bell.jpg', museumId: 7 })

beforeEach(async () => {
  const { accounts } = server.state
  const token = accounts.openSession(accounts.find('guest')!)
  phone = await freshApp({ token, mobileAccess: 'Public', museum: '7' })
  await put('Images', { id: 1, museumId: 7, path: 'plan.png', hasBeenSaved: 'no' })
})

test('a floor plan that is missing or damaged is fetched, and stays', async () => {
  // Three bytes are a file but no picture, so `savedImage` finds no size and the plan is fetched
  // again.
  await phone.files.write('/media/plan.png', new Uint8Array(3))
  const image = { plan, url: 'memory:/media/plan.png', width: 200, height: 100 }
  const otherImage = { plan: otherPlan, url: 'memory:/media/bell.jpg', width: 200, height: 100 }
  expect(await getFiles([null, plan, plan, otherPlan])).toEqual([null, image, image, otherImage])
  expect(await rowsOf('Images', 'hasBeenSaved')).toEqual([{ hasBeenSaved: 'yes' }])
  phone.connect('none')
  expect(await getFile(plan)).toEqual(image)
  // One request for plan.png and one for bell.jpg: the repeated plan took the picture already in
  // the list, and the offline call read the file.
  expect(server.state.requests).toHaveLength(2)
})

test('the floor plans of a museum come by themselves', async () => {
  await downloadMapImages()
  // `downloadMapImages` returns before its background fetches end, so the mark has to be waited
  // for.
  await vi.waitFor(async () =>
    expect(await rowsOf('Images', 'hasBeenSaved')).toEqual([{ hasBeenSaved: 'yes' }]),
  )
  expect([...phone.files.contents.keys()]).toEqual(['/media/plan.png'])
})

test('a floor plan counts as there by its file, whatever its row says', async () => {
  await put('Images', { id: 2, museumId: 7, path: 'bell.jpg', hasBeenSaved: 'yes' })
  await phone.files.write('/media/plan.png', new Uint8Array(3))
  await downloadMapImages()
  await vi.waitFor(() => expect(phone.files.contents.has('/media/bell.jpg')).toBe(true))
  // The three bytes of plan.png are enough here, since this path asks only whether the file
  // exists, not whether it is a picture.
  expect(server.state.requests.map(({ path }) => path)).toEqual(['images/full/480p_bell.jpg'])
})

test.each<[string, Fault | 'offline']>([
  ['without a connection', 'offline'],
  ['that the server does not have', { path: '*', status: 404 }],
  ['for which the server takes too long', { path: '*', waitMs: 600_000 }],
])('a floor plan %s can not be shown, and the visitor learns it', async (_, fault) => {
  if (fault === 'offline') phone.connect('none')
  else server.state.faults.add(fault)
  const meetFault = vi.spyOn(server.state.faults, 'meet')
  testClock.start()
  // The expectation is attached before the clock moves, so the rejection already has a handler
  // when it comes.
  const outcome = expect(getFile(plan)).rejects.toThrow()
  if (fault !== 'offline' && fault.waitMs) {
    // A request that has not reached the server when the test ends would turn up in the next test.
    await vi.waitFor(() => expect(meetFault).toHaveBeenCalled(), { timeout: 4_000 })
    // Exactly the ten seconds of `patienceMs`, while the server would still wait for most of its
    // 600.
    vi.advanceTimersByTime(10_000)
  }
  await outcome
  expect(toasts.current?.text).toBe(S.maploading)
})
