import { tellsWhoAlone } from '../../person/ageTold';
import { unfitOf } from '../../person/person';
import type { Answerer } from './answer';

const TELLS =
  /^我?(?:还|也|现在|已经|刚|最近|以前|从小|一直)*(?:有(?!时|的?人)|得了|得过|对[^，。 ]{1,8}过敏|在?吃着?|服|打|怀|患|确诊|查出|做过|刚?做了|换了|装了|不吃|不能|是)/;
const ASKS = /[吗么呢？?]|怎么|什么|哪|多少|[能可想]|推荐/;

/** "吃菠萝嘴巴麻" wants help. */
const IS_UNWELL = /[吃喝].{0,200}[麻疼痛痒吐胀晕肿][了的]?$/;

/** Whoever speaks of a baby is none. */
const IS_THEIR_CHILD = /^(?:是孩子|不到一岁)$/;

const WISH_TO_KEEP = /^(?:请|你|麻烦)?(?:帮我|给我)?(?:记一下|记住|记下来|备忘)[：:，,\s]*/;

/** "没有糖尿病" is no matter to speak of, but "没喂奶乳腺炎" and "没人陪看病" are. */
const HAS_NONE =
  /^(?:我|他|她|也|都|又)*(?:没有?|不是|没得过?)(?:什么)?(?!喂奶|人)[^，。吗么呢？?]{0,6}(?:病|症|癌|瘤|炎|痛风|高血[压脂糖]|哮喘|过敏)[了的。]*$/;
export const deniesIllness = (text: string): boolean => HAS_NONE.test(text);
/** "幽门螺杆菌查出来是阴性", "查了没有幽门，要吃药吗" */
const FOUND_NONE =
  /^(?!.*(?:流感|甲流|乙流|新冠|抗原|验孕|早孕|假阴性|转阴))(?:[^，。]{0,14}(?:是|呈|都)?阴性|[^，。]{0,6}(?:没查出来?有?|未检出|查了没有|排除了)[^，。]{2,12})[了的]?(?:[，,。](?:那|还)*(?:要不要|用不用|需不需要|需要|要|用|得)(?:吃药|治疗?)[吗么呢]?)?[？?。！!]*$/;
const NOTHING_TO_TREAT = '没查出来，就不用为它吃药，也不用忌口。身上哪里还不舒服，说给我听，我照那个来答。';

/** Nobody is told how to treat what they haven't got. */
export const noneFoundAnswer: Answerer = ({ text }) => {
  if (FOUND_NONE.test(text)) return { text: NOTHING_TO_TREAT };
  return deniesIllness(text) ? { text: GOOD_THEN } : undefined;
};

const GOOD_THEN = '好，那就不用照它来忌。哪里不舒服，或者想问吃的、练的，接着讲就行。';

const WHAT_ABOUT_THEM = '记下了，下面都照这个年纪来说。哪里不舒服，或者想问吃的、练的、用的药，接着讲就行。';

/** Somebody who only tells of themselves wants to be heard: "我有癫痫". */
export const toldAnswer: Answerer = ({ text: said }) => {
  const text = said.replace(WISH_TO_KEEP, '');
  if (tellsWhoAlone(text)) return { text: WHAT_ABOUT_THEM };
  if (deniesIllness(text)) return { text: GOOD_THEN };
  const { grounds, unknown } = unfitOf({}, [text]);
  const told = [...grounds, ...unknown]
    .filter((ground) => !IS_THEIR_CHILD.test(ground))
    .slice(0, 4)
    .map((ground) => `「${ground}」`);
  if (!told.length || !TELLS.test(text) || ASKS.test(text) || IS_UNWELL.test(text)) return undefined;
  return {
    text: `知道了：${told.join('')}。接下来说吃的、练的和用的药，我都照着它来。`,
    isRefusal: true,
  };
};
