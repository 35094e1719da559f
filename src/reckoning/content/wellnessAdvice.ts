import type { WellnessAdviceItem } from '@/devices/advice/adviceRecords';

/** A practice as far as the server tells it. */
export type PlanPractice = Partial<WellnessAdviceItem>;

const DEEPEST = 2;
const MOST_PARAMETERS = 6;

/** The parameters worth showing, each as one text. */
export const parametersOf = ({ detail = {} }: PlanPractice): { key: string; text: string }[] =>
  Object.entries(detail)
    .filter(([key, value]) => value && key !== 'basis')
    .slice(0, MOST_PARAMETERS)
    .map(([key, value]) => ({ key, text: flatText(value) }))
    .filter(({ text }) => text);

function flatText(value: unknown, depth = 0): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object') return String(value);
  if (depth > DEEPEST) return '';
  const parts = Object.values(value).map((part) => flatText(part, depth + 1));
  return parts.filter(Boolean).join(Array.isArray(value) ? '、' : '；');
}
