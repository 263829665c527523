/*
 * Follows one museum visit through a break in the connection. What happens online reaches the
 * location service as `userAction`, and what happens offline waits and arrives later as
 * `userActionOffline`, in the order in which it was done.
 */
import { expect, test } from '../support/app'
import { goOffline, goOnline } from '../support/connection'
import { enterMuseum, leaveMuseum } from '../support/enterMuseum'
import { expectTitle, press } from '../support/page'
import { seaRoads } from '../support/sample'

test('a visit reaches the location service, also what was done without a connection', async ({
  page,
  server,
}) => {
  const { events } = server.state.locationService
  const actions = () =>
    events.filter(({ action }) => action).map(({ eventType, action }) => `${eventType}: ${action}`)
  // Holds how many sockets are open at the moment. The listener comes before the museum is
  // entered, since it hears only of sockets opened after it.
  let openSockets = 0
  page.on('websocket', socket => {
    openSockets++
    socket.on('close', () => openSockets--)
  })

  await enterMuseum(page, seaRoads, 'visitor')
  await expect.poll(actions).toEqual(['userAction: Open Museum'])
  expect(events[0]).toMatchObject({ user: 'visitor@example.com', museumname: seaRoads, language: 'en' })

  await goOffline(page)
  await leaveMuseum(page)
  await page.getByRole('textbox').fill(seaRoads)
  await press(page, seaRoads)
  await expectTitle(page, seaRoads)
  expect(actions()).toHaveLength(1)

  await goOnline(page)
  // One event from before the break, and two from leaving and entering again while offline.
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
  await expect.poll(() => openSockets).toBe(0)
})
