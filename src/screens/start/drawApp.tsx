import { createRoot } from 'react-dom/client'
import { stack } from '../../navigation/stack'
import { Splash } from './Splash'
import { SplashScreen } from './SplashScreen'

/** Draws the app from its first page on, and answers that page's entry. */
export function drawApp(root: HTMLElement) {
  // Imported directly: the table of pages would make the first page wait for one more request.
  const splash = stack.reset(<SplashScreen />)
  createRoot(root).render(<Splash />)
  return splash
}
