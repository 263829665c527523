/*
 * Checks through `app.request`, without a listening port, that private city tours reach only an
 * account for private use. The test content is copied with each city tour made private, and both
 * tests sign in as guest and as member to compare the replies to the same path.
 */
import { expect, test } from 'vitest'
import { createContentServer } from '../app.ts'
import { testContent, testDrawing } from '../testContent.ts'

const content = {
  ...testContent,
  cityTours: testContent.cityTours.map(tour => ({ ...tour, isPrivate: true })),
}
const { app } = createContentServer({ content, media: { draw: testDrawing, recordingsFolder: '' } })

async function signIn(email: string, password: string) {
  const reply = await app.request('/api/user/login', {
    method: 'POST',
    body: new URLSearchParams({ email, password }),
  })
  const { token, clientId } = (await reply.json()) as { token: string; clientId: number }
  return {
    clientId,
    get: (path: string) => app.request(`/api/${path}`, { headers: { 'x-access-token': token } }),
  }
}

test.each([
  'tourDescriptions/getAllByTourIdForPublicAndPrivate/3',
  'tour/getAllChildToursByParentIdForMobile/1000002/2/en/3/Private',
])('%s shows a private tour to a private account only', async path => {
  const [guest, member] = await Promise.all([
    signIn('guest', '12345'),
    signIn('member@example.com', 'member'),
  ])
  // The guest gets an empty list and no error, because the handlers search only the tours that are
  // open to the account.
  expect(await (await guest.get(path)).json()).toEqual([])
  expect(await (await member.get(path)).json()).toMatchObject([{ name: 'Only the gate' }])
})

test("a client's private tours are refused to another account", async () => {
  const [guest, member] = await Promise.all([
    signIn('guest', '12345'),
    signIn('member@example.com', 'member'),
  ])
  const path = `tour/getAllPrivateToursOfCityTours/${member.clientId}`
  // This path names the member's client id, so `signedIn` refuses the guest before the handler
  // runs.
  expect((await guest.get(path)).status).toBe(403)
  expect(await (await member.get(path)).json()).toMatchObject({ TourDescriptions: [{ tourId: 2 }] })
})
