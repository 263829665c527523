import { createElement } from 'react'
import { createRoot } from 'react-dom/client'

// What the app loads before its museums home shows.
await Promise.all([import('../src/screens/start/drawApp'), import('../src/screens/home/DWidget')])
createRoot(document.getElementById('root')!).render(createElement('main'))
