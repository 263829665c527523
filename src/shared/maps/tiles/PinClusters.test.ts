/*
 * Checks where a tap on a cluster leads, that it opens the cluster, and which pins share a heap at
 * the highest zoom. The tests use the real grouping, without a map.
 */
import { expect, test } from 'vitest'
import { maxZoom } from '../../../geometry/bounds'
import { clusterLevel, PinClusters } from './PinClusters'

const at = (latitude: number, longitude: number) => ({ latitude, longitude })
/**
 * These bounds hold every pin used below, so none is missing for lying out of view.
 */
const shownAt = (clusters: PinClusters, zoom: number) =>
  clusters.within([at(30, 20), at(45, 30)], clusterLevel(zoom))

function tapOnlyCluster(clusters: PinClusters, zoom: number) {
  const [item, ...others] = shownAt(clusters, zoom)
  if (item.kind !== 'cluster' || others.length > 0) throw new Error('Expected all pins in one cluster')
  return clusters.cameraFor(item.id)
}

// The third pin, 0.3 degrees north of the first, doesn't lower the zoom: only indexes 0 and 3
// count.
test('a tapped cluster leads to its first pin, at the zoom that fits its first and its last one', () => {
  const clusters = new PinClusters([at(38, 23.7), at(38.001, 23.7), at(38.3, 23.9), at(38.02, 23.74)])
  expect(tapOnlyCluster(clusters, 5)).toEqual({ center: at(38, 23.7), zoom: expect.closeTo(12.0426, 4) })
})

test.each([
  ['whose pins lie on one spot', [at(38, 23.7), at(38, 23.7)]],
  ['whose first pin lies between the others', [at(38, 23.7), at(38, 23.69), at(38, 23.71)]],
  ['whose second pin holds the others together', [at(38, 23.695), at(38, 23.7), at(38, 23.705)]],
])('a tap opens a cluster %s', (_, places) => {
  const clusters = new PinClusters(places)
  const { zoom } = tapOnlyCluster(clusters, 5)
  // Two pins on one spot never split below the top level, so there the zoom is capped at
  // `maxZoom`, where they stand alone.
  expect(zoom).toBeLessThanOrEqual(maxZoom)
  expect(shownAt(clusters, zoom).length).toBeGreaterThan(1)
})

test('at the highest zoom only pins that would hide each other make a heap', () => {
  // The third is 9 m from the first, the second 35 m.
  const places = [at(38, 23.7), at(38, 23.7004), at(38, 23.7001)]
  expect(shownAt(new PinClusters(places, { makesHeaps: true }), maxZoom)).toMatchObject([
    { kind: 'heap', indexes: [0, 2] },
    { kind: 'pin', index: 1 },
  ])
})
