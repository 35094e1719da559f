// Prints the sample reports to dist/reports: a full visit, one that knows only a name, one at every limit, and those of
// people who need another one than most. `npm run report -- full child` prints just these.
import { existsSync, mkdirSync } from 'node:fs';
import { chromium } from 'playwright-core';

import { extremeVisit } from '@/store/report/fixtures/extremeVisit';
import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { sparseVisit } from '@/store/report/fixtures/sparseVisit';
import { VARIED_VISITS } from '@/store/report/fixtures/variedVisits';
import { docToHtml } from '@/store/report/html/docToHtml';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';

const VISITS = { full: fullVisit, sparse: sparseVisit, extreme: extremeVisit, ...VARIED_VISITS };

const folder = 'dist/reports';
mkdirSync(folder, { recursive: true });

const browser = await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
const context = await browser.newContext();
// The pictures come from the service, which need not run for this.
await context.route('**/api/v1/assets/**', (route) => {
  const path = `server/pictures/${route.request().url().split('/api/v1/assets/')[1]}`;
  return existsSync(path) ? route.fulfill({ path }) : route.abort();
});
const wanted = process.argv.slice(2);
for (const [name, visit] of Object.entries(VISITS)) {
  if (wanted.length && !wanted.includes(name)) continue;
  const page = await context.newPage();
  await page.setContent(docToHtml(buildReportDoc(visit, new Date(visit.report.at)), { onDevice: true }));
  await page.locator('#doc').waitFor({ state: 'detached' });
  const path = `${folder}/${name}.pdf`;
  await page.pdf({ path, preferCSSPageSize: true, printBackground: true });
  console.log(`${path}: ${await page.locator('.sheet').count()} pages`);
  await page.close();
}
await browser.close();
