// Whether a mirror that runs for weeks keeps its memory: a hundred customers' sessions, then a thousand clock ticks.
//   node --import ./server/register.mjs bench/mirror.ts [folder of an exported viroza edition]
import { mkdtempSync, readFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { chromium, type Page } from 'playwright-core';

import { buildApp } from '../scripts/buildApp';
import { startServer } from '../server/start/startServer';
import { attendSession, fileCustomer, hurry, logIn, press, wake } from '../tests/journeys/mirror';

const SESSIONS = 100;
/** The archive keeps the last twenty reports of a customer: only then can memory stay level. */
const WARM_UP = 20;
const TICKS = 1000;
const TICK_MS = 15_000;
/** Everything that the resting mirror does now and then comes this many times as often. */
const FASTER = 1000;

const dataDir = mkdtempSync(path.join(tmpdir(), 'bench-'));
const app = await startServer({ webDir: process.argv[2] ?? (await buildApp('viroza')), dataDir });
const browser = await chromium.launch({
  executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium',
  args: [
    '--use-fake-device-for-media-stream',
    '--use-fake-ui-for-media-stream',
    '--autoplay-policy=no-user-gesture-required',
  ],
});
const open = () =>
  browser.newPage({ viewport: { width: 1080, height: 1920 }, locale: 'zh-CN', reducedMotion: 'reduce' });

const store = await open();
await hurry(store, 50);
await store.goto(app.url);
await wake(store);
await logIn(store, lastMessage);
await fileCustomer(store, '沈知微');
await press(store, '关闭');
await compare(store, `${SESSIONS} sessions`, { rounds: SESSIONS, warmUp: WARM_UP, act: receive });

const clock = await open();
await clock.addInitScript((times) => {
  const repeat = window.setInterval;
  Object.assign(window, { setInterval: (work: () => void, ms: number) => repeat(work, ms / times) });
}, FASTER);
await clock.goto(app.url);
await clock.getByRole('button', { name: '轻触镜面唤醒' }).waitFor();
await compare(clock, `${TICKS} clock ticks`, {
  rounds: TICKS,
  warmUp: 200,
  act: () => clock.waitForTimeout(TICK_MS / FASTER),
});

await browser.close();
await app.close();

function lastMessage(): string {
  const lines = readFileSync(path.join(dataDir, 'outbox.log'), 'utf8').trim().split('\n');
  return JSON.parse(lines.at(-1)!).text;
}

/** One customer from the waking of the mirror to its rest. Every tenth has all photos taken. */
async function receive(round: number) {
  await press(store, '选择客户档案，开始接待');
  await press(store, '开始为 沈知微 辨证');
  await attendSession(store, { photos: round % 10 ? 'skipped' : 'taken' });
  await press(store, '存档');
  await press(store, '回到待机');
  await wake(store);
}

type Load = { rounds: number; warmUp: number; act: (round: number) => Promise<void> };

/** Tells how much more the page holds after all rounds than after the first few. */
async function compare(page: Page, name: string, { rounds, warmUp, act }: Load) {
  for (let round = 0; round < warmUp; round++) await act(round);
  const before = await weigh(page);
  for (let round = 0; round < rounds; round++) await act(round);
  const after = await weigh(page);
  const ratios = Object.entries(after).map(([part, size]) => `${part} × ${(size / before[part]).toFixed(2)}`);
  console.log(`${name}: ${ratios.join(', ')}`);
}

async function weigh(page: Page): Promise<Record<string, number>> {
  const inspector = await page.context().newCDPSession(page);
  await inspector.send('Performance.enable');
  await inspector.send('HeapProfiler.collectGarbage');
  const { metrics } = await inspector.send('Performance.getMetrics');
  await inspector.detach();
  const valueOf = (name: string) => metrics.find((metric) => metric.name === name)!.value;
  return { heap: valueOf('JSHeapUsedSize'), nodes: valueOf('Nodes'), listeners: valueOf('JSEventListeners') };
}
