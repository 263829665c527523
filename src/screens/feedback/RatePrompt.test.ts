/*
 * Drives the whole rating prompt with a faked clock: launches are counted in a freshly set up app,
 * days are passed by hand, and the outcome is read from the dialog's state, the toasts, the
 * phone's record and the test server. launch() is the base of it all: firstAskedOf() repeats it,
 * and dueDialog() combines both to reach the first moment at which the prompt is due. Stored
 * counts and dates carry over between the launches of one test, so the order of launches and
 * passed days decides each expected number.
 */
import { when } from 'mobx'
import { beforeEach, expect, test, vi } from 'vitest'
import { S } from '../../localization/S'
import { stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { session } from '../../storage/session'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { RateAppDialogState } from './RateAppDialogState'
import { RateAppInitWidgetState } from './RateAppInitWidgetState'

let phone: Phone

beforeEach(async () => {
  phone = await freshApp()
  await HttpRequests.login('visitor@example.com', 'visitor')
  // Only Date is faked, so real timers still run for whatever waits on them. The faked clock
  // stands still between calls of passDays, which lets the tests hit a limit exactly.
  vi.useFakeTimers({ toFake: ['Date'] })
})

/**
 * Adds to the faked time, so calls sum up: passDays(2) and then passDays(0.01) leave the clock
 * 2.01 days after the start.
 */
const passDays = (days: number) => vi.setSystemTime(Date.now() + days * 24 * 60 * 60 * 1000)

/** Opens the museum list; answers the dialog, when it comes. */
async function launch() {
  const home = stack.reset('home')
  // Calls askWhenDue rather than initState, which returns nothing to wait for.
  const asking = new RateAppInitWidgetState(home).askWhenDue()
  // When the dialog opens, askWhenDue stays pending until it is answered. Waiting for that promise
  // alone would hang, so a change of the stack's top counts as an outcome, too.
  const opening = when(() => stack.top !== home)
  await Promise.race([asking, opening.catch(() => {})])
  // Without a dialog the wait is still on and would react to a later change of the stack.
  // Cancelling rejects its promise, which the empty catch above absorbs.
  opening.cancel()
  // The dialog is not rendered here. A state of its own is built on the dialog's entry, so closing
  // it answers the prompt that is waiting.
  return stack.top === home ? undefined : new RateAppDialogState(stack.top!)
}

/** At which of so many launches the dialog comes first; 0 when at none. */
async function firstAskedOf(launches: number) {
  // Stops at the first dialog and leaves it open, so later launches are neither made nor counted.
  for (let count = 1; count <= launches; count++) if (await launch()) return count
  return 0
}

async function dueDialog() {
  // Three launches on one day are too few and too early. Three days later the fourth meets both
  // conditions: 4 launches, and more than 2 days since the first.
  await firstAskedOf(3)
  passDays(3)
  // The assertion holds where the app shows its own dialog; with the iOS profile the result is
  // undefined, as the last test expects.
  return (await launch())!
}

test('the first prompt needs four launches', async () => {
  await launch()
  passDays(30)
  // One launch came before, so the third of these is the fourth in all. The 30 days rule out the
  // date as the reason for waiting.
  expect(await firstAskedOf(9)).toBe(3)
})

test('the first prompt needs more than two days since the first launch', async () => {
  await launch()
  passDays(2)
  // The clock stands exactly at the earliest moment, and shouldOpen compares with a strict
  // "greater than". So even the tenth launch in all does not ask.
  expect(await firstAskedOf(9)).toBe(0)
  passDays(0.01)
  // About 14 minutes later the date has passed, and the launches have long been enough: the very
  // next one asks.
  expect(await firstAskedOf(9)).toBe(1)
})

// Putting the prompt aside at launch 4 sets the count to 4 - 4 = 0 and the earliest moment to 4
// days ahead. After exactly 4 days no launch asks; at 4.01 days the count has to climb to 4 again,
// so the fourth does.
test.each([
  [4, 0],
  [4.01, 4],
])('%d days after it was put aside, it comes back at launch %d', async (days, expected) => {
  await dueDialog()
  stack.back()
  // Lets askWhenDue go on after the closing and call remindLater before the clock moves. Otherwise
  // the four days would be counted from the later date.
  await Promise.resolve()
  passDays(days)
  expect(await firstAskedOf(9)).toBe(expected)
})

/**
 * A function, because the user's number is known only after the login in beforeEach, not when this
 * module loads.
 */
const device = () => ({
  userId: session.userId,
  mobilePhone: 'Memory Test phone',
  operatingSystem: 'Android 14 SDK(34)',
  quenVersion: '1.0.0',
})
const sent = () => server.state.feedback.map(({ fields }) => fields)

async function expectNeverAgain() {
  // Only the home is left, so the dialog has closed.
  expect(stack.entries).toHaveLength(1)
  passDays(99)
  // 99 days and nine launches would be enough to bring back a prompt that was merely put aside, so
  // 0 shows that doNotOpenAgain was stored.
  expect(await firstAskedOf(9)).toBe(0)
}

test('cancelling sends nothing and ends the asking', async () => {
  const dialog = await dueDialog()
  dialog.cancel()
  expect(sent()).toEqual([])
  await expectNeverAgain()
})

test('four stars are sent and lead to the store, but not without a connection', async () => {
  const dialog = await dueDialog()
  dialog.stars = 4
  phone.connect('none')
  await dialog.ok()
  // Offline, the dialog stays open as the second entry and the store is not opened, so the same
  // dialog can be confirmed again below.
  expect([toasts.current?.text, phone.asked, stack.entries.length]).toEqual([S.internetRequired, [], 2])
  phone.connect('mobile')
  await dialog.ok()
  // Only the second attempt has reached the server, and the number 4 arrives as the text "4.0".
  expect(sent()).toEqual([{ ...device(), stars: '4.0' }])
  expect(phone.asked).toEqual(['store page'])
  await expectNeverAgain()
})

test('the store opens although the server has not taken the stars', async () => {
  server.state.faults.add({ path: 'ratingapp/create', status: 500 })
  // The stars are left at their initial 5, which is above the limit for a comment. Only the answer
  // "offline" stops sendStars, so an error 500 still leads to the store.
  await (await dueDialog()).ok()
  expect(phone.asked).toEqual(['store page'])
})

test('fewer stars ask for a comment, which is thanked for only once the server has it', async () => {
  const dialog = await dueDialog()
  // Half stars count as they are: 3.5 is below the limit of 4, so the first ok() only changes the
  // step.
  dialog.stars = 3.5
  await dialog.ok()
  expect([dialog.step, sent()]).toEqual(['comment', []])
  dialog.comment = 'Too quiet'
  // The fault holds for one request, so the same comment fails first and succeeds when it is sent
  // again.
  server.state.faults.add({ path: 'ratingapp/create', status: 500, times: 1 })
  await dialog.ok()
  expect([toasts.current?.text, stack.entries.length]).toEqual([S.reportfail, 2])
  await dialog.ok()
  // The e-mail address goes along even when it is empty; in the stars step it is not sent at all.
  expect(sent()).toEqual([{ ...device(), email: '', comments: 'Too quiet', stars: '3.5' }])
  expect([toasts.current?.text, phone.asked]).toEqual([S.feedback, []])
  await expectNeverAgain()
})

test("iOS shows its own prompt in place of the app's, and that counts as put aside", async () => {
  phone.profile = { ...phone.profile, system: 'iOS' }
  // requestReview reports that the system has taken over, so askWhenDue calls remindLater and ends
  // without a dialog.
  expect(await dueDialog()).toBeUndefined()
  // The count passes 4 again, but on the same day, so nothing more is asked of the phone. The
  // result would be 0 in either case here; the phone's record is what tells.
  await firstAskedOf(9)
  expect(phone.asked).toEqual(['review prompt'])
  passDays(5)
  await launch()
  // After 5 days both the count and the 4 days are met, and the system's prompt is requested a
  // second time.
  expect(phone.asked).toHaveLength(2)
})
