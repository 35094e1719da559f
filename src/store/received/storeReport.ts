import { agreed } from '@/core/consent/agreed';
import { HEALTH_REPORTS } from '@/checkup/records/healthReports';
import { API_HOST } from '@/core/config/deployment';
import { callServer, isMissing, isRefused } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

type StoreReport = {
  /** It is in the user's archive, and stays there when its link ends. */
  isKept: boolean;
  /** A whole page, with its pictures in it. */
  html: string;
  /** Of whom it is, as the store wrote it. */
  name?: string;
  /** The user has said so when they kept it; absent where nobody asked them. */
  isOfOther?: boolean;
  /** What it says in short; absent where the mirror told nothing of it. */
  summary?: string;
  details?: string;
  /** Days can be made of it. */
  hasPlan?: boolean;
};

/** Why a link leads to no report. */
type Missing = { missing: 'ended' | 'unknown' };

/** Where a mirror's code leads: a page that anybody can open, and that we read by its last part. */
const LINK = /^\/r\/([\w-]{16,64})\/?$/;

/** The name of the report to which a scanned address of ours leads. */
export function storeReportIn(address: string): string | undefined {
  return address.startsWith(`${API_HOST}/`) ? LINK.exec(address.slice(API_HOST.length))?.[1] : undefined;
}

const pathOf = (token: string) => `/life-archive/health-reports/${encodeURIComponent(token)}`;

export const storeReportOf = (token: string) =>
  ownResource<StoreReport | Missing>(['store-report', token], () =>
    callServer<StoreReport>(pathOf(token)).catch((error): Missing => {
      if (isRefused(error) && error.status === 410) return { missing: 'ended' };
      if (isMissing(error)) return { missing: 'unknown' };
      throw error;
    }),
  );

/** Puts what the user's own report advises into their calendar, and tells from which day on. */
export async function planStoreReport(token: string): Promise<{ startDate: string }> {
  const planned = await callServer<{ startDate: string }>(`${pathOf(token)}/plan`, { body: {} });
  await markStale(['cultivation']);
  return planned;
}

/** Puts the report among the user's health reports. One of somebody else is kept, but says nothing of the user. */
export async function keepStoreReport(token: string, { isOfOther = false } = {}): Promise<void> {
  await agreed('healthUse');
  await callServer('/life-archive/health-reports', { body: { token, isOfOther } });
  await Promise.all([storeReportOf(token), HEALTH_REPORTS.key].map(markStale));
}
