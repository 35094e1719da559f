import { alarmIn } from '@/hearing/danger/alarmIn';
import { heededText } from '../core/heededText';

/** In signs. The longer a question, the longer all others wait for its answer. */
const PORTION = 500;
const SENTENCE = /[^。！？!?\n]{1,200}[。！？!?\n]*/g;

/** What is heeded of a question: of a long one how it begins and ends, and the first cry for help in between. */
export function heededQuestion(value: unknown): string {
  const text = heededText(value);
  if (text.length <= 3 * PORTION) return text;
  const [start, ...others] = portionsOf(text);
  const end = others.pop() ?? '';
  return [start, others.find((portion) => alarmIn(portion)?.isSure), end].join('');
}

/** Whole sentences: half of one can say the contrary. */
function portionsOf(text: string): string[] {
  const portions = [''];
  for (const sentence of text.match(SENTENCE) ?? []) {
    if (portions.at(-1)!.length + sentence.length > PORTION) portions.push('');
    portions[portions.length - 1] += sentence;
  }
  return portions;
}
