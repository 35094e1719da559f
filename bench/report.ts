// How long the full sample report takes: from its document to markup, and in Chromium from there to sheets.
//   node --import ./server/register.mjs bench/report.ts
import { chromium } from 'playwright-core';

import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { docToHtml } from '@/store/report/html/docToHtml';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';

const RUNS = 9;
const median = (times: number[]) => `${times.toSorted((a, b) => a - b)[RUNS >> 1].toFixed(0)} ms`;

const doc = buildReportDoc(fullVisit);
const writing = Array.from({ length: RUNS }, () => {
  const start = performance.now();
  docToHtml(doc, { onDevice: true });
  return performance.now() - start;
});

const body = docToHtml(doc, { onDevice: true });
const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const sheets: number[] = [];
for (let run = 0; run < RUNS; run += 1) {
  const page = await browser.newPage({ viewport: { width: 794, height: 1123 } });
  await page.route('**', (route) => route.fulfill({ contentType: 'text/html', body }));
  await page.goto('http://report.test/');
  await page.waitForFunction(() => !document.getElementById('doc'));
  sheets.push(await page.evaluate(() => performance.now()));
  await page.close();
}
await browser.close();

console.log(`written in ${median(writing)}, loaded and on sheets after ${median(sheets)}`);
