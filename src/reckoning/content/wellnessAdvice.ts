/** One piece of the server's advice, as far as the server tells it. */
export interface WellnessAdviceItem {
  name?: string;
  taskType?: string;
  subType?: string;
  microType?: string;
  effectLabel?: string;
  brief?: string;
  practiceTime?: string;
  /** Minutes. */
  durationMin?: number;
  /** From 1 to 5. */
  intensity?: number;
  steps?: readonly string[];
  materials?: string;
  principle?: string;
  /** Why it suits this person. */
  adaptNote?: string;
  sections?: readonly { label: string; value: string }[];
  /** Named parameters of the practice: texts, numbers, flags, lists or records of them. */
  detail?: Readonly<Record<string, unknown>>;
  related?: string;
  taboo?: string;
}

const DEEPEST = 2;
const MOST_PARAMETERS = 6;

/** The parameters worth showing, each as one text. */
export const parametersOf = ({ detail = {} }: WellnessAdviceItem): { key: string; text: string }[] =>
  Object.entries(detail)
    .filter(([key, value]) => value && key !== 'basis')
    .map(([key, value]) => ({ key, text: flatText(value) }))
    .filter(({ text }) => text)
    .slice(0, MOST_PARAMETERS);

function flatText(value: unknown, depth = 0): string {
  if (value === null || value === undefined) return '';
  if (typeof value !== 'object') return String(value);
  if (depth > DEEPEST) return '';
  const parts = Object.values(value).map((part) => flatText(part, depth + 1));
  return parts.filter(Boolean).join(Array.isArray(value) ? '、' : '；');
}
