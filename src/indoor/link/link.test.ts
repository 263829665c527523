/*
 * Plays whole visits against a broker and checks what reaches it, what lands in the offline queue,
 * and how many connections are tried or left open. The same cases are registered for the local
 * broker and for RabbitMQ. Timers and the date are faked, so that pauses, ticks and time limits of
 * many seconds pass as soon as the clock is moved. What has arrived gathers in `events`, while
 * failures are read from a spy on `console.error`. A case silences, drops or slices connections
 * through the `network` that `visitingApp` returns.
 */
import { afterAll, afterEach, beforeEach, describe, expect, type MockInstance, test, vi } from 'vitest'
import { suggestionMessage } from '../../../server/broker/LocationService'
import { PrivatePublicPicker } from '../../config'
import { SQLiteProvider } from '../../local_database/SQLiteProvider'
import type { JsonObject } from '../../models/readings'
import { selection } from '../../storage/selection'
import { LocalBroker } from '../../testing/brokers/LocalBroker'
import { isRabbitMqInstalled, RabbitMq } from '../../testing/brokers/RabbitMq'
import type { TestBroker } from '../../testing/brokers/TestBroker'
import { put, rowsOf } from '../../testing/testDatabase'
import { isLinkOpen, queuedEvents, until, visitingApp } from '../../testing/visitingApp'
import { visit } from '../visit'
import { visitEvents } from '../visitEvents'
import { MorvikRabbit } from './MorvikRabbit'
import { OfflineMorvikService } from './OfflineMorvikService'
import { positionEvents } from './positionEvents'

// These limits count real time. The minutes by which the cases move the fake clock don't use them
// up.
vi.setConfig({ testTimeout: 120_000, hookTimeout: 120_000 })

const openExhibit = (exhibitId: number) =>
  visitEvents.sendUserActionToMorvik({ action: 'Open exhibit', exhibitId })
/**
 * Missing values become empty text and `trim` drops the blanks at the ends: "userAction Open
 * Museum" has no exhibit, and a row without an event type is just "Open exhibit".
 */
const inShort = ({ eventType, action, exhibitId }: JsonObject) =>
  [eventType, action, exhibitId].join(' ').trim()
const queued = async () => (await queuedEvents()).map(inShort)
/**
 * Waits for exactly this many rows, unlike `untilArrived`, which is content with more.
 */
const untilQueued = (count: number, stepMs = 0) =>
  until(async () => (await queued()).length === count, stepMs)
const suggested = async () =>
  (await rowsOf('Suggestions')).map(({ type, exhibitOrTourId }) => `${type} ${exhibitOrTourId}`).sort()

if (!isRabbitMqInstalled)
  console.warn("RabbitMQ is not installed (Debian's rabbitmq-server): its cases can't run.")

describe('with the local broker', () => linkCases(new LocalBroker()))
// Without RabbitMQ the cases are skipped on a developer's machine. Where `CI` is set they run all
// the same, and so fail instead of going unnoticed.
describe.skipIf(!isRabbitMqInstalled && !process.env.CI)('with RabbitMQ', () => linkCases(new RabbitMq()))

