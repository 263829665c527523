import type { CDPSession, Page } from '@playwright/test'
import { type HeapNode, readHeapSnapshot } from './heapSnapshot'

/**
 * What the page still holds after a garbage collection, as the DevTools protocol tells it. The whole heap is searched,
 * so that no store and no event has to be named here. Call it while the browser has its network: a second DevTools
 * session makes `navigator.onLine` true.
 */
export async function heldInMemory(page: Page) {
  const devTools = await page.context().newCDPSession(page)
  const chunks: string[] = []
  devTools.on('HeapProfiler.addHeapSnapshotChunk', ({ chunk }) => chunks.push(chunk))
  await devTools.send('HeapProfiler.collectGarbage')
  await devTools.send('HeapProfiler.takeHeapSnapshot')
  const { nodes, jsEventListeners } = await devTools.send('Memory.getDOMCounters')
  const pageListeners = [...(await eventsOf(devTools, 'window')), ...(await eventsOf(devTools, 'document'))]
  await devTools.detach()

  const heap = readHeapSnapshot(chunks.join(''))
  return {
    reactions: heap.filter(isLiveReaction).length,
    subscriptions: sum(heap.map(listenersOf)),
    pageListeners,
    domNodes: nodes,
    eventListeners: jsEventListeners,
    heapBytes: sum(heap.filter(isData).map(({ bytes }) => bytes)),
    objects: heap.filter(({ type }) => type === 'object' || type === 'closure').length,
  }
}

/** The events that are listened to on one of the objects that outlive every page, once for each listener. */
async function eventsOf(devTools: CDPSession, target: 'window' | 'document') {
  // The protocol hands out listeners only for an object of a named group.
  const { result } = await devTools.send('Runtime.evaluate', { expression: target, objectGroup: 'listeners' })
  const { listeners } = await devTools.send('DOMDebugger.getEventListeners', { objectId: result.objectId! })
  return listeners.map(({ type }) => `${target}: ${type}`).sort()
}

/** Leaves out what grows without the app's doing: compiled code, and the browser's own caches and records. */
const isData = ({ type, name }: HeapNode) =>
  type === 'native' ? /ArrayBufferData|ExternalStringData/.test(name) : type !== 'code'

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0)

/** The build shortens the names of classes, so their objects are told by their fields. */
const field = (node: HeapNode | undefined, name: string) =>
  node?.references.find(reference => reference.name === name)?.to

/** An observer view, `reaction`, `autorun` or `when` of MobX that still follows a value. */
const isLiveReaction = (node: HeapNode) =>
  field(node, 'onInvalidate_') && field(node, 'observing_')?.references.some(({ type }) => type === 'element')

/** Counts the listeners of a `Subscribers`: the phone's sensors, connection and lifecycle, and the app's own events. */
function listenersOf(node: HeapNode) {
  if (!field(field(node, '__proto__'), 'tell')) return 0
  // Its one `Set`, in a private field whose name the build shortens too, has a table of its members.
  const [table] = node.references.flatMap(({ to }) => field(to, 'table') ?? [])
  return table?.references.filter(({ to }) => to.type === 'closure').length ?? 0
}
