import { isReading, type ArchiveRange } from '@/core/chart/chartSeries';

/** What shapes a person from above and from below, each with a page of its own. */
export type ArchiveModuleKey =
  | 'astronomy'
  | 'wuyun'
  | 'jieqi'
  | 'weather'
  | 'bazi'
  | 'wuxing'
  | 'genetic'
  | 'familyHistory'
  | 'region'
  | 'climate'
  | 'terrain'
  | 'water'
  | 'dwelling'
  | 'diet';

export type ModuleDataRow = { label: string; value: string };
export type ModuleTrend = { labels: string[]; values: (number | null)[] };
/** Some sentences and the old books on which they rest. */
export type ModuleAnalysis = { lines: string[]; classics: string };

/** A module on one day, as the service reads it. */
export type ArchiveModuleDetail = {
  title: string;
  /** "天" or "地". */
  dimension: string;
  /** Null where nothing is known to judge it by. */
  score: number | null;
  rating: string;
  /** Since the day before, such as "↑2". */
  dayDelta: string;
  dataRows: ModuleDataRow[];
  /** "user" where the user has entered the data. */
  dataSource?: string;
  trend: Partial<Record<ArchiveRange, ModuleTrend>>;
  constitutionImpact: ModuleAnalysis;
  temperament: ModuleAnalysis;
  tcmAnalysis: ModuleAnalysis;
};

/** How many different scores it ever had. A birth chart has one: there is nothing to follow. */
export const levelsOf = ({ trend }: ArchiveModuleDetail): number =>
  new Set(Object.values(trend).flatMap(({ values }) => values.filter(isReading))).size;
