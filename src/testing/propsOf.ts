import type { ReactElement } from 'react'
import { type Entry, stack } from '../navigation/stack'

/** What the view of a page or dialog was opened with. */
export const propsOf = <Props>(entry: Entry) => (entry.view as ReactElement<Props>).props

export const topProps = <Props>() => propsOf<Props>(stack.top!)
