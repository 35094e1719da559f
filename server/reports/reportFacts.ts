import { fieldsOf, textOf } from '@/core/requests/replyFields';

/** What a report says in short: the line of a list, and some more. */
export type ReportFacts = {
  /** Of whom the report is. */
  name?: string;
  summary: string;
  details: string;
  /** What the customer told the mirror that advice has to respect. */
  health?: string;
};

const LONGEST = 80;
const LONGEST_TOLD = 400;

const worded = (value: unknown, longest = LONGEST) => textOf(value).trim().slice(0, longest);

/** Undefined for a mirror that publishes a page and nothing else. Its risks are guesses from a date of birth: they stay there. */
export function factsOf(summary: unknown, storeName = ''): ReportFacts | undefined {
  const { name, constitution, pattern, chief, told, advice } = fieldsOf(summary);
  const customer = worded(name);
  const findings = [worded(constitution), worded(pattern)].filter(Boolean);
  if (!findings.length) return undefined;
  const health = worded(told, LONGEST_TOLD);
  const lines = [
    ['主诉', worded(chief)],
    ['本人说过', health],
    ['报告建议', worded(advice, LONGEST_TOLD)],
  ].flatMap(([label, text]) => (text ? [`${label}：${text}`] : []));
  return {
    ...(customer && { name: customer }),
    summary: [storeName, ...findings].filter(Boolean).join(' · '),
    details: lines.join('\n'),
    ...(health && { health }),
  };
}
