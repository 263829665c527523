import { defineConfig } from 'vitest/config'

export default defineConfig({
  test: {
    include: ['{src,server,scripts}/**/*.test.{ts,tsx}'],
    setupFiles: ['src/testing/setup.ts'],
    // Some load most of the app first, which takes its time on a busy machine.
    hookTimeout: 60_000,
  },
})
