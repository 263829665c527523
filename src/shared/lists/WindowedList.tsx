import { styled } from '@mui/material/styles'
import { useVirtualizer } from '@tanstack/react-virtual'
import { type ReactNode, useCallback, useLayoutEffect, useMemo, useRef } from 'react'
import { maxListWidth } from '../theme'
import { thinScrollbar } from '../thinScrollbar'
import { uniqueKeys } from '../uniqueKeys'
import { useSizeOf } from '../useSizeOf'

interface WindowedListProps<Item> {
  items: readonly Item[]
  /** Should stay the same function: with another one, the places of all rows are worked out again. Items may share a key. */
  keyOf: (item: Item) => string
  /** A row's height from its width; of rows that `grow`, the usual height. */
  rowHeight: (width: number) => number
  /** Each row is as high as what it holds, and is measured when it is drawn. */
  grow?: boolean
  /** Draws a row. What it draws must be an observer to follow a state. */
  row: (item: Item, index: number) => ReactNode
  /** Leaves room below the last row for what floats over the list: the code button or the undo bar. */
  hasEndSpace?: boolean
  /** The list goes back to its top when this changes. */
  startOver?: unknown
}

/** Rows that are drawn above and below those in sight, so that a fast finger meets no empty ones. */
const spareRows = 3

/** As high as the code button reaches on the homes, where it stands highest above a list's end. */
const endSpace = 'calc(76px + env(safe-area-inset-bottom))'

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
  const { items, keyOf, rowHeight, grow = false, row, hasEndSpace, startOver } = props
  const scroller = useRef<HTMLDivElement>(null)
  const height = rowHeight(Math.min(useSizeOf(scroller)?.width ?? maxListWidth, maxListWidth))
  const keys = useMemo(() => uniqueKeys(items.map(keyOf)), [items, keyOf])
  const virtualizer = useVirtualizer({
    count: items.length,
    // biome-ignore lint/correctness/useExhaustiveDependencies: only a new function has the places worked out again
    getItemKey: useCallback((index: number) => keys[index], [keys, height]),
    getScrollElement: () => scroller.current,
    estimateSize: () => height,
    overscan: spareRows,
  })

  // biome-ignore lint/correctness/useExhaustiveDependencies: the change itself is the reason
  useLayoutEffect(() => {
    const element = scroller.current!
    if (element.scrollTop === 0) return
    element.scrollTop = 0
    // The browser's own scroll event comes a frame late, and that frame would show no rows.
    queueMicrotask(() => element.dispatchEvent(new Event('scroll')))
  }, [startOver])

  return (
    <Scroller ref={scroller} style={{ paddingBottom: hasEndSpace ? endSpace : 0 }}>
      <Rows style={{ height: virtualizer.getTotalSize() }}>
        {virtualizer.getVirtualItems().map(({ key, index, start }) => (
          <Row
            key={key}
            ref={grow ? virtualizer.measureElement : undefined}
            data-index={index}
            aria-setsize={items.length}
            aria-posinset={index + 1}
            style={{ height: grow ? undefined : height, transform: `translateY(${start}px)` }}
          >
            {row(items[index], index)}
          </Row>
        ))}
      </Rows>
    </Scroller>
  )
}
