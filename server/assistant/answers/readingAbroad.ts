import { measuredIn } from '@/hearing/danger/readingsAbroad';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { resolveSystemLanguage, saysAll } from '@/i18n/languages';
import { tpl } from '@/i18n/tpl';
import { LOW_SUGAR_NOW } from '@/hearing/danger/vitalBands';
import { valuesIn, worstOf } from '../../archive/measuredValues';
import { speakerOf } from '../../core/speaker';
import { traitsOf } from '../../person/traitsOf';
import type { Question } from './answer';
import { callFor } from './emergencyAbroad';
import { numbersFor } from './numbersFor';

/** What a measured value asks for that cannot wait, in the reader's words and with the number to call. */
export async function readingAbroad(
  { text, person }: Pick<Question, 'text' | 'person'>,
  lang: string,
): Promise<string | undefined> {
  const worst = worstOf(valuesIn(measuredIn(text), { traits: traitsOf(person, [text]) }));
  if (!worst?.isPressing || !worst.say) return undefined;
  const isEitherWay = worst.name.includes('血糖') && isFarOffInBoth(worst.measured, text);
  return adviceWithNumber(
    isEitherWay ? { 'mg/dL': LOW_SUGAR_NOW, 'mmol/L': worst.say } : { '': worst.say },
    lang,
  );
}

/** So much sugar is far too little in mg/dL and far too much in mmol/L, and people tell no unit. */
const isFarOffInBoth = (measured: string, text: string): boolean => {
  const value = Number.parseFloat(measured);
  return value >= 20 && value <= 40 && !/m(?:g|mol)/i.test(text);
};

/** What the archive says too, by the unit for which it holds, with the number of the ambulance behind it. */
export async function adviceWithNumber(
  advice: Readonly<Record<string, string>>,
  lang: string,
): Promise<string> {
  const language = resolveSystemLanguage(lang);
  const call = saysAll(language)
    ? undefined
    : callFor(Object.values(advice).includes(LOW_SUGAR_NOW) ? 'lowSugar' : 'acute', language);
  if (call) return tpl(String, call, numbersFor(lang));
  await loadLanguage(language);
  const { say } = speakerOf({ header: () => lang });
  const said = Object.entries(advice).map(([unit, text]) => (unit ? `${unit}: ${say(text)}` : say(text)));
  return `${said.join('. ')} (${numbersFor(lang).ambulance}).`;
}
