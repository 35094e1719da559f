import { Hono } from 'hono';
import { originOf } from '../core/caller';
import type { RecordStore } from '../core/records';
import type { Uploads } from '../core/uploads';
import { endedPage } from './endedPage';
import { pagePolicy } from './pagePolicy';
import { findReport, readPage } from './publishedReports';
import { qrPng } from './qrPng';

/** A page that a mirror has sent is shown apart from everything of ours, and nobody keeps a copy on the way. */
const headersAt = (origin: string) => ({
  'content-security-policy': `sandbox allow-scripts; ${pagePolicy(origin)}`,
  'cache-control': 'private, no-store',
  'x-robots-tag': 'noindex',
});
const PICTURE_HEADERS = { 'cache-control': 'private, no-store' };

/** Stands where a photo was that its customer wanted to be gone. */
const DELETED = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 200 300"><rect width="200" height="300" fill="#f3efe8"/><text x="100" y="155" text-anchor="middle" font-family="sans-serif" font-size="18" fill="#75675A">照片已删除</text></svg>`;

const LONGEST_ADDRESS = 1000;

/** What a customer finds under the link of their report: its page, its photos and its QR codes. */
export function reportPages({ records, uploads }: { records: RecordStore; uploads: Uploads }) {
  const routes = new Hono();

  routes.get('/:token', (c) => {
    const page = readPage(records, c.req.param('token'));
    return page ? c.html(page, 200, headersAt(originOf(c))) : c.html(endedPage, 410);
  });

  routes.get('/:token/shot/:slot', async (c) => {
    const { token, slot } = c.req.param();
    const shot = findReport(records, token)?.shots.find((one) => one.slot === slot);
    const photo = shot && (await uploads.read(shot.key));
    if (!shot) return c.notFound();
    if (!photo) return c.body(DELETED, 410, { ...PICTURE_HEADERS, 'content-type': 'image/svg+xml' });
    return c.body(photo.bytes, 200, { ...PICTURE_HEADERS, 'content-type': photo.mimeType });
  });

  /** Leads to the report, or to the address that the page names in `u`. */
  routes.get('/:token/qr.png', async (c) => {
    const token = c.req.param('token');
    const address = c.req.query('u') ?? `${originOf(c)}/r/${token}`;
    const isAddress = /^https?:/.test(address) && address.length <= LONGEST_ADDRESS;
    if (!isAddress || !findReport(records, token)) return c.notFound();
    return c.body(new Uint8Array(await qrPng(address)), 200, {
      ...PICTURE_HEADERS,
      'content-type': 'image/png',
    });
  });

  return routes;
}
