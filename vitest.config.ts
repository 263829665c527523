import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['{src,server,scripts,desk}/**/*.test.{ts,tsx}'],
    setupFiles: ['src/testing/setup.ts'],
    // No test inherits another's spies, recorded calls or globals; setup.ts ends its fake timers.
    restoreMocks: true,
    clearMocks: true,
    unstubGlobals: true,
    // Some load most of the app first, which takes its time on a busy machine.
    hookTimeout: 60_000,
  },
})
