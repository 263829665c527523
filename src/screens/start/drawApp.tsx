import { createRoot } from 'react-dom/client'
import { stack } from '../../navigation/stack'
import { Splash } from './Splash'
import { SplashScreen } from './SplashScreen'

/** Draws the app from its first page on. */
export function drawApp(root: HTMLElement) {
  stack.reset(<SplashScreen />)
  createRoot(root).render(<Splash />)
}
