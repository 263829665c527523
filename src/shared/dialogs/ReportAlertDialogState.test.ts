/*
 * Runs the dialog's state without its view against a fake server, and checks both what arrives
 * there and what the visitor is told. Every test starts from a fresh app with a logged-in visitor,
 * and `report` then fills in and submits a new form.
 */
import { beforeEach, expect, test } from 'vitest'
import { LangPicker } from '../../config'
import { S } from '../../localization/S'
import type { ReportedItem, ReportReasons } from '../../services/feedback'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { freshApp, type Phone } from '../../testing/freshApp'
import { server } from '../../testing/server'
import { ReportAlertDialogState } from './ReportAlertDialogState'

let phone: Phone

beforeEach(async () => {
  // The two age categories differ so that a test can tell which one was sent: the tour report
  // expects '3', the exhibit with `isOnlineUsage` expects '1'.
  phone = await freshApp({ language: 'de', agecategoryid: '3', staticAgecategoryid: '1' })
  await HttpRequests.login('visitor@example.com', 'visitor')
})

async function report(reasons: Partial<ReportReasons>, item: ReportedItem = { kind: 'museum', id: 12 }) {
  const dialog = new ReportAlertDialogState()
  dialog.change(reasons)
  // The properties are evaluated in order, so the toast is read only after `submit` has ended.
  return { closes: await dialog.submit(item), message: toasts.current?.text }
}

test('a report names the item, the reasons and the open content, and no user', async () => {
  expect(await report({ inaccurate: true, copyright: true }, { kind: 'tour', id: '7' })).toEqual({
    closes: true,
    message: S.reportsucc,
  })
  // `toEqual` compares the whole list, so a second report or an extra field, such as one naming
  // the logged-in visitor, would fail here.
  expect(server.state.feedback).toEqual([
    {
      path: 'reports/create',
      fields: {
        title: 'Report about tour: 7',
        bodyOfReport: 'Innacurate Data:Yes, Offensive Data:No, Copyright Data:Yes, Other reason:',
        language: 'de',
        agecategoryid: '3',
      },
    },
  ])
})

test("an exhibit read from the server is reported in the app's language and the visitor's age category", async () => {
  LangPicker.switchLanguage('gr')
  // A single space is a truthy string, so it passes the check for an empty form and shows up at
  // the end of the expected body.
  await report({ otherReason: ' ' }, { kind: 'exhibit', id: 5, isOnlineUsage: true })
  expect(server.state.feedback[0]?.fields).toEqual({
    title: 'Report about exhibit: 5',
    bodyOfReport: 'Innacurate Data:No, Offensive Data:No, Copyright Data:No, Other reason: ',
    language: 'gr',
    agecategoryid: '1',
  })
})

/**
 * Returns a function because the table below is built before `beforeEach` runs; the fault has to
 * be added inside the test, to the state in use then.
 */
const fault = (fault: object) => () => server.state.faults.add({ path: 'reports/create', ...fault })

// Only the first row leaves `offensive` false, so it ends at the check for reasons; the others get
// past it and fail at delivery.
test.each([
  ['no reason', () => {}, false, S.emptyValues],
  ['no connection', () => phone.connect('none'), true, S.internetRequired],
  ['a refusal', fault({ status: 500 }), true, S.reportfail],
  ['no reply', fault({ drop: true }), true, S.reportfail],
])('a report that was not sent says so and stays open: %s', async (_, arrange, offensive, message) => {
  arrange()
  expect(await report({ offensive })).toEqual({ closes: false, message })
  expect(server.state.feedback).toEqual([])
})
