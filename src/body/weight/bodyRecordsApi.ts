import { fmtDate } from '@/almanac/calendarDays';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import { plainNumber } from '@/core/form/plainNumber';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { withoutGaps } from '@/core/requests/withoutGaps';

import type { BodyRecord } from './bodyRecord';

export const BODY_RECORDS = ['body-records'];

type Period = { range: ArchiveRange; date: Date; memberName: string };

/** Somebody's weighings in a period, the newest first. */
export function bodyRecordsOf({ range, date, memberName }: Period) {
  const query = { range, date: fmtDate(date), memberName };
  return ownResource([...BODY_RECORDS, query], async () =>
    withoutGaps(await callServer<BodyRecord[] | null>('/body-manage/records', { query })),
  );
}

/** The user's last weighing in a year; nothing where there was none. */
export const LATEST_BODY = ownResource([...BODY_RECORDS, 'latest'], async () => {
  const records = await callServer<BodyRecord[] | null>('/body-manage/records', { query: { range: 'year' } });
  return withoutGaps(records)[0] ?? null;
});

export async function addBodyRecord(record: Omit<BodyRecord, 'id' | 'bmi'> & { bmi?: number }) {
  await callServer('/body-manage/records', { body: record });
  tellChange();
}

export async function removeBodyRecord({ id, memberName }: Pick<BodyRecord, 'id' | 'memberName'>) {
  const path = `/body-manage/records/${encodeURIComponent(id)}`;
  await callServer(path, { method: 'DELETE', query: { memberName } });
  tellChange();
}

function tellChange() {
  void markStale(BODY_RECORDS);
  // The newest weight is the profile's too.
  void markStale(BODY_BASICS);
}

/** What the archive and the day's energy rest on. */
export type BodyBasics = {
  /** Digits, with or without a unit. */
  height?: string;
  weight?: string;
  gender?: string;
  birthTime?: string;
};

type BasicsReply = { profile?: (BodyBasics & { birth_time?: string }) | null } | null;

export const BODY_BASICS = ownResource(['life-archive', 'basic', 'body'], async (): Promise<BodyBasics> => {
  const { profile } = (await callServer<BasicsReply>('/life-archive/basic')) ?? {};
  const { height = '', weight = '', gender = '', birthTime, birth_time } = profile ?? {};
  return {
    height: digitsOf(height),
    weight: digitsOf(weight),
    gender: gender ?? '',
    birthTime: (birthTime ?? birth_time ?? '').slice(0, 10),
  };
});

const digitsOf = (text: string | null) => plainNumber(text ?? '').replace(/[^\d.]/g, '');

export async function saveBodyBasics(basics: BodyBasics) {
  await callServer('/life-archive/basic', { method: 'PUT', body: basics });
  void markStale(['life-archive']);
  void markStale(BODY_RECORDS);
}
