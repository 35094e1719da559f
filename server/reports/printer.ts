import { chromium, type Browser } from 'playwright-core';
import { PAGER_SCRIPT } from '@/store/report/html/paginate';
import { refuse } from '../core/refuse';
import { pagePolicy } from './pagePolicy';

const LIMIT_MS = 30_000;
const LAYOUT_MS = 10_000;

/** The page's own address while it is printed, which nobody else has. */
const PAGE = 'http://page.invalid/';

/** Pictures come from the service at this address, whatever host the page names. */
export async function print(html: string, address?: string): Promise<Uint8Array<ArrayBuffer>> {
  const browser = await launch();
  const limit = setTimeout(() => void browser.close(), LIMIT_MS);
  try {
    return await printWith(browser, html, address);
  } catch (error) {
    if (browser.isConnected() && (error as Error).name !== 'TimeoutError') throw error;
    return refuse(422, '这份报告太大，无法打印');
  } finally {
    clearTimeout(limit);
    await browser.close();
  }
}

async function printWith(browser: Browser, html: string, address?: string): Promise<Uint8Array<ArrayBuffer>> {
  const page = await browser.newPage();
  await page.route('**', async (route) => {
    const request = route.request();
    if (request.url() === PAGE) {
      const headers = { 'content-security-policy': pagePolicy('http: https:') };
      return route.fulfill({ body: html, contentType: 'text/html; charset=utf-8', headers });
    }
    const picture =
      address && request.resourceType() === 'image' && (await ownPicture(request.url(), address));
    return picture ? route.fulfill(picture) : route.abort();
  });
  await page.goto(PAGE);
  // One that was sent as it was written lays itself out first.
  if (html.includes(PAGER_SCRIPT)) {
    await page.locator('#doc').waitFor({ state: 'detached', timeout: LAYOUT_MS });
  }
  return new Uint8Array(await page.pdf({ preferCSSPageSize: true, printBackground: true }));
}

async function ownPicture(url: string, address: string) {
  const { pathname, search } = new URL(url);
  try {
    const picture = await fetch(address + pathname + search, { redirect: 'error' });
    const contentType = picture.headers.get('content-type') ?? '';
    if (!contentType.startsWith('image/')) return undefined;
    return { contentType, body: Buffer.from(await picture.arrayBuffer()) };
  } catch {
    // The page is printed without it.
    return undefined;
  }
}

async function launch() {
  try {
    return await chromium.launch({ executablePath: process.env.CHROMIUM ?? '/usr/bin/chromium' });
  } catch (error) {
    console.error(error);
    return refuse(501, '这台机器上没有可用的 Chromium，无法生成 PDF。请安装后重试。');
  }
}
