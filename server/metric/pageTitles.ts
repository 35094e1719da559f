import { CYCLE_METRICS } from './cycleMetrics';
import { METRICS } from './metrics';

export const SLEEP_TITLE = '睡眠详情';

const KEYS = new Map([
  [SLEEP_TITLE, 'sleep'],
  ...Object.entries({ ...METRICS, ...CYCLE_METRICS }).map(([key, { title }]) => [title, key] as const),
]);

/** What stands above the pages of what the archive follows by the day. */
export const PAGE_TITLES = [...KEYS.keys()];

/** The key of what a page of that title is about. */
export const metricTitled = (title: string): string | undefined => KEYS.get(title);
