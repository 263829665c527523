/*
 * Renders the desk at once, then starts its polling, whose first results fill the page.
 */
import { configure } from 'mobx'
import { createRoot } from 'react-dom/client'
import { inBackground } from '../src/platform/reportFailure'
import { Desk } from './Desk'
import { DeskState } from './DeskState'

// Components and code after an `await` set the state directly, outside MobX actions.
configure({ enforceActions: 'never' })

const desk = new DeskState()
createRoot(document.getElementById('root')!).render(<Desk desk={desk} />)
inBackground('Starting the desk', desk.start())
