import { defineConfig } from '@playwright/test'

export default defineConfig({
  testDir: '.',
  // Each road has a back end of its own, so that none meets what another left behind.
  workers: 4,
  fullyParallel: true,
  timeout: 120_000,
  // Enough on a busy machine too; a road that passes never waits so long.
  expect: { timeout: 20_000 },
  // A tap can get lost on a crowded machine. `npm test` names what passed only the second time.
  retries: 1,
  reporter: 'line',
  outputDir: '../test-results',
  use: {
    viewport: { width: 360, height: 800 },
    locale: 'de-CH',
    timezoneId: 'Europe/Zurich',
    colorScheme: 'dark',
    // No finger taps what is still on its way; a browser's does, and misses.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      args: [
        '--disable-quic',
        '--disable-background-networking',
        // A camera and a microphone of its own, which nobody has to allow.
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        // Two windows of one machine find each other by its plain address.
        '--disable-features=WebRtcHideLocalIpsWithMdns',
      ],
    },
  },
})
