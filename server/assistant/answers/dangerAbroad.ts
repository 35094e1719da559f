import type { WordName } from '@/hearing/chinese/danger';
import { opinionOn } from '@/hearing/danger/opinion';
import { wordsHeard } from '@/hearing/danger/wordsHeard';
import { FEVER_WITHOUT_DEFENCE, LOW_SUGAR_NOW } from '@/hearing/danger/vitalBands';
import { unfitOf } from '../../person/person';
import type { Question } from './answer';
import { dangerTogetherAbroad } from './dangersTogether';
import { adviceWithNumber } from './readingAbroad';
import { wordsAbroad } from './emergencyWords';

/** A chest that hurts is named rightly before it is likely. */
const CHEST_FROM = 0.1;
const OF_HEART: readonly WordName[] = ['chestPain', 'heartAttack'];
const HURTS: readonly WordName[] = ['pain', 'tight', 'pressed', 'heartAttack'];
const FROM_EFFORT: readonly WordName[] = ['effort', 'coughs'];

const HYPOGLYCEMIA =
  /h?[iy]pogl[yiu]|hypoglyk|unterzucker|低血糖|저혈당|гипоглик|(?:هبوط|انخفاض|نقص)[^،.]{0,8}سكر|น้ำตาล(?:ใน(?:เลือด|กระแสเลือด))?(?:ต่ำ|ตก)|hạ đường huyết|(?:tụt|hạ) đường/i;
const ON_SUGAR = ['血糖高', '用胰岛素或降糖药', '容易低血糖'];
const CANNOT_DRINK: readonly WordName[] = ['noResponse', 'faints', 'seizure'];
/** In these a fever is an emergency. */
const WITHOUT_DEFENCE = ['癌症治疗', '免疫力被药压着或很低', '吃激素药'];
const FEVER: readonly WordName[] = ['fever', 'rigors'];
const SHAKES: readonly WordName[] = ['sweat', 'twitches', 'rigors'];

/** What cannot wait though it hardly sounds so, for those who do not read Chinese. */
export async function dangerAbroad(question: Question, lang: string): Promise<string | undefined> {
  const { text, person } = question;
  const heard = wordsHeard(text.normalize('NFC')).flat();
  const tells = (words: readonly WordName[]) => words.some((word) => heard.includes(word));
  const isOnGround = (grounds: readonly string[]) =>
    unfitOf(person, [text]).grounds.some((ground) => grounds.includes(ground));
  if (!tells(CANNOT_DRINK) && (HYPOGLYCEMIA.test(text) || (tells(SHAKES) && isOnGround(ON_SUGAR))))
    return adviceWithNumber({ '': LOW_SUGAR_NOW }, lang);
  if (tells(FEVER) && isOnGround(WITHOUT_DEFENCE))
    return adviceWithNumber({ '': FEVER_WITHOUT_DEFENCE }, lang);
  const together = await dangerTogetherAbroad(question, lang);
  if (together) return together;
  const opinion = opinionOn(text);
  const sounds =
    opinion?.kind === 'chest' && opinion.share >= CHEST_FROM && tells(HURTS) && heard.includes('chest');
  return (tells(OF_HEART) || sounds) && !tells(FROM_EFFORT)
    ? wordsAbroad('chest', question, lang)
    : undefined;
}
