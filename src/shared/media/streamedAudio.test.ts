/*
 * Plays tracks through an audio bar on a simulated phone. The first group lets a track stream
 * until its file is saved, ends it in one of two ways and plays again, which has to continue from
 * the local file at the old position. The second group takes the connection away and expects a
 * message only once the visitor acts.
 */
import { expect, test, vi } from 'vitest'
import { sampleAccounts } from '../../../server/Accounts'
import { S } from '../../localization/S'
import { Stack } from '../../navigation/stack'
import { HttpRequests } from '../../services/HttpRequests'
import { toasts } from '../../services/ToastMsg'
import { freshApp, type Phone } from '../../testing/freshApp'
import { put, rowsOf } from '../../testing/testDatabase'
import type { AudioBarState } from './AudioBarState'
import { NewAudioPlayersState } from './NewAudioPlayersState'

let phone: Phone
const path = 'bell.2.en.mp3'

test.each([
  ['breaks off', () => phone.audio.breakOff()],
  ['stands still and is paused', (bar: AudioBarState) => bar.playOrPause()],
])(
  'a track streams with the token; when that %s, it goes on from the file that has arrived',
  async (_, end) => {
    phone = await freshApp({ mobileAccess: 'Public' })
    const [{ email, password }] = sampleAccounts
    await HttpRequests.login(email, password)
    // Starts as 'no', so the 'yes' awaited below shows that the file has been saved meanwhile.
    await put('EAudios', { id: 1, exhibitDescriptionId: 1, path, hasBeenSaved: 'no' })

    const bar = new NewAudioPlayersState(new Stack().push(null), { path, onlineUsage: false, exhibitId: 11 })
    await bar.initState()
    const [address = ''] = phone.audio.heard
    // The request adds no header of its own, so the address alone must be enough to get the audio.
    expect((await fetch(address)).headers.get('content-type')).toBe('audio/mpeg')
    phone.audio.pass(10)
    // Saving goes on after `initState` has returned, so the row is polled for up to four seconds.
    // Ending the stream earlier could leave no file to go on from.
    await vi.waitFor(
      async () => expect(await rowsOf('EAudios', 'hasBeenSaved')).toEqual([{ hasBeenSaved: 'yes' }]),
      4_000,
    )

    await end(bar)
    expect(bar.player.isPlaying).toBe(false)
    await bar.playOrPause()
    phone.audio.pass(1)
    expect(phone.audio.heard).toEqual([`memory:/media/${path}`])
    // 10 from the stream and 1 from the file; a track that began anew would stand at 1.
    expect(bar.player.position).toBe(11)
  },
)

test.each([
  ['presses play', (bar: AudioBarState) => bar.playOrPause()],
  ['moves the slider', (bar: AudioBarState) => bar.seekToSecond(10)],
])('who %s without a connection and without the file learns why nothing sounds', async (_, touch) => {
  phone = await freshApp({ mobileAccess: 'Public' })
  phone.connect('none')
  phone.audio.isRefused = true
  const bar = new NewAudioPlayersState(new Stack().push(null), {
    exhibitId: 11,
    path: 'unknown.mp3',
    onlineUsage: false,
  })
  await bar.initState()
  expect(toasts.current).toBeNull()
  await touch(bar)
  expect(toasts.current?.text).toBe(S.internetRequired)
})
