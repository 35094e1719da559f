import { NINE_TYPES, type NineType } from '@/almanac/nineTypes';
import { fieldsOf, numberOf, recordsOf, textOf, textsOf } from '@/core/requests/replyFields';
import { MATTERS, type Matter } from '@/hearing/unfit/untold';
import type { CultivationTask } from '@/cultivation/cultivationTask';
import { LAYER_PLAN } from '@/store/report/html/chapters/layerPlan';

/** What a report says in short: the line of a list, and some more. */
export type ReportFacts = {
  /** Of whom the report is. */
  name?: string;
  summary: string;
  details: string;
  /** What the customer told the mirror that advice has to respect. */
  health?: string;
  /** What the customer said neither yes nor no to; absent where the mirror does not tell. */
  untold?: readonly Matter[];
  /** What the visit has found. */
  constitution?: NineType;
  typeKey?: string;
  /** The plan of the report; absent where the mirror tells of none. */
  practices?: readonly ReportedPractice[];
};

/** Something to do, on so many days of a week. */
export type ReportedPractice = Partial<CultivationTask> & { taskName: string; daysPerWeek: number };

const LONGEST = 80;
const LONGEST_TOLD = 400;

const worded = (value: unknown, longest = LONGEST) => textOf(value).trim().slice(0, longest);

/** Undefined for a mirror that publishes a page and nothing else. Its risks are guesses from a date of birth: they stay there. */
export function factsOf(summary: unknown, storeName = ''): ReportFacts | undefined {
  const { name, constitution, pattern, chief, told, advice, untold, typeKey, practices } = fieldsOf(summary);
  const type = NINE_TYPES.find((one) => one === constitution);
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
    ...(Array.isArray(untold) && { untold: MATTERS.filter((matter) => untold.includes(matter)) }),
    ...(type && { constitution: type, typeKey: worded(typeKey) }),
    ...(Array.isArray(practices) && { practices: practicesIn(practices) }),
  };
}

const MOST_PRACTICES = 30;
const MOST_STEPS = 20;

const practicesIn = (sent: unknown[]): ReportedPractice[] =>
  recordsOf(sent)
    .slice(0, MOST_PRACTICES)
    .flatMap((one) => {
      const taskName = worded(one.taskName);
      const taskType = Object.keys(LAYER_PLAN).find((known) => known === one.taskType);
      if (!taskName || !taskType) return [];
      const steps = textsOf(one.steps)
        .slice(0, MOST_STEPS)
        .map((step) => worded(step, LONGEST_TOLD));
      return [
        {
          taskName,
          taskType,
          taskBrief: steps[0] ?? '',
          steps,
          subType: worded(one.subType),
          microType: worded(one.microType),
          practiceTime: worded(one.practiceTime),
          durationMin: numberOf(one.durationMin) ?? undefined,
          daysPerWeek: Math.min(7, Math.max(1, Math.round(numberOf(one.daysPerWeek) ?? 7))),
          materials: worded(one.materials, LONGEST_TOLD),
          taboo: worded(one.taboo, LONGEST_TOLD),
          adaptNote: worded(one.adaptNote, LONGEST_TOLD),
        },
      ];
    });
