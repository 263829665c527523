/*
 * Checks leaving a museum from three pages deep, against a fresh app with a test database. A
 * helper opens the museum, an exhibit and a dialog above it; then endVisit runs, and the tests
 * look at the open pages, the stored selection and the rows left behind. One test covers both
 * kinds of access, the other a step that rejects halfway.
 */
import { expect, test, vi } from 'vitest'
import { MorvikRabbit } from '../../../indoor/link/MorvikRabbit'
import { visit } from '../../../indoor/visit'
import { stack } from '../../../navigation/stack'
import { freshApp } from '../../../testing/freshApp'
import { openPages } from '../../../testing/openPages'
import { put, rowsOf } from '../../../testing/testDatabase'
import { endVisit } from './endVisit'

/** A visitor deep in a museum. */
async function enter(access: 'Public' | 'Private') {
  const phone = await freshApp({
    token: 'a',
    mobileAccess: access,
    museum: '1',
    museumName: 'Museum',
    tour: '2',
    exhibitId: '3',
  })
  await put('Exhibits', { id: 3 })
  // Present in both kinds of access, so that the private run proves a deletion and the public run
  // proves that the row is left alone.
  await put('PrivateExhibits', { id: 4 })
  stack.reset('museum')
  stack.push('exhibit')
  stack.pushDialog('question')
  visit.openMuseum()
  return phone
}

test.each([
  ['Public', 1],
  ['Private', 0],
] as const)('on the way home in %s access', async (access, privateExhibits) => {
  const phone = await enter(access)
  await endVisit()
  expect([openPages(), MorvikRabbit.getInstance().isVisitOn]).toEqual([['/dwidget'], false])
  expect(['museum', 'museumName', 'tour', 'exhibitId'].map(key => phone.store.get(key))).toEqual([
    '',
    '',
    '',
    '',
  ])
  expect(phone.store.get('token')).toBe('a')
  expect(await rowsOf('Exhibits', 'id')).toHaveLength(1)
  expect(await rowsOf('PrivateExhibits', 'id')).toHaveLength(privateExhibits)
})

test('a step that fails is reported, and holds nobody in the museum', async () => {
  const phone = await enter('Public')
  const report = vi.spyOn(console, 'error').mockReturnValue()
  const stop = vi.spyOn(visit, 'stopPositioning')
  // Set before endVisit is called, because endVisit reads the methods off visit when it builds its
  // list of steps.
  vi.spyOn(visit, 'closeMuseum').mockRejectedValue(new Error('no link'))
  await endVisit()
  expect(openPages()).toEqual(['/dwidget'])
  expect(phone.store.get('museum')).toBe('')
  expect(stop).toHaveBeenCalled()
  expect(report).toHaveBeenCalledOnce()
})
