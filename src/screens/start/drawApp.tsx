import { createRoot } from 'react-dom/client'
import { stack } from '../../navigation/stack'
import { pages } from '../pages'
import { Splash } from './Splash'

/** Draws the app from its first page on. */
export async function drawApp(root: HTMLElement) {
  await pages['/'].load()
  stack.reset(pages['/']())
  createRoot(root).render(<Splash />)
}
