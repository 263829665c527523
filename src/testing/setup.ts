// Runs before each test file is imported, so that the app's modules find the server's address.
import { configure } from 'mobx'
import { afterAll, afterEach, beforeEach, vi } from 'vitest'
import { server } from './server'

configure({ enforceActions: 'never' })

beforeEach(() => server.state.reset())
afterEach(() => void vi.useRealTimers())
afterAll(() => server.close())
