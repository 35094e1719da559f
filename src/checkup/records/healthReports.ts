import { callServer, ServerError } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import type { Page, PagesSource } from '@/core/requests/usePages';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { CHECKUPS } from '../checkupApi';
import {
  cacheVitalRecords,
  mergeVitalRecords,
  readLocalVitalRecords,
  VITAL_LOCAL_RECORD_LIMIT,
  type VitalCheckupRecord,
} from '../checkupStore';

type InquiryHistoryRecord = {
  reportId: string;
  date: string;
  syndromeMain?: string;
  summary?: string;
  constitution?: { name: string };
  findingsCount?: number;
  level?: string;
};

type HealthCheckReport = {
  id: string;
  title?: string;
  /** Of whom it is, where others may be meant. */
  name?: string;
  summary?: string;
  /** "institution", or anything else for one that the user has registered. */
  source: string;
  createdAt: string;
  details?: unknown;
  /** It has a page of its own, as a store's mirror made it. */
  hasPage?: boolean;
};

export type HealthReportRow = {
  key: string;
  kind: 'vital' | 'inquiry' | 'health';
  id: string;
  title: string;
  meta: string;
  /** As the service wrote it. */
  at: string;
  badge?: { text: string; tone: 'warn' | 'ok' | 'info' };
  detailText?: string;
  hasPage?: boolean;
};

type CheckupsPage = { items?: VitalCheckupRecord[]; total?: number; hasMore?: boolean; since?: string };
type HealthReportsPage = Page<HealthReportRow> & { total: number; since?: string };

/**
 * All reports of the user's health as one list, the newest first: with each page of checkups comes what is as old. It
 * begins with those of today, or with the last ones of an earlier year.
 */
export const healthReportsFrom = (year?: number): PagesSource<HealthReportRow, HealthReportsPage> => ({
  key: [...CHECKUPS, 'health-reports', ...(year ? [year] : [])],
  idOf: ({ key }) => key,
  isOwn: true,
  async load(page) {
    const until = year && { until: `${year}-12-31` };
    const isThen = ({ at }: HealthReportRow) => !year || timeOf(at) < +new Date(year + 1, 0, 1);
    // The last checkup of the page before tells where this one begins.
    const offset = Math.max(0, page * PAGE - 1);
    const [checkups, inquiries, reports] = await Promise.all([
      getJson<CheckupsPage>('vital-checkups', {
        ...{ offset, limit: page * PAGE + PAGE - offset },
        ...until,
      }),
      getJson<{ records?: InquiryHistoryRecord[] }>('life-archive/inquiry-history'),
      getJson<{ items?: HealthCheckReport[] }>('life-archive/health-reports'),
    ]);
    if (page && !checkups) throw new ServerError(0);
    const { items: listed = [], total = 0, hasMore = false, since } = checkups ?? {};
    const vitals = page || year ? listed : await withLocalCheckups(checkups && listed);
    const count = vitals.length + Math.max(0, total - offset - listed.length);
    const all = healthReportRows(vitals, inquiries?.records ?? [], reports?.items ?? [], count);
    const rows = all.filter(isThen);
    // What could not be loaded must not look like an empty archive.
    if (!rows.length && !(checkups && inquiries && reports)) throw new ServerError(0);
    const placeOf = (record?: VitalCheckupRecord) => rows.findIndex(({ id }) => id === record?.id) + 1;
    return {
      items: rows.slice(page ? placeOf(listed[0]) : 0, hasMore ? placeOf(listed.at(-1)) : undefined),
      hasMore,
      total: offset + count + rows.length - vitals.length,
      since,
    };
  },
});

export const HEALTH_REPORTS = healthReportsFrom();

const PATHS: Record<HealthReportRow['kind'], string> = {
  vital: 'vital-checkups',
  inquiry: 'inquiry/reports',
  health: 'life-archive/health-reports',
};

export async function deleteHealthReport({ kind, id }: Pick<HealthReportRow, 'kind' | 'id'>): Promise<void> {
  await callServer(`${PATHS[kind]}/${encodeURIComponent(id)}`, { method: 'DELETE' });
  // Much of the archive is reckoned from reports.
  void markStale(['life-archive']);
  await markStale(CHECKUPS);
}

/** As many as the device keeps a copy of. */
const PAGE = VITAL_LOCAL_RECORD_LIMIT;

/** The reply's data, or null whatever the reason. */
async function getJson<T>(path: string, query?: Record<string, number | string>): Promise<T | null> {
  const again = { query: { ...query, _r: Date.now() }, headers: { 'Cache-Control': 'no-cache' } };
  try {
    return await callServer<T>(path, { query }).catch((error) => {
      // "Not modified" to somebody who kept nothing.
      if (error instanceof ServerError && error.status === 304) return callServer<T>(path, again);
      throw error;
    });
  } catch (error) {
    console.warn('[health-reports] 请求失败', path, error);
    return null;
  }
}

