import { randomBytes } from 'node:crypto';
import { REPORT_LINK_DAYS } from '@/store/report/wording/closing';
import { SERVICE, type RecordStore } from '../core/records';
import type { ReportFacts } from './reportFacts';

/** So long somebody who comes too late is told that they do. */
const REMEMBERED_DAYS = 90;
const DAY_MS = 86_400_000;
const LIFETIME_MS = REPORT_LINK_DAYS * DAY_MS;

export type PublishedShot = { slot: string; key: string };
export const keysOf = (shots: readonly PublishedShot[]) => shots.map(({ key }) => key);

type Published = {
  /** The store's customer whose report it is, or who has shared it; absent where the service was told neither. */
  of?: string;
  shots: PublishedShot[];
  expiresAt: number;
  /** What its customer's archive says of it; absent where the mirror told nothing. */
  facts?: ReportFacts;
};

const reportsIn = (records: RecordStore) => records.of(SERVICE).many<Published>('published-reports');
/** Apart from the list, which is read to find what has ended. */
const pageIn = (records: RecordStore, token: string) =>
  records.of(SERVICE).one<{ html: string }>(`published-page/${token}`);

/** Whoever has the token reads the report, so nobody can guess one. */
export const newToken = () => randomBytes(18).toString('base64url');

export function keepReport(
  records: RecordStore,
  token: string,
  { html, ...report }: Omit<Published, 'expiresAt'> & { html: string },
) {
  clearEnded(records);
  const expiresAt = Date.now() + LIFETIME_MS;
  pageIn(records, token).write({ html });
  reportsIn(records).put({ ...report, expiresAt }, { id: token });
  return { expiresAt };
}

/** Once a day: removes the pages that have ended since the last time, and whatever nobody needs to remember. */
function clearEnded(records: RecordStore, now = Date.now()) {
  const cleared = records.of(SERVICE).one<{ at: number }>('reports-cleared');
  const { at = 0 } = cleared.read() ?? {};
  if (now - at < DAY_MS) return;
  const reports = reportsIn(records);
  const ended = reports.list({ since: at - LIFETIME_MS, before: now - LIFETIME_MS });
  for (const { id } of ended) pageIn(records, id).remove();
  const forgotten = reports.list({ before: now - LIFETIME_MS - REMEMBERED_DAYS * DAY_MS });
  for (const { id } of forgotten) reports.remove(id);
  cleared.write({ at: now });
}

/** Whose links somebody's are who has shared of their own archive. */
export const sharedBy = (userId: string) => `user/${userId}`;

/** The links of a customer who is no longer the store's lead nowhere. */
export function withdrawReports(records: RecordStore, of: string) {
  for (const { id } of reportsIn(records).list({ with: { of } })) {
    pageIn(records, id).remove();
    reportsIn(records).remove(id);
  }
}

/** Undefined from the moment on at which the link has ended. */
export function findReport(records: RecordStore, token: string) {
  const report = reportsIn(records).find(token);
  return report && report.expiresAt > Date.now() ? report : undefined;
}

export function readPage(records: RecordStore, token: string): string | undefined {
  const page = findReport(records, token) && pageIn(records, token).read();
  return page && withoutWaysOut(page.html);
}

/**
 * A page under our address leads to its own chapters and nowhere else. What runs and loads in it a browser is told; where
 * it goes, by a click or by itself, it decides by these attributes alone, whose names can be written in one way only.
 */
const withoutWaysOut = (html: string) =>
  html
    .replace(/href(?!\s*=\s*["']?(?:#|data:image\/))/gi, 'data-href')
    .replace(/http-equiv|attributename/gi, 'data-$&');

/** The link was one, and is none any more. */
export const hasEnded = (records: RecordStore, token: string) =>
  !!reportsIn(records).find(token) && !findReport(records, token);
