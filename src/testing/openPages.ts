import { isValidElement } from 'react'
import { stack } from '../navigation/stack'
import { pages } from '../screens/pages'

/** What the stack holds, the lowest first: a page of the table by its route, any other view as it is. */
export const openPages = () =>
  stack.entries.map(({ view }) => {
    const route = Object.entries(pages).find(([, page]) => isValidElement(view) && view.type === page.View)
    return route ? route[0] : view
  })
