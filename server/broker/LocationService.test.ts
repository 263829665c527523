/*
 * Publishes visit events as the guest and checks who hears the two suggestion messages, both while
 * listening and by replay afterwards.
 */
import { expect, test } from 'vitest'
import { server } from '../../src/testing/server.ts'
import { suggestionMessage } from './LocationService.ts'

test('an opened museum is answered with suggestions, to every guest who listens and to nobody else', () => {
  const { accounts, locationService } = server.state
  // Hands back the array that the callback keeps filling, so it can be checked after later events.
  const listen = (email: string) => {
    const heard: string[] = []
    locationService.listen(accounts.find(email)!, text => heard.push(text))
    return heard
  }
  const publish = (eventType: string) =>
    locationService.receive(accounts.find('guest')!, {
      body: JSON.stringify({ data: { eventType, action: 'Open Museum', museumId: '1' } }),
    })

  const [guest, visitor] = [listen('guest'), listen('visitor@example.com')]
  // Differs from the next event in its type alone. receive() records it but sends no answer, so it
  // must add nothing below.
  publish('userActionOffline')
  publish('userAction')
  // Starts after the answer has gone out, so only the replay in listen() can fill it, within five
  // seconds of sending.
  const lateGuest = listen('guest')

  // Exhibits come first because suggestFor() sends them before the tours.
  expect(guest).toEqual([
    suggestionMessage('suggested_exhibits', [11, 12]),
    suggestionMessage('suggested_tours', [1]),
  ])
  expect(lateGuest).toEqual(guest)
  expect(visitor).toEqual([])
})
