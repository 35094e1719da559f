import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: 'tests/journeys',
  fullyParallel: true,
  workers: 4,
  // Patience costs nothing where all goes well, and a busy machine needs it.
  timeout: 180_000,
  expect: { timeout: 30_000 },
  reporter: 'line',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'zh-CN',
    timezoneId: 'Asia/Shanghai',
    screenshot: 'only-on-failure',
    trace: 'retain-on-failure',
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
