import { mkdtempSync } from 'node:fs';
import { chown, rm } from 'node:fs/promises';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { HTTPException } from 'hono/http-exception';
import { chromium, type BrowserContext } from 'playwright-core';
import { PAGER_SCRIPT } from '@/store/report/html/paginate';
import { refuse } from '../core/refuse';
import { pagePolicy } from './pagePolicy';

const NOBODY = 65534;

/** The page's own address while it is printed, which nobody else has. */
const PAGE = 'http://page.invalid/';

export type PrintOptions = {
  /** By which the print can be given up. */
  id: string;
  /** Pictures come from the service at this address, whatever host the page names. */
  address?: string;
  limitMs: number;
  isOfStranger: boolean;
};

/** Ends a print before it is done. */
const ends = new Map<string, (reason: Error) => void>();

export const giveUp = (id: string) => ends.get(id)?.(new Error('Nobody waits for this print any more'));

export async function print(
  html: string,
  { id, address, limitMs, isOfStranger }: PrintOptions,
): Promise<Uint8Array<ArrayBuffer>> {
  const folder = mkdtempSync(join(tmpdir(), 'print-'));
  const { promise: end, reject } = Promise.withResolvers<never>();
  ends.set(id, reject);
  const launched = launch(folder, { isOfStranger });
  try {
    const browser = await Promise.race([end, launched]);
    const tooLate = new HTTPException(503, { message: '打印用时太长，请稍后再试' });
    setTimeout(() => reject(tooLate), limitMs);
    return await Promise.race([end, printWith(browser, html, address)]);
  } finally {
    ends.delete(id);
    // Whoever waits need not wait for that.
    void close(folder, launched);
  }
}

async function close(folder: string, launched: Promise<BrowserContext>) {
  const browser = await launched.catch(() => undefined);
  await browser?.close();
  await rm(folder, { recursive: true, force: true, maxRetries: 5 });
}

async function printWith(
  browser: BrowserContext,
  html: string,
  address?: string,
): Promise<Uint8Array<ArrayBuffer>> {
  const page = await browser.newPage();
  // The whole print has its limit.
  page.setDefaultTimeout(0);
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
  if (html.includes(PAGER_SCRIPT)) await page.locator('#doc').waitFor({ state: 'detached' });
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

const EXECUTABLE = process.env.CHROMIUM ?? '/usr/bin/chromium';
const IS_ADMINISTRATOR = process.getuid?.() === 0;
const APART = {
  chromiumSandbox: true,
  executablePath: IS_ADMINISTRATOR ? join(import.meta.dirname, 'chromiumAsNobody.sh') : EXECUTABLE,
};

/**
 * Chromium keeps what it shows apart from the machine. Where a machine does not let it, pages of those whom we know are
 * printed all the same.
 */
async function launch(folder: string, { isOfStranger }: Pick<PrintOptions, 'isOfStranger'>) {
  if (IS_ADMINISTRATOR) await chown(folder, NOBODY, NOBODY);
  for (const how of isOfStranger ? [APART] : [APART, { executablePath: EXECUTABLE }]) {
    try {
      return await chromium.launchPersistentContext(folder, how);
    } catch (error) {
      console.error(error);
    }
  }
  return refuse(501, '这台机器上没有可用的 Chromium，无法生成 PDF。请安装后重试。');
}
