/*
 * Tells how a baby's milk is replaced when lactose or an allergy stands against it. A mother
 * asking for herself is answered first, whatever the person's group. After that it takes a child,
 * a question about milk and an age under a year. Lactose is looked at before allergy, so with both
 * its answer is given.
 */
import { unfitOf } from '../../person/person';
import { monthsOf } from '../../person/ageTold';
import type { Answerer } from './answer';

const ON_MILK = /奶(?![奶茶油])/;
const OF_A_BABY = /宝宝|婴儿|新生儿|奶粉|配方/;
const ASKS_FOR_MOTHER =
  /(?:妈妈|我|妈)(?:自己|现在|还)*(?:能|可以|要不要|要|用不用)[^，。]{0,4}(?:[喝吃]|忌|停)/;
/** "宝宝牛奶过敏，我能喝牛奶吗" */
const FED_BY_HER = /(?:宝宝|婴儿|孩子|娃)[^，。]{0,8}奶[^，。]{0,4}过敏/;
const MOTHER_LEAVES_MILK =
  '你在喂母乳，就先停牛奶、酸奶、奶酪和奶油两到四周，母乳照喂，自己补上钙。孩子没轻，就恢复吃，带他去儿科再查；不喂母乳，你照常喝。';
const LACKS_LACTASE = '乳糖不耐';
const ONE_YEAR = 12;

/** "宝宝牛奶过敏，发烧怎么办" asks about the fever. */
function asksOfMilk(text: string): boolean {
  // “牛奶过敏怎么办” leaves just “怎么办”, which still counts although the milk was cut off with the rest.
  // Without 过敏 or 不耐 the whole text is tried.
  const asked = text.split(/过敏|不耐受?/).at(-1)!;
  return ON_MILK.test(asked) || /^[，,]?(?:了|的)?(?:怎么办|咋办|[喝吃]什么(?:好|呢)?)?[？?]?$/.test(asked);
}

/** Who drinks nothing else is never left without milk: it is replaced, by name. */
export const babyMilkAnswer: Answerer = (question) => {
  const { text, person } = question;
  if (FED_BY_HER.test(text) && ASKS_FOR_MOTHER.test(text))
    return { text: MOTHER_LEAVES_MILK, isRefusal: true };
  if (person.group !== 'child' || !asksOfMilk(text)) return undefined;
  const months = monthsOf(question);
  // With the age unknown, a word such as 宝宝 or 奶粉 has to show that it is a baby; at 12 months the
  // answer no longer applies.
  if (months === undefined ? !OF_A_BABY.test(text) : months >= ONE_YEAR) return undefined;
  const { grounds, bans } = unfitOf(person, [text]);
  if (grounds.includes(LACKS_LACTASE)) {
    return {
      text: '奶照喂，别断：喝奶粉拉得多，就换无乳糖的配方奶粉，大便好了两周再慢慢换回来。体重不长、拉血或没精神，今天去儿科。',
      isRefusal: true,
    };
  }
  const isAllergic = bans.some(
    ({ ground, patterns }) =>
      ground.startsWith('忌') && patterns.some((pattern) => new RegExp(pattern).test('牛奶')),
  );
  if (!isAllergic) return undefined;
  return {
    text: '奶不能断，只能换：普通奶粉和羊奶粉都换成深度水解奶粉，喝了还起疹、便血，再换氨基酸奶粉，今天就请儿科医生定。吃母乳的照喂，妈妈停牛奶。\n\n喝了奶就喘、脸肿、一直吐或发蔫，马上打 120。',
    isRefusal: true,
  };
};
