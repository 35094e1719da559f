// How smooth a chart with a weighing for each day of a year stays under the finger, beside the same page at rest.
//   node --import ./server/register.mjs bench/yearChart.ts [folder of an exported standard edition]
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { recordMoment } from '@/body/weight/bodyRecord';

import { buildApp } from '../scripts/buildApp';
import { SAMPLE_USER } from '../server/sampleUser';
import { startServer } from '../server/start/startServer';

const DAYS = 365;
const DAY_MS = 86_400_000;
const WATCHED_MS = 4000;

const app = await startServer({
  webDir: process.argv[2] ?? (await buildApp('standard')),
  dataDir: mkdtempSync(path.join(tmpdir(), 'bench-')),
});
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const page = await openYear();

const chart = (await page.getByRole('slider').first().boundingBox())!;
const at = (part: number) => [chart.x + chart.width * part, chart.y + chart.height / 2] as const;
const atRest = await watch(page, () => page.waitForTimeout(WATCHED_MS));

await page.mouse.move(...at(0.5));
await page.mouse.down();
const reading = await watch(page, async () => {
  const end = Date.now() + WATCHED_MS;
  for (let step = 0; Date.now() < end; step++) {
    await page.mouse.move(...at(0.5 + 0.3 * Math.sin(step / 12)));
    await page.waitForTimeout(8);
  }
});
// A finger near the edge turns the year back.
await page.mouse.move(...at(0.04));
const turning = await watch(page, () => page.waitForTimeout(WATCHED_MS));
await page.mouse.up();

console.log(`${DAYS} weighings in one chart`);
for (const [name, seen] of Object.entries({ 'at rest': atRest, reading, turning })) {
  const share = Math.round((seen.frames / atRest.frames) * 100);
  console.log(
    `${name}: ${seen.frames.toFixed(1)} frames a second, ${share}% of those at rest; ` +
      `the longest wait for one ${seen.longest} ms`,
  );
}
await browser.close();
await app.close();

async function openYear(): Promise<Page> {
  const signIn = await fetch(`${app.url}/auth/v1/token?grant_type=password`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify({ email: SAMPLE_USER.email, password: SAMPLE_USER.password }),
  });
  const session = await signIn.text();
  const { access_token: token } = JSON.parse(session) as { access_token: string };
  for (let day = 0; day < DAYS; day++) {
    const moment = new Date(Date.now() - day * DAY_MS);
    const weight = Math.round((58 + 2 * Math.sin(day / 20)) * 10) / 10;
    await fetch(`${app.url}/api/v1/body-manage/records`, {
      method: 'POST',
      headers: { 'content-type': 'application/json', 'x-session': token },
      body: JSON.stringify({ ...recordMoment(moment), weight }),
    });
  }

  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'zh-CN' });
  await context.addInitScript((text) => localStorage.setItem('sb-127-auth-token', text), session);
  const opened = await context.newPage();
  await opened.goto(`${app.url}/body-manage`);
  await opened.getByRole('radio', { name: '年' }).click();
  await opened.getByText('最高').waitFor();
  // The scale, the ring and their notices have come to rest by then.
  await opened.waitForTimeout(12_000);
  return opened;
}

/** The frames that the browser drew while something went on. */
async function watch(watched: Page, act: () => Promise<void>) {
  await watched.evaluate(() => {
    const seen = { frames: [] as number[], isOver: false };
    Object.assign(window, { seen });
    const frame = (moment: number) => {
      seen.frames.push(moment);
      if (!seen.isOver) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  await act();
  return watched.evaluate(() => {
    const { seen } = window as unknown as { seen: { frames: number[]; isOver: boolean } };
    seen.isOver = true;
    const { frames } = seen;
    const waits = frames.slice(1).map((moment, index) => moment - frames[index]);
    return {
      frames: ((frames.length - 1) * 1000) / (frames.at(-1)! - frames[0]),
      longest: Math.round(Math.max(...waits)),
    };
  });
}
