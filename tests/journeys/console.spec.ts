import { existsSync, readFileSync } from 'node:fs';
import path from 'node:path';

import type { Browser, FrameLocator, Locator, Page } from '@playwright/test';
import jsQR from 'jsqr';
import sharp from 'sharp';

import { expect, test, type RunningApp } from './app';
import { attendSession, hurry, logIn, press, receive, wake } from './mirror';

test.use({ variant: 'viroza', viewport: { width: 1080, height: 1920 } });
test.setTimeout(300_000);

/** Every picture of a page that did not load. */
const missingPictures = (page: Page) =>
  page.locator('img').evaluateAll(async (pictures) => {
    const loads = (pictures as HTMLImageElement[]).map((picture) =>
      picture.decode().then(
        () => [],
        () => [picture.src],
      ),
    );
    return (await Promise.all(loads)).flat();
  });

const photosIn = (paper: FrameLocator) =>
  paper
    .locator('img[src*="/uploads/"]')
    .evaluateAll((pictures) => (pictures as HTMLImageElement[]).map(({ src }) => src));

test('a store receives two customers, one after the other', async ({ page, app, browser }) => {
  await hurry(page, 8);
  await page.goto('/');
  await wake(page);
  await logIn(page, (phone) => app.lastMessageTo(phone));

  await press(page, '选择客户档案，开始接待');
  await press(page, '手动建档');
  await page.getByLabel('姓名').fill('沈知微');
  await page.getByRole('radio', { name: '农历' }).click();
  await page.getByLabel('农历年').fill('1990');
  await page.getByRole('radiogroup', { name: '农历月' }).getByText('闰五月').click();
  await page.getByRole('radiogroup', { name: '农历日' }).getByText('廿三').click();
  await page.getByLabel('出生时刻').fill('08:30');
  await expect(page.getByText('换算公历 1990-07-15 08:30')).toBeVisible();
  await press(page, '建档并接待');
  await press(page, '开始辨证');

  await attendSession(page, { photos: 'taken' });
  const paper = page.frameLocator('iframe');
  await expect(paper.getByText('沈知微').first()).toBeVisible();
  const photos = await photosIn(paper);
  expect(photos).toHaveLength(9);
  // Before the mirror gives the paper up and shows the report without its sheets.
  await expect(page.getByText('正在渲染报告…')).toBeHidden({ timeout: 15_000 });

  const download = page.waitForEvent('download');
  await press(page, '下载 PDF');
  const file = await download;
  expect(file.suggestedFilename()).toMatch(/^澄岚康养报告_沈知微_.*\.pdf$/);
  expect(readFileSync(await file.path(), 'latin1')).toMatch(/^%PDF/);

  await press(page, '二维码分享');
  const link = await page.getByText(/^http\S+\/r\/\S+$/).innerText();
  const phone = await browser.newPage();
  await phone.goto(link);
  await expect(phone.getByText('沈知微').first()).toBeVisible();
  await expect(phone.locator('img[src*="/shot/"]')).toHaveCount(9);
  expect(await missingPictures(phone)).toEqual([]);

  await press(page, '完成');
  await press(page, '存档');
  await press(page, '留 30 天');
  await expect(page.getByText('报告已存档')).toBeVisible();
  await expect(page.locator('body')).not.toContainText('沈知微');
  await press(page, '回到待机');
  await expect(page.getByText('1 位客户 · 0 位已授权 · 1 份报告')).toBeVisible();

  await wake(page);
  await receive(page, '顾长风');
  await attendSession(page, { photos: 'skipped' });
  await expect(paper.getByText('顾长风').first()).toBeVisible();
  expect((await photosIn(paper)).filter((photo) => photos.includes(photo))).toEqual([]);
  for (const place of [page.locator('body'), paper.locator('body')]) {
    await expect(place).not.toContainText('沈知微');
    await expect(place).not.toContainText(link);
  }
});

test('a session outlives the network and the login, and its report a restart', async ({
  page,
  app,
  context,
}) => {
  await hurry(page, 8);
  await page.goto('/');
  await wake(page);
  await logIn(page, (phone) => app.lastMessageTo(phone));
  await receive(page, '沈知微');
  await page.getByText('3/9', { exact: true }).waitFor();
  await context.setOffline(true);
  await expect(page.getByText('连不上门店服务')).toBeVisible({ timeout: 60_000 });

  await context.setOffline(false);
  const questions = '**/store-inquiry/questions';
  await page.route(questions, (route) => route.fulfill({ status: 401 }));
  await press(page, '从这一步继续');
  await expect(page.getByRole('button', { name: '去登录门店' })).toBeVisible();

  await page.unroute(questions);
  await press(page, '从这一步继续');
  await attendSession(page, { photos: 'taken' });
  await expect(page.frameLocator('iframe').locator('img[src*="/uploads/"]')).toHaveCount(9);
  await page.reload();
  await expect(page.getByText('1 位客户 · 0 位已授权 · 1 份报告')).toBeVisible();
});

test('a store member and a customer let the mirror in by scanning its codes', async ({
  page,
  app,
  browser,
}) => {
  await hurry(page, 8);
  await page.goto('/');
  await wake(page);
  const phone = await openPhone(browser, app);

  await press(page, '门店');
  await press(page, '生成授权登录二维码');
  await scan(phone, page.getByRole('img', { name: '授权登录二维码' }));
  await press(phone, '确认绑定并登录');
  await expect(phone.getByText('这台镜子已绑定并会自动登录')).toBeVisible();
  await expect(page.getByText('本机已绑定')).toBeVisible();
  await press(page, '关闭');

  await press(page, '选择客户档案，开始接待');
  await press(page, '出示授权码');
  await scan(phone, page.getByRole('img', { name: '授权二维码' }));
  await press(phone, '确认授权');
  await expect(phone.getByText('授权已完成')).toBeVisible();
  await expect(page.getByText('已授权 · 可读健康数据')).toBeVisible();
  await press(page, '关闭');
  await press(page, '回到待机');
  await expect(page.getByText('1 位客户 · 1 位已授权 · 0 份报告')).toBeVisible();
});

/** The phone edition, on the backend of the mirror. */
async function openPhone(browser: Browser, app: RunningApp): Promise<Page> {
  const files = path.resolve(__dirname, '../../dist/standard-web');
  const context = await browser.newContext({
    baseURL: app.url,
    storageState: await app.signedIn(),
    viewport: { width: 390, height: 844 },
  });
  await context.route('**', (route) => {
    const request = route.request();
    const { pathname } = new URL(request.url());
    const file = path.join(files, request.isNavigationRequest() ? 'index.html' : decodeURI(pathname));
    return existsSync(file) ? route.fulfill({ path: file }) : route.continue();
  });
  return context.newPage();
}

/** Opens what the code on the mirror says, as the phone's scanner does. */
async function scan(phone: Page, code: Locator) {
  const picture = sharp(await code.screenshot())
    .ensureAlpha()
    .raw();
  const { data, info } = await picture.toBuffer({ resolveWithObject: true });
  const ticket = jsQR(new Uint8ClampedArray(data), info.width, info.height)!.data;
  await phone.goto(`/viroza-auth?ticket=${encodeURIComponent(ticket)}`);
}
