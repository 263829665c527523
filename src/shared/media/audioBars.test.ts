/*
 * Plays exhibit and tour bars on a simulated phone and compares what is heard, what is open and
 * which events are reported. Each test opens bars through the helpers, lets time pass on the
 * phone's audio and acts as a visitor would. The `phone` and the `events` list are shared, and are
 * set up anew before each test.
 */
import { beforeEach, expect, test, vi } from 'vitest'
import { visitEvents } from '../../indoor/visitEvents'
import { Stack } from '../../navigation/stack'
import { audioPlayerForTours, newAudioPlayer } from '../../services/audio'
import { options } from '../../storage/options'
import { selection } from '../../storage/selection'
import { freshApp, type Phone } from '../../testing/freshApp'
import { AudioPlayerForToursState } from './AudioPlayerForToursState'
import { NewAudioPlayersState } from './NewAudioPlayersState'

const entry = new Stack().push(null)
let phone: Phone
let events: string[]

/** The recordings a, b and c are on the device. */
beforeEach(async () => {
  phone = await freshApp({ token: 'to&ken', mobileAccess: 'Public' })
  for (const name of ['a', 'b', 'c']) await phone.files.write(`/media/${name}.mp3`, new Uint8Array([1]))
  events = []
  // Collects events as text such as "7: Paused audio of exhibit" in place of sending them.
  vi.spyOn(visitEvents, 'sendUserActionToMorvik').mockImplementation(async told => {
    if ('exhibitId' in told) events.push(`${told.exhibitId}: ${told.action}`)
  })
})

/**
 * Waits for `initState`, so an automatic start has been tried by the time the bar is returned.
 */
async function exhibitBar(path: string, onlineUsage = false) {
  const bar = new NewAudioPlayersState(entry, { path, onlineUsage, exhibitId: 7 })
  await bar.initState()
  return bar
}

async function tourBar(path: string) {
  const bar = new AudioPlayerForToursState(entry, { path })
  await bar.initState()
  return bar
}

const onDevice = (name: string) => `memory:/media/${name}.mp3`

test('a track starts by itself, goes on after a pause, ends once, and starts again', async () => {
  const bar = await exhibitBar('a.mp3')
  const { player } = bar
  expect(phone.audio.heard).toEqual([onDevice('a')])
  phone.audio.pass(20)
  await bar.playOrPause()
  phone.audio.pass(20)
  expect(player).toMatchObject({ isPlaying: false, position: 20, duration: 60 })

  // Another exhibit is open by now.
  await selection.set({ exhibitId: '8' })
  // Still reported for exhibit 7: the bar keeps the id it was built with, whatever is selected
  // now.
  await bar.playOrPause()
  phone.audio.pass(60)
  // Seeking back to 59 plays the end a second time, but adds no event: seeking reports no start,
  // and the finish has been reported already.
  await bar.seekToSecond(59)
  phone.audio.pass(60)
  expect(player).toMatchObject({ isPlaying: false, position: 60 })

  // Starting from the end clears the finished mark, so the seek to 60 below reports a finish
  // again.
  await bar.playOrPause()
  phone.audio.pass(1)
  expect(player).toMatchObject({ isPlaying: true, position: 1 })
  await bar.seekToSecond(60)
  expect(player).toMatchObject({ isPlaying: false, position: 60 })
  bar.dispose()
  expect(phone.audio.opened).toEqual([])
  expect(events).toEqual([
    '7: Auto-started audio of exhibit',
    '7: Paused audio of exhibit',
    '7: Resumed audio of exhibit',
    '7: Audio of exhibit finished',
    '7: Auto-started audio of exhibit',
    '7: Audio of exhibit finished',
    '7: Audio of exhibit stopped with exit',
  ])
})

