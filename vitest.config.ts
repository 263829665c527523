import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['{src,server,scripts,desk}/**/*.test.{ts,tsx}'],
    setupFiles: ['src/testing/setup.ts'],
    // Many tests provoke a failure that the app logs. The log shows only for a test that fails.
    silent: 'passed-only',
    // No test inherits another's spies, recorded calls or globals; setup.ts ends its fake timers.
    restoreMocks: true,
    clearMocks: true,
    unstubGlobals: true,
    // The first test or hook that opens a page compiles that page's code, which takes its time on a busy machine.
    hookTimeout: 60_000,
    testTimeout: 30_000,
  },
})
