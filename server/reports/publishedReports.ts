import { randomBytes } from 'node:crypto';
import { SERVICE, type RecordStore } from '../core/records';

export const LIFETIME_DAYS = 7;

export type PublishedShot = { slot: string; key: string };
type Published = { shots: PublishedShot[]; expiresAt: number };

const reportsIn = (records: RecordStore) => records.of(SERVICE).many<Published>('published-reports');
/** Apart from the list, which is read to find what has ended. */
const pageIn = (records: RecordStore, token: string) =>
  records.of(SERVICE).one<{ html: string }>(`published-page/${token}`);

/** Whoever has the token reads the report, so nobody can guess one. */
export const newToken = () => randomBytes(18).toString('base64url');

export function keepReport(
  records: RecordStore,
  token: string,
  { html, shots }: { html: string; shots: PublishedShot[] },
) {
  const reports = reportsIn(records);
  for (const { id, expiresAt } of reports.list()) if (expiresAt < Date.now()) removeReport(records, id);
  const expiresAt = Date.now() + LIFETIME_DAYS * 86_400_000;
  pageIn(records, token).write({ html });
  reports.put({ shots, expiresAt }, { id: token });
  return { expiresAt };
}

/** Undefined from the moment on at which the link has ended. */
export function findReport(records: RecordStore, token: string) {
  const report = reportsIn(records).find(token);
  return report && report.expiresAt > Date.now() ? report : undefined;
}

export const readPage = (records: RecordStore, token: string) =>
  findReport(records, token) && pageIn(records, token).read()?.html;

function removeReport(records: RecordStore, token: string) {
  pageIn(records, token).remove();
  reportsIn(records).remove(token);
}
