/*
 * Follows what the app reports to the location service during a visit, with the connection lost in
 * between. The server's list of events is read anew at each poll, and the page's web sockets are
 * counted from before the visit.
 */
import { expect, test } from './support/app'
import { goOffline, goOnline } from './support/connection'
import { enterMuseum, expectInside, leaveMuseum } from './support/enterMuseum'
import { press } from './support/page'

const museum = 'Museum of the Sea Roads'

test('a visit reaches the location service, also what was done without a connection', async ({
  page,
  server,
}) => {
  const { events } = server.state.locationService
  // Events without an action are left out, so only what the visitor did is compared.
  const actions = () =>
    events.filter(({ action }) => action).map(({ eventType, action }) => `${eventType}: ${action}`)
  let openSockets = 0
  page.on('websocket', socket => {
    openSockets++
    socket.on('close', () => openSockets--)
  })

  await enterMuseum(page, museum, 'visitor')
  await expect.poll(actions).toEqual(['userAction: Open Museum'])
  expect(events[0]).toMatchObject({ user: 'visitor@example.com', museumname: museum, language: 'en' })

  await goOffline(page)
  await leaveMuseum(page)
  await page.getByRole('textbox').fill(museum)
  await press(page, museum)
  await expectInside(page, museum)
  // Leaving and entering again has reached nobody yet. These two actions arrive with the
  // connection: 1 + 2 = 3.
  expect(actions()).toHaveLength(1)

  await goOnline(page)
  await expect.poll(actions).toHaveLength(3)
  await leaveMuseum(page)
  await expect
    .poll(actions)
    .toEqual([
      'userAction: Open Museum',
      'userActionOffline: Close Museum',
      'userActionOffline: Open Museum',
      'userAction: Close Museum',
    ])
  // Each closed socket lowers the count, so 0 means that leaving the museum has ended them all.
  await expect.poll(() => openSockets).toBe(0)
})
