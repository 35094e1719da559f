import type { Question } from './answer';
import { readingsIn } from './readingsAnswer';
import { MERE_FIGURE } from './valueAnswer';

/** "孩子昨晚39度，现在36.8": whose, the value then and the one now. */
const SINCE =
  /^(.{0,99}?)((?:昨|前[天晚]|上[周次]).{0,99}\d.{0,99}?)[，。；,]\s*(?:但是?|可是?|不过|到)?((?:今|现在|刚).*)$/;
/** "昨晚烧到39度5，今天退了" */
const IS_COOL =
  /(?:昨|前[天晚]|半夜|夜里).{0,99}\d.{0,99}[，。,](?:今[天早晨]|现在|早上|后来|已经)[^，。]{0,4}(?:退(?:了|烧|下)|正常|好了|不烧)/;
const DEGREES =
  /(?:体温|烧)?(?<![到了])[到了]*(?<!\d)3[789](?:\.\d)?(?:(?:度|℃|°C)(?:\d|多|半)?|(?![\d度岁个天次]))/;
/** With these it hasn't passed. */
const IS_UNWELL = /没.{0,2}精神|蔫|不(?:肯|喝|吃|爱)|还[是在有]|又|抽|疹|喘|吐/;
/** Of so small a child a fever matters also when it has gone. */
const IS_NEWBORN = /新生|满月|月子|天大|[一二两三123]个?(?:多|半)?月/;
const NEWBORN_MONTHS = 3;
/** In signs: a longer text tells of more than two values, and takes too long to look through. */
const LONGEST = 100;

/** Who tells of yesterday and of now is answered for now. What was too low, or could not wait, isn't over with
 * one reading. */
export function asOfNow(question: Question): Question {
  const { text, person } = question;
  if (text.length > LONGEST) return question;
  const isNewborn = IS_NEWBORN.test(text) || (person.months ?? NEWBORN_MONTHS) < NEWBORN_MONTHS;
  if (IS_COOL.test(text) && DEGREES.test(text) && !isNewborn && !IS_UNWELL.test(text)) {
    return {
      ...question,
      text: text.replace(DEGREES, /烧|热/.test(text.replace(DEGREES, '')) ? '' : '发烧'),
    };
  }
  const [, whose, then, now] = SINCE.exec(text) ?? [];
  if (!now || !MERE_FIGURE.test(now)) return question;
  const before = readingsIn({ text: whose + then, person })?.worst;
  const isOver = before?.name === '体温' || !before?.isPressing;
  if (!before || before.is === '过低' || !isOver || isNewborn) return question;
  return { ...question, text: whose + before.name + now };
}
