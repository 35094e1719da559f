import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { REFUSALS_IN_ENGLISH } from '../english/refusals';
import type { Call } from './area';
import { failure } from './refuse';
import { languageOf, speakerOf } from './speaker';

const CHINESE = /\p{Script=Han}/u;

/** A refusal in the reader's language. Where it has none there, it comes without words, and the screen says its own. */
export async function refusalFor(call: Pick<Call, 'header'>, text: string) {
  await loadLanguage(languageOf(call));
  const { readsChinese, told } = speakerOf(call, REFUSALS_IN_ENGLISH);
  const said = told(text);
  return failure(!readsChinese && said === text && CHINESE.test(text) ? '' : said);
}
