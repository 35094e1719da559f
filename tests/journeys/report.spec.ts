import { expect, test, type Page } from '@playwright/test';

import { withBody, withHandback } from '@/store/console/report/paper/handback';
import { extremeVisit } from '@/store/report/fixtures/extremeVisit';
import { fullVisit } from '@/store/report/fixtures/fullVisit';
import { sparseVisit } from '@/store/report/fixtures/sparseVisit';
import { docToHtml } from '@/store/report/html/docToHtml';
import { buildReportDoc } from '@/store/report/model/buildReportDoc';

test.use({ viewport: { width: 794, height: 1123 } });

/** The sheets after the cover, as a reader finds them. */
const readSheets = (page: Page) =>
  page.locator('.sheet:not(.sheet-cover)').evaluateAll((sheets) =>
    sheets.map((sheet) => {
      const blocks = [...sheet.querySelectorAll('.sheet-body > *')].filter((block) => block.clientHeight > 0);
      const foot = sheet.querySelector('.sheet-no')!;
      return {
        number: Number(foot.querySelector('b')!.textContent),
        isFilled: blocks.length > 0,
        endsInHeading: Boolean(blocks.at(-1)?.matches('.chapter, .section, .sub, .subrow')),
        reachesFoot: blocks.at(-1)!.getBoundingClientRect().bottom > foot.getBoundingClientRect().top,
        headings: [...sheet.querySelectorAll('.chapter-tag, .page-h, .section')].map(
          (one) => one.textContent,
        ),
      };
    }),
  );

for (const [name, visit] of Object.entries({ fullVisit, sparseVisit, extremeVisit })) {
  test(`${name} lies on whole A4 sheets that its contents page knows`, async ({ page }) => {
    await page.setContent(docToHtml(buildReportDoc(visit), { onDevice: true }));
    await expect(page.locator('#doc')).toHaveCount(0);
    await expect(page.locator('.sheet-cover')).toHaveCount(1);

    const sheets = await readSheets(page);
    for (const [i, sheet] of sheets.entries())
      expect(sheet).toMatchObject({
        number: i + 2,
        isFilled: true,
        endsInHeading: false,
        reachesFoot: false,
      });

    const contents = await page.locator('.toc-r').evaluateAll((rows) =>
      rows.map((row) => {
        const [no, title, number] = [...row.children].map((cell) => cell.textContent);
        return { title: no === '附' ? '温馨提示' : title, number: Number(number) };
      }),
    );
    for (const { title, number } of contents) expect(sheets[number - 2].headings.join()).toContain(title);
  });
}

test('a practice that does not fit goes on below its name on the next sheet, and loses nothing', async ({
  page,
}) => {
  const html = docToHtml(buildReportDoc(fullVisit), { onDevice: true });
  await page.setContent(html);
  await expect(page.locator('#doc')).toHaveCount(0);
  const rests = page.locator('.w6.rest');
  expect(await rests.count()).toBeGreaterThan(0);
  for (const rest of await rests.all()) await expect(rest).toContainText('（续）');
  await expect(page.locator('.w6-step')).toHaveCount(html.split('class="w6-step"').length - 1);
});

test('a report that lies on its sheets stays as it is when it is opened again', async ({ page }) => {
  await page.setContent(docToHtml(buildReportDoc(sparseVisit)));
  await expect(page.locator('#doc')).toHaveCount(0);
  const sheets = await readSheets(page);
  await page.setContent(await page.content());
  await page.waitForTimeout(200);
  expect(await readSheets(page)).toEqual(sheets);
});

test('a report that is not shown yet waits with its sheets', async ({ page }) => {
  await page.setContent('<iframe hidden width="794" height="1000"></iframe>');
  const frame = page.locator('iframe');
  const report = docToHtml(buildReportDoc(sparseVisit));
  await frame.evaluate((element, html) => element.setAttribute('srcdoc', html), report);
  await page.waitForTimeout(500);
  await frame.evaluate((element) => element.removeAttribute('hidden'));
  await expect(page.frameLocator('iframe').locator('#doc')).toHaveCount(0);
  expect(await page.frameLocator('iframe').locator('.sheet').count()).toBeGreaterThan(8);
});

test('what a mirror has laid out flows to the width of a phone, and still prints on sheets', async ({
  page,
  context,
}) => {
  const report = docToHtml(buildReportDoc(fullVisit));
  const app = '<script>ReactNativeWebView = { postMessage() {} }</script>';
  await page.setContent(withHandback(report).replace('<head>', `<head>${app}`));
  await expect(page.locator('#doc')).toHaveCount(0);
  const body = await page.evaluate(() => document.body.innerHTML);

  const phone = await context.newPage();
  await phone.setViewportSize({ width: 390, height: 844 });
  const errors: Error[] = [];
  phone.on('pageerror', (error) => errors.push(error));
  await phone.setContent(withBody(report, body));
  await phone.waitForTimeout(200);
  const measure = () =>
    phone.evaluate(() => ({
      page: document.documentElement.scrollWidth,
      sheet: Math.round(document.querySelector('.sheet')!.getBoundingClientRect().width),
      type: parseFloat(getComputedStyle(document.querySelector('.sheet .body')!).fontSize),
    }));
  expect(await measure()).toEqual({ page: 390, sheet: 390, type: expect.closeTo(16.6, 0) });
  await phone.emulateMedia({ media: 'print' });
  expect(await measure()).toMatchObject({ sheet: 794, type: 13.4 });
  expect(errors).toEqual([]);
});
