import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'tests/journeys',
  globalSetup: './server/testing/filledData.ts',
  fullyParallel: true,
  workers: 4,
  // Patience costs nothing where all goes well, and a busy machine needs it.
  timeout: 180_000,
  // A test that passes at the second try hides a fault.
  retries: 0,
  expect: { timeout: 30_000 },
  reporter: 'line',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    // Nobody watches: moving pictures and a film of every step would take half of the machine.
    // To see one go wrong: npm run journeys -- --trace on -g "part of its name"
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
    launchOptions: {
      executablePath: process.env.CHROMIUM || '/usr/bin/chromium',
      // Without a language that knows Chinese, downloads lose their names.
      env: { ...process.env, LANG: 'C.UTF-8' },
      args: [
        '--use-fake-device-for-media-stream',
        '--use-fake-ui-for-media-stream',
        '--allow-loopback-in-peer-connection',
        '--autoplay-policy=no-user-gesture-required',
      ],
    },
  },
});
