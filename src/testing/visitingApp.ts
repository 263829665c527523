import { setTimeout as pause } from 'node:timers/promises'
import { vi } from 'vitest'
import { MorvikRabbit } from '../indoor/link/MorvikRabbit'
import { readMessage } from '../local_database/operations/visitor/eventQueue'
import { platform } from '../platform/platform'
import { FaultyNetwork } from './brokers/FaultyNetwork'
import type { TestBroker } from './brokers/TestBroker'
import { freshApp, type Stored } from './freshApp'
import { rowsOf } from './testDatabase'

/** The app of a visitor who is about to enter the first test museum, with a network that leads to this broker. */
export async function visitingApp(broker: TestBroker, stored: Stored = {}) {
  const phone = await freshApp({
    token: 'a',
    username: 'guest',
    deviceUniqueId: 'device',
    operatingSystem: 'Android',
    museum: '1',
    museumName: 'Harbour Museum',
    language: 'en',
    agecategoryid: '3',
    ...broker.account(),
    ...stored,
  })
  phone.byteStreams.port = broker.port
  const network = new FaultyNetwork(phone.byteStreams)
  platform.byteStreams = network
  return { phone, network }
}

/** Waits for what the real network brings about. With `stepMs`, the test's clock is moved on meanwhile. */
export async function until(isDone: () => boolean | Promise<boolean>, stepMs = 0) {
  const deadline = performance.now() + 50_000
  while (!(await isDone())) {
    if (performance.now() > deadline) throw new Error(`It never came to ${isDone}`)
    if (stepMs) await vi.advanceTimersByTimeAsync(stepMs)
    await pause(3)
  }
}

export const isLinkOpen = () => MorvikRabbit.getInstance().isPublisherOpen

/** The records of the events that wait in the queue, the oldest first. */
export async function queuedEvents() {
  const rows = await rowsOf('OfflineMorvikData', 'data')
  return rows.map(row => readMessage(String(row.data))?.data ?? {})
}