test('with automatic sound off the bar waits for the visitor, and shows how long the track is', async () => {
  await options.set({ autoSound: false })
  const bar = await exhibitBar('a.mp3')
  // The track was loaded without being played, just to learn its length.
  expect(bar.player).toMatchObject({ isPlaying: false, duration: 60 })
  await bar.playOrPause()
  expect(phone.audio.heard).toEqual([onDevice('a')])
  phone.audio.pass(10)
  await bar.playOrPause()
  // Goes on from second 10, yet counts as a manual start: "Resumed" is kept for bars that start by
  // themselves.
  await bar.playOrPause()
  expect(events).toEqual([
    '7: Manually started audio of exhibit',
    '7: Paused audio of exhibit',
    '7: Manually started audio of exhibit',
  ])
})

test('sound that the browser refuses is not reported, and starts with a touch', async () => {
  phone.audio.isRefused = true
  // The refused start shows in neither the player nor the events, as only an outcome of `sounds`
  // is reported.
  const bar = await exhibitBar('a.mp3')
  expect(bar.player.isPlaying).toBe(false)
  expect(events).toEqual([])
  phone.audio.isRefused = false
  await bar.playOrPause()
  expect(events).toEqual(['7: Manually started audio of exhibit'])
})

test('a track that is paused before it sounds stays silent and unreported', async () => {
  let arrive = () => {}
  phone.audio.arrival = new Promise(resolve => {
    arrive = resolve
  })
  // Not awaited yet, because the opening can't finish until `arrive` is called.
  const opening = exhibitBar('a.mp3')
  await vi.waitFor(() => expect(newAudioPlayer.previousAudioPlayer?.isPlaying).toBe(true))
  phone.become('inactive')
  // Coming back doesn't restart the track; the bar reacts to `inactive` alone.
  phone.become('resumed')
  arrive()
  const bar = await opening
  expect(phone.audio.heard).toEqual([])
  // Position is still 0, so this is a manual start, not a resumed one.
  await bar.playOrPause()
  expect(events).toEqual(['7: Manually started audio of exhibit'])
})

test('the exhibit opened last takes the sound, and the one below takes it back where it was', async () => {
  const below = await exhibitBar('a.mp3')
  phone.audio.pass(20)
  // Opening b disposes of the player of a, which is why only b remains open.
  const above = await exhibitBar('b.mp3')
  expect(below.player.isPlaying).toBe(false)
  expect(phone.audio.opened).toEqual([onDevice('b')])
  above.player.mute(true)

  // The player kept its position through that: 20 seconds before and 5 after make 25.
  await below.playOrPause()
  phone.audio.pass(5)
  expect(phone.audio.heard).toEqual([onDevice('a')])
  expect(below.player.position).toBe(25)
  expect(above.player).toMatchObject({ isPlaying: false, isMuted: true })

  newAudioPlayer.previousAudioPlayer?.pause()
  expect(below.player.isPlaying).toBe(false)
  // Takes the sound from a, but b is still muted, so nothing is heard.
  await above.playOrPause()
  expect(phone.audio.heard).toEqual([])
})

test('tours sound beside each other, load nothing while automatic sound is off, and report nothing', async () => {
  const bars = [await tourBar('a.mp3'), await tourBar('b.mp3')]
  // Each bar reads the option when it opens, so the two above have started already and only c
  // stays silent.
  await options.set({ autoSound: false })
  const silent = await tourBar('c.mp3')
  expect(phone.audio.opened).toEqual([onDevice('a'), onDevice('b')])
  // A tour's bar only notes its player here and leaves the one before it running.
  expect(audioPlayerForTours.previousAudioPlayer).toBe(silent.player)
  await silent.playOrPause()
  expect(phone.audio.heard).toHaveLength(3)
  // Each bar listens to the phone for itself, so all three pause.
  phone.become('inactive')
  expect(phone.audio.heard).toEqual([])
  for (const bar of [...bars, silent]) bar.dispose()
  expect(phone.audio.opened).toEqual([])
  expect(events).toEqual([])
})
