import { MAY_I } from '../../person/mayI';
import { foodsWanted, mattersNamedIn } from '../../advice/may/mayHave';
import { asks } from '../../topics/asks';
import { thingNamed } from '../../topics/commonThings';
import type { Question } from './answer';
import { askedForMore } from './doseAnswer';
import { talkOf, withoutBackground } from './matterOfTalk';

/** "怀孕喝咖啡", "来月经吃冰的": when, and what somebody would like then. What they cannot do is a complaint. */
const WISH =
  /^(怀孕|孕[妇期]|[来月]?经期?|来月经|来例假|坐月子|喂奶|哺乳期?)(?:的时候|期间)?((?:吃|喝|做|用|泡|坐|去|按|染|烫|洗|抹|贴|睡|爬|跑|游|骑|艾灸|刮痧|拔罐|针灸|跳|练)(?![了着完不过梦什]).{0,6})$/;

/** "喂奶头疼" is no sore breast. */
const HEAD_WHILE_NURSING = /^(?:我|在|正在)*喂奶(?=头[疼痛晕])/;

/** Illnesses, and what tests look for. */
const ILLNESS =
  '[^，。]{0,6}(?:病|症|炎|癌|瘤|痛风|高血[压脂糖]|过敏|感冒|发烧|哮喘|便秘|拉肚子|幽门(?:螺杆菌)?|结石|骨折|怀孕)';
/** "没有痛风，能喝啤酒吗" asks no more than "能喝啤酒吗", and "没查出幽门螺杆菌，胃还是胀" tells of the stomach alone. */
const HAS_NONE = new RegExp(
  `^(?:我|本人|又|也|都|医生说|体检|检查)*(?:(?:没有?|不是|没得过?|没查出来?有?|查了没有|排除了)(?:什么)?${ILLNESS}|${ILLNESS}[^，。]{0,4}(?:是|呈)?阴性)了?[，,](?:但是?|可是?|就是)?(?=[^，。]{2,})(?!要?不?要?吃药|要不?要?治)`,
);
/** "孕妇能吃吗" and "那我能喝吗": for whom, but not what. */
const FOR_WHOM = /^([^，。吃喝]{1,8}?(?:能不能|可不可以|能|可以)[吃喝])([吗么][？?]?)$/;
/** "吃了两只" */
const HAD =
  /^(?:我|刚|已经|就|都|只|昨天|昨晚)*[吃喝]了(?:[\d一二两三四五六几半]+[^次天顿，。了]{1,2}|一点|不少|很多)$/;

/** "38.2" and "39度" are nobody's age, nor the water's where none was spoken of. */
const DEGREES = /^(?:(?:3[5-9]|4[01])\.\d[度℃]?|(?:3[5-9]|4[01])[度℃]\d?)了?$/;
const isFever = (text: string, [last]: Question['earlier']) =>
  DEGREES.test(text) && !!last && !/水|泡|洗|空调|天气/.test(last.text);

/** "孩子能吃吗" may have a row of its own in what is spoken of; a complaint is held against the thing itself. */
const isWritten = (text: string, earlier: Question['earlier']) =>
  !mattersNamedIn(text).length &&
  !!thingNamed(text.split(/能|可/)[0], talkOf(earlier).matter?.found.topic.things);

const lacksThing = (text: string) => (FOR_WHOM.test(text) || HAD.test(text)) && !foodsWanted(text).length;

/** What was asked about last, where nothing else was spoken of since. */
function thingBefore([last, ...before]: Question['earlier']): string | undefined {
  if (!last) return undefined;
  return foodsWanted(last.text)[0] ?? (lacksThing(last.text) ? thingBefore(before) : undefined);
}

const MAY_TAKE = new RegExp(`(?:${MAY_I})[吃喝用抹贴打做]|[吃喝用抹贴打做][^，。]{0,6}(?:行|可以)[吗不]`);

/** Half a question in full: "怀孕能喝咖啡吗", and after one about crab "孕妇能吃螃蟹吗". */
export function askedInFull({ text: said, earlier }: Pick<Question, 'text' | 'earlier'>): string {
  const text = askedForMore(said.replace(HAS_NONE, '').replace(HEAD_WHILE_NURSING, ''), {
    isOfFood: !!thingBefore(earlier),
  });
  if (isFever(text, earlier)) return `体温${text}`;
  // "布洛芬能吃不", and then "他血压高，吃缬沙坦的": that was asked of somebody who has it.
  const [last] = earlier;
  if (last && MAY_TAKE.test(last.text) && !withoutBackground(text)) return `${text}，${last.text}`;
  const thing = lacksThing(text) && !isWritten(text, earlier) ? thingBefore(earlier) : undefined;
  if (thing) return HAD.test(text) ? text + thing : text.replace(FOR_WHOM, `$1${thing}$2`);
  return asks(text) ? text : text.replace(WISH, '$1能$2吗');
}
