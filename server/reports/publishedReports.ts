import { randomBytes } from 'node:crypto';
import { SERVICE, type RecordStore } from '../core/records';
import type { ReportFacts } from './reportFacts';

export const LIFETIME_DAYS = 7;
/** So long somebody who comes too late is told that they do. */
const REMEMBERED_DAYS = 90;
const DAY_MS = 86_400_000;

export type PublishedShot = { slot: string; key: string };
type Published = {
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
  const reports = reportsIn(records);
  for (const { id, expiresAt } of reports.list()) {
    if (expiresAt < Date.now()) pageIn(records, id).remove();
    if (expiresAt < Date.now() - REMEMBERED_DAYS * DAY_MS) reports.remove(id);
  }
  const expiresAt = Date.now() + LIFETIME_DAYS * DAY_MS;
  pageIn(records, token).write({ html });
  reports.put({ ...report, expiresAt }, { id: token });
  return { expiresAt };
}

/** Undefined from the moment on at which the link has ended. */
export function findReport(records: RecordStore, token: string) {
  const report = reportsIn(records).find(token);
  return report && report.expiresAt > Date.now() ? report : undefined;
}

export const readPage = (records: RecordStore, token: string) =>
  findReport(records, token) && pageIn(records, token).read()?.html;

/** The link was one, and is none any more. */
export const hasEnded = (records: RecordStore, token: string) =>
  !!reportsIn(records).find(token) && !findReport(records, token);
