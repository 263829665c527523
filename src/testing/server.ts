import { fileURLToPath } from 'node:url'
import { vi } from 'vitest'
import { startServer } from '../../server/main'
import { testContent, testDrawing } from '../../server/testContent'

const recordingsFolder = fileURLToPath(new URL('../../server/test_recordings', import.meta.url))

/** The content server of this test file, with the small test content. Each test finds it reset. */
export const server = await startServer({
  port: 0,
  content: testContent,
  media: { draw: testDrawing, recordingsFolder },
})

vi.stubEnv('QUENVALDE_API_URL', `${server.url}/api/`)
