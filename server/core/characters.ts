import { isJapanese } from '@/hearing/japanese/isJapanese';
import { thingsFromTaiwan } from '@/i18n/taiwanWords';
import { traditionalText } from '@/i18n/traditionalText';
import { Converter } from 'opencc-js/t2cn';

const simplified = Converter({ from: 'tw', to: 'cn' });

/** People write in either kind of characters; rules and topics know one. Japanese has characters of its own. */
export const toSimplified = (text: string): string =>
  isJapanese(text) ? text : simplified(thingsFromTaiwan(text));

/** All texts of an answer as Taiwan writes them, word by word: 头发 is 頭髮, and 短信 is 簡訊. */
export const inTraditional = <T extends object>(answer: T): T =>
  JSON.parse(traditionalText(JSON.stringify(answer)));
