import { createRoot } from 'react-dom/client'
import { stack } from '../../navigation/stack'
import { pages } from '../pages'
import { Splash } from './Splash'

/** Draws the app from its first page on, and answers that page's entry. */
export async function drawApp(root: HTMLElement) {
  await pages['/'].load()
  const splash = stack.reset(pages['/']())
  createRoot(root).render(<Splash />)
  return splash
}
