import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import type { ArchiveRange } from '@/core/chart/chartSeries';
import type { IconName } from '@/core/screen/Icon';

import type { LocalizedText } from './localizedText';
import type { WwqDiagnosticReport } from './wwqReport';

type Pair = Exclude<LocalizedText, string>;
type Series = { labels: readonly string[]; values: readonly (number | null)[] };

/** One period of a dimension beside the one before. */
export type WwqTrendAnalysis = {
  metricLabel: Pair;
  current: {
    from: string;
    to: string;
    avg: number | null;
    max: number | null;
    min: number | null;
    /** How often it was examined. */
    count: number;
  };
  previous: { from: string; to: string; avg: number | null; count: number };
  delta: { direction: 'up' | 'down' | 'flat' | 'none'; diff: number | null; pct: number | null };
  /** How many parts of the period hold data. */
  filled: number;
  totalBuckets: number;
  narrative: Pair;
};

/** Something said or found elsewhere that speaks of the dimension. */
export type CrossChannelRecord = {
  id: string;
  channelLabel: Pair;
  at: string;
  title: string;
  summary?: string;
  /** The words of the dimension that stand in it. */
  matched: readonly string[];
};

/** What the archive knows of one dimension of the four examinations on a day. */
export type WwqDimensionCard = {
  title: string;
  icon: IconName;
  current: string;
  status: string;
  range: string;
  desc?: string;
  /** Some of the texts in the reader's language. */
  localized?: Partial<Record<'desc' | 'current' | 'status' | 'range' | 'trendStats', string>> | null;
  trends?: Partial<Record<ArchiveRange, Series>> | null;
  trend?: Series | null;
  trendStats: string;
  trendAnalysis?: Partial<Record<ArchiveRange, WwqTrendAnalysis>> | null;
  crossChannel?: readonly CrossChannelRecord[] | null;
  report?: WwqDiagnosticReport | null;
  currentAnalysis?: readonly string[] | null;
  periodCompare?: readonly string[] | null;
  constitutionImpact?: readonly string[] | null;
  /** How the rules of the pulse rank it. */
  radar28?: readonly { name: string; nameEn?: string; value: number }[] | null;
  /** What the classics say. */
  tcm?: readonly { title: string; text: string }[] | null;
};

/** A dimension as it was on a day, such as "2026-03-08". */
export const wwqCard = (key: string, date: string) =>
  ownResource(['life-archive', 'wwq', key, date], () =>
    callServer<WwqDimensionCard>(`/life-archive/wwq/${encodeURIComponent(key)}`, { query: { date } }),
  );

/** A photo of a part of the body, with what was seen in it. */
export type WangHistoryRecord = {
  id: string;
  imageUrl: string;
  partLabel: string;
  syndrome?: string | null;
  syndromeDesc?: string | null;
  /** Per cent. */
  confidence?: number | null;
  findings?: readonly string[] | null;
  advice?: readonly string[] | null;
  createdAt: string;
};

/** The photos of one part, as the camera names it. */
export const wangHistory = (part: string) =>
  ownResource(['wang-history', part], async () => {
    const { records } = await callServer<{ records: readonly WangHistoryRecord[] }>('/scan/wang-history', {
      query: { part },
    });
    return records;
  });

/** With all that was said of it; its address opens nothing any more. */
export const deleteWangPhoto = ({ imageUrl = '' }: Pick<WangHistoryRecord, 'imageUrl'>) =>
  callServer(`/scan/wang-history/${imageUrl.replace(/\?.*/, '').split('/').at(-1)}`, { method: 'DELETE' });
