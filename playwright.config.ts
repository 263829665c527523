import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: 'tests',
  fullyParallel: true,
  forbidOnly: Boolean(process.env.CI),
  // A busy computer may miss a time limit once; a journey that needed a second try is told as flaky.
  retries: process.env.CI ? 1 : 0,
  // Browsers without a graphics card keep a computer busy, and other work may run beside them.
  timeout: 90_000,
  expect: { timeout: 20_000 },
  reporter: [['list']],
  use: {
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    locale: 'en-GB',
    // A trace doubles a journey's time. To get one of the first try: `npx playwright test --trace on`.
    trace: 'on-first-retry',
    launchOptions: {
      executablePath: process.env.CHROMIUM_PATH || undefined,
      // Without a graphics card Chromium would imitate one, which costs more than drawing plainly.
      args: [
        '--disable-background-networking',
        '--disable-component-update',
        '--no-first-run',
        '--disable-gpu',
      ],
    },
  },
})
