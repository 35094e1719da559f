import { measuredIn } from '@/hearing/danger/readingsAbroad';
import { inReadersFigures } from '@/i18n/dayInFigures';
import { valuesIn, worstOf } from '../../archive/measuredValues';
import type { Say } from '../../core/speaker';
import { traitsOf } from '../../person/traitsOf';
import type { Question } from './answer';
import { asTold } from './asTold';

/** What a measured value that can wait means for whom it is of, and what it asks for, in the reader's language. */
export function valueAbroad(
  { text, person }: Pick<Question, 'text' | 'person'>,
  { say, lang }: { say: Say; lang: string },
): string | undefined {
  const worst = worstOf(valuesIn(measuredIn(text), { traits: traitsOf(person, [text]) }));
  if (!worst) return undefined;
  const { name, measured, unit } = worst;
  const label = `${say(name)} ${inReadersFigures(asTold(name, measured, text).replace(unit, say(unit)), lang)}`;
  const judged = say('{label}：{value}', { label, value: say(worst.is).toLowerCase() });
  return [judged, worst.say && say(worst.say)]
    .filter(Boolean)
    .map((sentence) => `${sentence}${say('。').trim()}`)
    .join('\n\n');
}
