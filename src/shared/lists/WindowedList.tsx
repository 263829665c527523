import { styled } from '@mui/material/styles'
import { type ReactNode, useLayoutEffect, useRef, useState } from 'react'
import { maxListWidth } from '../theme'
import { thinScrollbar } from '../thinScrollbar'

interface WindowedListProps<Item> {
  items: readonly Item[]
  keyOf: (item: Item) => string
  /** From a row's width, the same for every row: nothing has to be measured while the list scrolls. */
  rowHeight: (width: number) => number
  /** Draws a row. What it draws must be an observer to follow a state. */
  row: (item: Item) => ReactNode
  /** Room below the last row, for what floats over the list. */
  endSpace?: number
  /** The list goes back to its top when this changes. */
  startOver?: unknown
}

/** Rows that are drawn above and below those in sight, so that a fast finger meets no empty ones. */
const spareRows = 3

const Scroller = styled('div')({ height: '100%', overflowY: 'auto', contain: 'strict', ...thinScrollbar })
const Rows = styled('ul')({ position: 'relative', margin: 0, padding: 0, listStyle: 'none' })
const Row = styled('li')({
  position: 'absolute',
  inset: '0 0 auto',
  contain: 'layout style',
  maxWidth: maxListWidth,
  marginInline: 'auto',
})

/** A list of any length of which only the rows in sight, and a few beside them, are drawn. */
export function WindowedList<Item>(props: WindowedListProps<Item>) {
  const { items, keyOf, rowHeight, row, endSpace = 0, startOver } = props
  const scroller = useRef<HTMLDivElement>(null)
  const [size, setSize] = useState({ width: 0, height: 0 })
  const [firstInSight, setFirstInSight] = useState(0)

  useLayoutEffect(() => {
    const element = scroller.current!
    const measure = () => setSize({ width: element.clientWidth, height: element.clientHeight })
    measure()
    const observer = new ResizeObserver(measure)
    observer.observe(element)
    return () => observer.disconnect()
  }, [])
  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself is the reason
  useLayoutEffect(() => {
    scroller.current!.scrollTop = 0
    // The scroll event comes a frame late, and that frame would show no rows.
    setFirstInSight(0)
  }, [startOver])

  const height = rowHeight(Math.min(size.width, maxListWidth))
  const first = Math.max(0, firstInSight - spareRows)
  const end = size.height === 0 ? 0 : firstInSight + Math.ceil(size.height / height) + 1 + spareRows
  return (
    <Scroller
      ref={scroller}
      onScroll={event => setFirstInSight(Math.floor(event.currentTarget.scrollTop / height))}
    >
      <Rows style={{ height: items.length * height + endSpace }}>
        {items.slice(first, end).map((item, place) => (
          <Row
            key={keyOf(item)}
            aria-setsize={items.length}
            aria-posinset={first + place + 1}
            style={{ height, transform: `translateY(${(first + place) * height}px)` }}
          >
            {row(item)}
          </Row>
        ))}
      </Rows>
    </Scroller>
  )
}
