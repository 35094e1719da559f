import type { PersonalHistory } from '@/core/profiles/healthHistory';
import { fieldsOf } from '@/core/requests/replyFields';
import { listed } from '@/i18n/joined';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

/** Nothing told is not "none". */
const noneOr = (has: unknown): string => (has === false ? zh('无') : zh('未填写'));

/** What a part of a history holds, in a line: the picks and the names that were typed. */
export function summarize(
  record: object,
  flag: string,
  lists: readonly string[],
  t: (text: string) => string,
): string {
  const fields = fieldsOf(record);
  if (!fields[flag]) return t(noneOr(fields[flag]));
  const entries = lists.flatMap((list) => (Array.isArray(fields[list]) ? (fields[list] as unknown[]) : []));
  const names = entries.map((entry) =>
    typeof entry === 'string' ? entry : String(fieldsOf(entry).name ?? ''),
  );
  return listed(t, names.filter(Boolean)) || t(zh('已填写'));
}

/** For how long somebody has had a habit. The offered words hold their unit, a number alone does not. */
export function habitFor(
  { has, years }: { has: PersonalHistory['hasSmoking']; years: string },
  t: (text: string) => string,
): string {
  if (!has) return t(noneOr(has));
  if (!years) return t(zh('已填写'));
  return /\d$/.test(years) ? tpl(t, '{n}年', { n: years }) : t(years);
}
