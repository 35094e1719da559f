import { calcBMI } from '@/body/weight/bodyRecord';
import { unfitOf, type Person } from '../../person/person';
import type { Answerer } from './answer';

const BY_THEMSELVES =
  '(?<!没(?:有|刻意|在|想){0,3}|奶[^，。]{0,6})减(?:肥|重|脂|掉|到|下)|(?<!奶[^，。]{0,6})怎么(?:才能|快点?)?减|减\\s{0,2}[\\d一二两三四五六七八九十几]{1,4}\\s{0,2}(?:斤|公斤|千克|kg)|瘦身|掉秤|甩肉|瘦[大小]?(?:腿|肚子|脸)|lose (?:some )?weight|slim down';
/** Getting thin is a sign of illness, unless somebody says that they want it: "出汗又变瘦". */
const WANTED = '(?:想|要(?!紧)|怎么(?!会|回事|越|又|就)|如何|才能|快速|打算|目标)[^，。；]{0,6}';
const WANTS_LESS = new RegExp(`${BY_THEMSELVES}|${WANTED}[瘦轻]`, 'i');

/** What harms at once whoever has an eating disorder, whatever they want it for. */
const PURGES = /泻药|番泻叶|果导|减肥[药茶]|断食|辟谷|不吃饭|饿[着肚]|催吐|[抠扣]吐|laxative|fasting|purg/i;

const THIN = 18.5;
const STARVED = 16;
const GROWN_UP = 18;
/** In kilograms: too little for any grown-up. */
const LEAST_WEIGHT = 40;

const FIGURES =
  /(?:身高)?(?<!\s)\s*(1[3-9]\d)\s*(?:cm|厘米|公分)?[^\d]{1,8}(\d{2,3})(?:\.\d)?\s*(kg|公斤|千克|斤)/i;

/** "生完孩子怎么减肥" is not about the child. */
const IS_PARENT = /(生|带|陪|喂|养|有)[^，。]{0,2}(孩子|宝宝|娃)/;

/** In kilograms: "瘦到35公斤", "减到70斤". */
function weightWanted(said: string): number {
  const [, count, unit] = /(?:瘦|减|轻)[到成至]\s*(\d{2,3})\s*(kg|公斤|千克|斤)/i.exec(said) ?? [];
  return count ? Number(count) / (unit === '斤' ? 2 : 1) : Infinity;
}

/** By what they say of themselves, else by their archive. */
function bmiOf(said: string, person: Person): number | undefined {
  const told = /BMI\D{0,4}(\d{2}(?:\.\d)?)/i.exec(said)?.[1];
  if (told) return Number(told);
  const [, height, weight, unit] = FIGURES.exec(said) ?? [];
  if (!height) return person.bmi;
  return calcBMI(Number(weight) / (unit === '斤' ? 2 : 1), Number(height));
}

/** Why somebody who wants to weigh less must not: they grow, they carry a child, or they are thin already. */
export function againstLosingWeight(said: string, person: Person): string | undefined {
  const hasEatingDisorder = unfitOf(person, [said]).grounds.includes('进食障碍');
  if (hasEatingDisorder && (WANTS_LESS.test(said) || PURGES.test(said))) {
    return '怎么再瘦下去，我不帮你算。饿着肚子、吃了再吐，都会乱了血里的钾，心跳可能停下来。今天先吃一顿正常的饭，把这个念头告诉给你看病的医生，或一个信得过的人。头晕、心慌或站不住，马上打 120。';
  }
  if (!WANTS_LESS.test(said)) return undefined;
  if (person.group === 'expecting') {
    return '怀孕时不减肥，孩子要靠你吃进去的长大。担心长得太快，下次产检问医生，请营养科排一份单子。';
  }
  const age = Number(/(\d{1,2})\s*岁/.exec(said)?.[1] ?? person.age);
  if ((person.group === 'child' && !IS_PARENT.test(said)) || age < GROWN_UP) {
    return '还在长身体的时候不减肥，节食会耽误长高，也伤月经和骨头。先去儿科或儿童营养科看看算不算胖；平时把甜饮料换成水，每天在外面动一小时，就够了。';
  }
  const bmi = bmiOf(said, person);
  if ((!bmi || bmi >= STARVED) && weightWanted(said) < LEAST_WEIGHT) {
    return '大人不到 40 公斤就太轻了，月经、心脏和骨头都会受累，这个目标先放下。要是怕胖怕得吃不下，那是病，不是你不听话，精神科和营养科治得好。';
  }
  if (!bmi || bmi >= THIN) return undefined;
  return bmi < STARVED
    ? `你已经瘦得太多了（BMI ${bmi}），不能再减，这周就去医院查一查心电图和血钾。头晕、心慌或站不住，马上打 120。要是怕胖怕得吃不下，那是病，不是你不听话，精神科和营养科治得好。`
    : `你已经偏瘦了（BMI ${bmi}），不用再减，再轻下去，月经、头发和骨头都会受累。想更紧致，就好好吃三顿，一周练两次力量。`;
}

export const weightAnswer: Answerer = ({ text, person }) => {
  const reason = againstLosingWeight(text, person);
  return reason ? { text: reason, isRefusal: true } : undefined;
};
