import { fieldsOf, recordsOf, textOf } from '@/core/requests/replyFields';

/** What a report says in short: the line of a list, and some more. */
export type ReportFacts = {
  summary: string;
  details: string;
  /** What the customer told the mirror that advice has to respect. */
  health?: string;
};

const LONGEST = 80;
const LONGEST_TOLD = 400;
const MOST_RISKS = 8;

const worded = (value: unknown) => textOf(value).trim().slice(0, LONGEST);

/** Undefined for a mirror that publishes a page and nothing else. */
export function factsOf(summary: unknown, storeName = ''): ReportFacts | undefined {
  const { constitution, pattern, chief, risks, told } = fieldsOf(summary);
  const findings = [worded(constitution), worded(pattern)].filter(Boolean);
  if (!findings.length) return undefined;
  const noted = recordsOf(risks)
    .filter(({ level }) => level === '中风险' || level === '高风险')
    .slice(0, MOST_RISKS)
    .map(({ name }) => worded(name));
  const lines = [worded(chief) && `主诉：${worded(chief)}`, noted.length && `需要留意：${noted.join('、')}`];
  return {
    summary: [storeName, ...findings].filter(Boolean).join(' · '),
    details: lines.filter(Boolean).join('\n'),
    ...(textOf(told) && { health: textOf(told).slice(0, LONGEST_TOLD) }),
  };
}
