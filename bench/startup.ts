// How long until the first text stands on the screen, beside an empty app of the same SDK.
//   node --import ./server/register.mjs bench/startup.ts [viroza|standard|auto]
import { mkdtempSync } from 'node:fs';
import { tmpdir } from 'node:os';
import path from 'node:path';

import { chromium } from 'playwright-core';

import type { BuildVariant } from '@/core/config/variant';

import { buildApp, exportProject } from '../scripts/buildApp';
import { startServer } from '../server/start/startServer';

const RUNS = 15;

const variant = (process.argv[2] ?? 'viroza') as BuildVariant;
const emptyDir = path.join(tmpdir(), 'empty-app');
await exportProject(path.join(import.meta.dirname, 'emptyApp'), emptyDir, 'web');

const serve = (webDir: string) =>
  startServer({ webDir, port: 0, dataDir: mkdtempSync(path.join(tmpdir(), 'bench-')) });
const empty = await serve(emptyDir);
const ours = await serve(await buildApp(variant));

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const times: Record<'empty' | 'ours', number[]> = { empty: [], ours: [] };
for (let run = 0; run < RUNS; run++) {
  // Side by side, so that whatever else the machine does falls on both.
  times.empty.push(await firstText(empty.url));
  times.ours.push(await firstText(ours.url));
}
await browser.close();
await Promise.all([empty.close(), ours.close()]);

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1];
const [base, own] = [median(times.empty), median(times.ours)];
console.log(
  `empty app ${Math.round(base)} ms, ${variant} ${Math.round(own)} ms: ${(own / base).toFixed(2)} times`,
);

/** Milliseconds from the navigation to the first painted text, without anything cached. */
async function firstText(url: string): Promise<number> {
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'zh-CN' });
  const page = await context.newPage();
  await page.addInitScript(() => {
    const look = () => {
      const text = document.getElementById('root')?.innerText.trim();
      if (text) requestAnimationFrame(() => Object.assign(window, { firstTextAt: performance.now() }));
      else requestAnimationFrame(look);
    };
    requestAnimationFrame(look);
  });
  await page.goto(url);
  const at = await page.waitForFunction(() => (window as { firstTextAt?: number }).firstTextAt);
  const value = Number(await at.jsonValue());
  await context.close();
  return value;
}