async function withLocalCheckups(listed: VitalCheckupRecord[] | null): Promise<VitalCheckupRecord[]> {
  if (!listed) {
    console.warn('[health-reports] 列表加载失败，改用本地副本');
    return readLocalVitalRecords();
  }
  await cacheVitalRecords(listed);
  return mergeVitalRecords(listed, await readLocalVitalRecords());
}

const WORDS = zh({
  checkup: '微体检 · 第 ',
  times: ' 次',
  measured: '{n} 项 · {duration}',
  abnormal: ' 项异常',
  allNormal: '都在范围内',
  nothing: '没有测到数据',
  inquiry: 'AI 探询 · ',
  syndrome: '综合辨证',
  findings: '{n} 项发现',
  inquiryReport: '辨证报告',
  health: '健康检查报告',
  uploaded: '机构上传',
  registered: '档案登记',
  institution: '机构',
  archive: '档案',
});

export function healthReportRows(
  vitals: readonly VitalCheckupRecord[],
  inquiries: readonly InquiryHistoryRecord[],
  reports: readonly HealthCheckReport[],
  /** Which of all checkups the first one is, counted from the oldest. */
  count = vitals.length,
): HealthReportRow[] {
  const word = (name: keyof typeof WORDS) => tg(WORDS[name]);
  const rows: HealthReportRow[] = [
    ...vitals.map(({ id, totalCount, durationSec, abnormalCount, measuredAt }, index): HealthReportRow => ({
      key: `vital:${id}`,
      kind: 'vital',
      id,
      title: `${word('checkup')}${count - index}${word('times')}`,
      meta: tpl(tg, WORDS.measured, { n: totalCount, duration: formatDuration(durationSec) }),
      at: measuredAt,
      badge: abnormalBadge(abnormalCount, totalCount),
    })),
    ...inquiries.map((inquiry): HealthReportRow => {
      const { reportId: id, date, syndromeMain, summary, constitution, findingsCount = 0, level } = inquiry;
      const found = constitution && `${constitution.name} · ${tpl(tg, WORDS.findings, { n: findingsCount })}`;
      return {
        key: `inquiry:${id}`,
        kind: 'inquiry',
        id,
        title: `${word('inquiry')}${syndromeMain ? tg(syndromeMain) : word('syndrome')}`,
        meta: summary || found || word('inquiryReport'),
        at: date,
        badge: level ? { text: tg(level), tone: 'info' } : undefined,
      };
    }),
    ...reports.map(({ id, title, name, summary, source, createdAt, details, hasPage }): HealthReportRow => {
      const isUploaded = source === 'institution';
      const text = typeof details === 'string' ? details : details && JSON.stringify(details, null, 2);
      return {
        key: `health:${id}`,
        kind: 'health',
        id,
        title: [title ? tg(title) : word('health'), name].filter(Boolean).join(' · '),
        meta: summary || word(isUploaded ? 'uploaded' : 'registered'),
        at: createdAt,
        badge: { text: word(isUploaded ? 'institution' : 'archive'), tone: 'info' },
        detailText: [summary, text].filter(Boolean).join('\n\n'),
        hasPage,
      };
    }),
  ];
  return rows.sort(newestFirst);
}

function abnormalBadge(count: number, ofAll: number): HealthReportRow['badge'] {
  if (count < 0) return undefined;
  if (!ofAll) return { text: tg(WORDS.nothing), tone: 'info' };
  return count > 0
    ? { text: `${count}${tg(WORDS.abnormal)}`, tone: 'warn' }
    : { text: tg(WORDS.allNormal), tone: 'ok' };
}

/** Times come in more than one form; those that cannot be read are compared as texts. */
function newestFirst(a: HealthReportRow, b: HealthReportRow): number {
  const [first, second] = [timeOf(a.at), timeOf(b.at)];
  return Number.isNaN(first) || Number.isNaN(second) ? b.at.localeCompare(a.at) : second - first;
}

/** "2026年03月08日 09:05" is read as well as ISO 8601. */
const timeOf = (text: string): number => {
  const [, year, month, day, clock = '00:00'] =
    /^(\d{4})\D(\d{1,2})\D(\d{1,2})日?(?:\s+(\d{1,2}:\d{2}))?$/.exec(text) ?? [];
  return year
    ? Date.parse(`${year}-${month.padStart(2, '0')}-${day.padStart(2, '0')}T${clock.padStart(5, '0')}`)
    : Date.parse(text);
};

export function formatDuration(duration: number): string {
  const [minutes, seconds] = [Math.floor(duration / 60), duration % 60];
  return seconds
    ? tpl(tg, '{minutes} min {seconds} s', { minutes, seconds })
    : tpl(tg, '{minutes} min', { minutes });
}
