import { alarmIn } from '@/hearing/danger/alarmIn';
import { letOthersIn } from '../core/fairTurns';
import { heededText } from '../core/heededText';

/** In signs. The longer a question, the longer its answer takes. */
const PORTION = 500;
const SENTENCE = /[^。！？!?\n]{1,200}[。！？!?\n]*/g;

/** What is heeded of a question: of a long one how it begins and ends, and the first cry for help in between. */
export async function heededQuestion(value: unknown): Promise<string> {
  const text = heededText(value);
  if (text.length <= 3 * PORTION) return text;
  const [start, ...others] = portionsOf(text);
  const end = others.pop() ?? '';
  return [start, await firstCryIn(others), end].join('');
}

async function firstCryIn(portions: readonly string[]): Promise<string | undefined> {
  for (const portion of portions) {
    await letOthersIn();
    if (alarmIn(portion)?.isSure) return portion;
  }
  return undefined;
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
