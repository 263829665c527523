/** V8's format: nodes and edges are rows of numbers in two flat lists, and `meta` names their columns. */
interface SnapshotFile {
  snapshot: {
    meta: { node_fields: string[]; node_types: [string[]]; edge_fields: string[]; edge_types: [string[]] }
  }
  nodes: number[]
  edges: number[]
  strings: string[]
}

export interface HeapNode {
  /** "object", "closure", "string", "code" and so on. */
  type: string
  name: string
  bytes: number
  /** What it refers to. An array's elements and a table's entries have their index as the name. */
  references: { type: string; name: string; to: HeapNode }[]
}

/** The nodes of a heap snapshot, linked to each other. */
export function readHeapSnapshot(json: string): HeapNode[] {
  const { snapshot, nodes, edges, strings }: SnapshotFile = JSON.parse(json)
  const {
    node_fields: nodeFields,
    node_types: nodeTypes,
    edge_fields: edgeFields,
    edge_types: edgeTypes,
  } = snapshot.meta
  const ofNode = (row: number, field: string) => nodes[row * nodeFields.length + nodeFields.indexOf(field)]
  const ofEdge = (row: number, field: string) => edges[row * edgeFields.length + edgeFields.indexOf(field)]

  const heap = Array.from(
    { length: nodes.length / nodeFields.length },
    (_, row): HeapNode => ({
      type: nodeTypes[0][ofNode(row, 'type')],
      name: strings[ofNode(row, 'name')],
      bytes: ofNode(row, 'self_size'),
      references: [],
    }),
  )
  let edge = 0
  for (const [row, { references }] of heap.entries()) {
    for (const end = edge + ofNode(row, 'edge_count'); edge < end; edge++) {
      const type = edgeTypes[0][ofEdge(edge, 'type')]
      const name = ofEdge(edge, 'name_or_index')
      references.push({
        type,
        name: type === 'element' || type === 'hidden' ? String(name) : strings[name],
        to: heap[ofEdge(edge, 'to_node') / nodeFields.length],
      })
    }
  }
  return heap
}