function linkCases(broker: TestBroker) {
  let reports: MockInstance<typeof console.error>
  let events: JsonObject[]
  const reported = () => reports.mock.calls.join('\n')

  // Adds to `events` what has come since the last call, so repeated polling loses nothing and a
  // case can still look at the full events afterwards.
  async function arrived() {
    for (const { body } of await broker.takeMessages()) events.push(JSON.parse(body).data)
    return events.map(inShort)
  }
  const untilArrived = (count: number) => until(async () => (await arrived()).length >= count)

  // Starts a visit whose first message is not only received but confirmed. Otherwise a case that
  // silences the network next could find "Open Museum" in the queue beside its own event.
  async function enterMuseum() {
    const app = await visitingApp(broker)
    OfflineMorvikService.sendOfflineDataPeriodicallyToMorvik()
    visit.openMuseum()
    await untilArrived(1)
    // Confirmations come in order: once a second message is confirmed, so is the first.
    await MorvikRabbit.getInstance().publishQueued({ data: {} }, 0)
    // Takes away the empty message that served as the probe, so that a case counts its own events
    // from zero.
    await broker.takeMessages()
    events = []
    return app
  }

  beforeEach(async () => {
    await broker.start()
    // The broker outlives a case, so messages left over from the one before are thrown away.
    await broker.takeMessages()
    events = []
    reports = vi.spyOn(console, 'error').mockReturnValue()
    // Only the timers listed stand still. `Date` is among them because the link measures with it
    // how long a connection lasted before it resets its pause.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'setInterval', 'clearInterval', 'Date'] })
  })
  afterEach(() => {
    // Aborts both connections without waiting for the broker and forgets the instance, so the next
    // case builds a new link.
    MorvikRabbit.reset()
  })
  afterAll(() => broker.kill())

  test('a visit arrives in order as UTF-8 JSON, and both connections are closed after it', async () => {
    vi.setSystemTime(1700000000000)
    const { network } = await visitingApp(broker, { museumName: 'Μουσείο' })
    visit.openMuseum()
    await until(isLinkOpen)
    await openExhibit(11)
    await visit.closeMuseum()
    visit.closeLink()
    await until(() => network.openCount === 0)

    const [first, ...others] = await broker.takeMessages()
    // The body is compared as text and not parsed, so the order of the keys counts, and so does
    // the form of the values: the museum's id is "1" in quotes, the `thingID` a bare number.
    expect(first).toEqual({
      body:
        '{"thingID":514,"data":{"eventType":"userAction","timestamp":"1700000000000","user":"guest",' +
        '"museumname":"Μουσείο","museumId":"1","action":"Open Museum","ageCategory":"3","language":"en",' +
        '"deviceUniqueId":"device","operatingSystem":"Android"}}',
      contentType: 'application/json',
      contentEncoding: 'UTF-8',
    })
    expect(others.map(({ body }) => JSON.parse(body).data.action)).toEqual(['Open exhibit', 'Close Museum'])
    expect(await queued()).toEqual([])
    // Two minutes are twice the longest pause, so a connection that was still wanted would have
    // been tried again. The two attempts are those of the publisher and the consumer.
    await vi.advanceTimersByTimeAsync(120_000)
    expect(network.attemptCount).toBe(2)
    expect(reported()).toBe('')
  })

  test.each([
    ['a wrong password', { rabbitPassword: 'open sesame' }, 'ACCESS_REFUSED'],
    ['a missing exchange', { rabbitExchangeNameForPublishing: 'gone' }, 'NOT_FOUND'],
  ])('with %s events are queued, and the pauses between attempts grow', async (_, stored, refusal) => {
    // With an empty queue name no consumer is set up, so `attemptCount` and the reports concern
    // the publisher alone.
    const { network } = await visitingApp(broker, { ...stored, rabbitQueueNameForConsumption: '' })
    visit.openMuseum()
    await untilQueued(1)
    await openExhibit(11)
    expect(await queued()).toEqual(['userActionOffline Open Museum', 'userActionOffline Open exhibit 11'])

    // The pause doubles after each failure. After the first one the count is still 1 at 999 ms and
    // becomes 2 at 1000 ms; the next attempts follow after 2000 and 4000 ms, which makes four in
    // the end.
    for (const [failures, pauseMs] of [1000, 2000, 4000].entries()) {
      await until(() => reports.mock.calls.length === failures + 1)
      await vi.advanceTimersByTimeAsync(pauseMs - 1)
      expect(network.attemptCount).toBe(failures + 1)
      await vi.advanceTimersByTimeAsync(1)
    }
    expect(reported()).toContain(refusal)
    // A report may carry neither the password nor the text of an event, which would show by the
    // "device" in it.
    expect(reported()).not.toMatch(/open sesame|device/)

    visit.closeLink()
    await until(() => network.openCount === 0)
    await vi.advanceTimersByTimeAsync(120_000)
    expect(network.attemptCount).toBe(4)
  })

  test('without a broker account no connection is tried, and the events of a visit are queued', async () => {
    // The stored text "null" counts as no password, so there is no login and no publisher is made.
    // The visit is marked as on before that, which is why its events are still queued.
    const { network } = await visitingApp(broker, { rabbitPassword: 'null' })
    visit.openMuseum()
    await untilQueued(1)
    await visit.closeMuseum()
    visit.closeLink()
    // The visit is over and the phone is online, so this event is dropped and the queue keeps its
    // two rows.
    await openExhibit(11)
    expect(await queued()).toEqual(['userActionOffline Open Museum', 'userActionOffline Close Museum'])
    expect(network.attemptCount).toBe(0)
    expect(reported()).toContain('no broker account')
  })

  test('a broker that goes silent is given up after 25 s, and what it has not confirmed is sent again', async () => {
    const { network } = await enterMuseum()
    network.isSilent = true
    await openExhibit(11)
    // The opening limit ended when the link opened, and the closing limit starts only with
    // `close`. The silence of an open link is noticed between 24 and 25 s.
    await vi.advanceTimersByTimeAsync(24_000)
    expect(isLinkOpen()).toBe(true)
    await vi.advanceTimersByTimeAsync(1_000)
    expect(isLinkOpen()).toBe(false)
    await untilQueued(1)

    network.isSilent = false
    await until(isLinkOpen, 100)
    await untilQueued(0, 20)
    // The type shows that this is the copy from the queue; the one sent into the silence never
    // arrived.
    expect(await arrived()).toEqual(['userActionOffline Open exhibit 11'])
  })

  test("leaving never waits for a silent broker, and the late close spares the next museum's link", async () => {
    const { network } = await enterMuseum()
    // With the resender running, the "Close Museum" row that is checked at the end would be sent
    // over the new link.
    OfflineMorvikService.stop()
    network.isSilent = true
    await visit.closeMuseum()
    visit.closeLink()
    await selection.set({ museum: '2', museumName: 'Archive' })
    visit.openMuseum()
    await vi.advanceTimersByTimeAsync(1)
    network.isSilent = false
    // Together with the 1 ms before, this passes the closing limit of 5 s. The old link is then
    // aborted, its unconfirmed "Close Museum" goes to the queue, and the new link, which waited
    // for that close, may open.
    await vi.advanceTimersByTimeAsync(5_000)

    await until(isLinkOpen)
    await openExhibit(21)
    await untilArrived(2)
    expect(events).toMatchObject([
      { eventType: 'userAction', action: 'Open Museum', museumId: '2' },
      { eventType: 'userAction', exhibitId: '21' },
    ])
    expect(await queuedEvents()).toMatchObject([{ action: 'Close Museum', museumId: '1' }])
    await until(() => network.openCount === 2)
  })

  test('a queued row stays until the broker has confirmed it, and is not offered twice meanwhile', async () => {
    const { network } = await enterMuseum()
    await SQLiteProvider.db.createOfflineData({ data: { action: 'Open exhibit' } })
    const offers = vi.spyOn(MorvikRabbit.getInstance(), 'publishQueued')
    network.isSilent = true
    // Fifteen ticks of 2 s go by. The first offers the row; the later ones find it under way or,
    // once the silent link has been given up, find no open link.
    await vi.advanceTimersByTimeAsync(30_000)
    expect(offers).toHaveBeenCalledOnce()
    expect(await queued()).toEqual(['Open exhibit'])
  })

  test('offline, events are queued at once; they follow one every 2 s when the network is back', async () => {
    const { phone, network } = await visitingApp(broker)
    OfflineMorvikService.sendOfflineDataPeriodicallyToMorvik()
    phone.connect('none')
    const began = String(Date.now())
    await visit.clearMuseumData(2, 'Archive')
    visit.openMuseum()
    await untilQueued(2)
    await openExhibit(11)
    await vi.advanceTimersByTimeAsync(60_000)
    expect(network.attemptCount).toBe(0)

    phone.connect('mobile')
    await until(isLinkOpen)
    // Three rows wait and one leaves at each tick, so 2, 1 and then 0 are left.
    for (const left of [2, 1, 0]) {
      await vi.advanceTimersByTimeAsync(2000)
      await untilQueued(left)
    }
    expect(await arrived()).toEqual([
      'userActionOffline Clear data Museum',
      'userActionOffline Open Museum',
      'userActionOffline Open exhibit 11',
    ])
    // The queue keeps the time at which an event happened, although it is sent more than a minute
    // later.
    expect(events.map(event => event.timestamp)).toEqual([began, began, began])
  })

  test('200 events through dropped connections all arrive', async () => {
    const { phone, network } = await enterMuseum()
    // In each round of 40, connections drop after events 5 and 25, and the phone is offline from
    // after event 9 until after event 11. Events 10 and 11 are thus told offline, while 5 and 25
    // may be lost before they are confirmed.
    for (let exhibitId = 0; exhibitId < 200; exhibitId++) {
      await openExhibit(exhibitId)
      if (exhibitId % 20 === 5) network.drop()
      if (exhibitId % 40 === 9) phone.connect('none')
      if (exhibitId % 40 === 11) phone.connect('wifi')
      if (exhibitId % 20 === 12) await until(isLinkOpen, 100)
    }
    // The last drop comes while the queue is being emptied, so the resender has to survive a lost
    // link too.
    await until(async () => (await queued()).length <= 20, 500)
    network.drop()
    await untilQueued(0, 500)
    await arrived()
    // Distinct ids are counted because an event may arrive twice: when the broker has it but the
    // confirmation is lost, it is queued and sent again.
    expect(new Set(events.map(event => event.exhibitId)).size).toBe(200)
    expect(new Set(events.map(event => event.eventType))).toEqual(
      new Set(['userAction', 'userActionOffline']),
    )
  })

  test('"Clear data Museum" opens a link of its own, but leaves that of a visit open', async () => {
    const { network } = await visitingApp(broker)
    await visit.clearMuseumData(2, 'Archive')
    await until(() => network.openCount === 0)
    // Told between two links, online and outside a visit, so it is missing from the list below.
    await openExhibit(11)
    visit.openCityTour()
    await until(isLinkOpen)
    await visit.clearMuseumData(2, 'Archive')
    await openExhibit(12)
    await untilArrived(4)
    expect(await arrived()).toEqual([
      'userAction Clear data Museum',
      'userAction Open tour',
      'userAction Clear data Museum',
      'userAction Open exhibit 12',
    ])
    expect(await queued()).toEqual([])
  })

  test('suggestions replace those of their kind, also when they come in pieces; a bad one changes nothing', async () => {
    const { network } = await visitingApp(broker, { museum: '7' })
    await put('EDescriptions', ...[11, 12, 13].map(exhibitId => ({ exhibitId, museumId: 7 })))
    await put('TDescriptions', { tourId: 1, museumId: 7 })
    let changeCount = 0
    const stopFollowing = SQLiteProvider.db.onSuggestionsChanged(() => changeCount++)
    // Sent before the consumer exists, so it waits in the broker's queue. Ids are accepted as
    // numbers and as text.
    await broker.sendToVisitor(suggestionMessage('suggested_exhibits', [11, '12']))
    visit.openMuseum()
    await until(() => changeCount === 1)

    network.pieceSize = 5
    // The first five texts must change nothing, so the second change is that of the long one at
    // the end. Of its 3000 tours only tour 1 is stored, the one that the museum has.
    for (const text of [
      'secret, and no JSON',
      '{"data":{"suggestion_type":"suggested_exhibits","list":"[13"}}',
      '{"data":{"suggestion_type":"suggested_exhibits","list":[13]}}',
      '{"data":{"suggestion_type":"suggested_rooms","list":"[13]"}}',
      'null',
      // Longer than one frame.
      suggestionMessage('suggested_tours', [...Array(3000).keys()]),
    ]) {
      await broker.sendToVisitor(text)
    }
    await until(() => changeCount === 2)
    expect(await suggested()).toEqual(['exhibit 11', 'exhibit 12', 'tour 1'])
    expect(reported()).not.toContain('secret')

    await broker.sendToVisitor(suggestionMessage('suggested_exhibits', [13]))
    await until(() => changeCount === 3)
    expect(await suggested()).toEqual(['exhibit 13', 'tour 1'])
    stopFollowing()
  })

  test.each(['wifi', 'none'] as const)(
    'in private access nothing is sent or queued (%s)',
    async connectivity => {
      const { phone, network } = await visitingApp(broker)
      PrivatePublicPicker.switchAccess('Private')
      // On wifi an event would be sent and offline it would be queued, so the two runs cover both
      // ways out.
      phone.connect(connectivity)
      await visit.clearMuseumData(2, 'Archive')
      visit.openMuseum()
      positionEvents.sendExhibitEvent2Morvik('11', { latitude: 1, longitude: 2, floor: 0, accuracy: 3 })
      await openExhibit(11)
      await visit.closeMuseum()
      await vi.advanceTimersByTimeAsync(60_000)
      expect(network.attemptCount).toBe(0)
      expect(await queued()).toEqual([])
    },
  )

  test('when the broker is killed in mid-visit, events wait until it is back', async () => {
    await enterMuseum()
    await broker.kill()
    await openExhibit(11)
    // The first event must be in the queue before the second is told, or the order of the rows
    // would be left to chance.
    await untilQueued(1)
    await openExhibit(12)
    await broker.start()
    await until(isLinkOpen, 100)
    await untilQueued(0, 20)
    expect(await arrived()).toEqual([
      'userActionOffline Open exhibit 11',
      'userActionOffline Open exhibit 12',
    ])
  })
}
