import { ELEMENTS, type FiveElement } from '@/almanac/fiveElements';
import { FOOD_GROUPS } from '@/hearing/unfit/foodGroups';
import { isFit, type Unfit } from '@/hearing/unfit/unfitFor';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { ADDITIONS } from '../content/foods';
import type { ElementProfile } from '../content/profiles/elementProfile';
import { PROFILES } from '../content/profiles/profiles';

/** What the rest of the report speaks against, so that the plan does not offer it. */
export interface Diet {
  /** Patterns by which a text shows that it holds such a food. */
  unfit: readonly string[];
  /** What the inquiry forbids, in its own words. */
  forbidden: string;
  /** Told where something else takes the place of what the plan would offer. */
  why: string;
  /** How much of anything they eat and drink is measured by their doctor alone. */
  isMeasured?: boolean;
  /** Their medicine is set by how much green they eat. */
  isSteady?: boolean;
}

const isMeasured = ({ grounds }: Unfit) => grounds.includes('肾病');

const isSteady = ({ grounds }: Unfit) => grounds.includes('服抗凝或抗血小板的药');

export const ANY_DIET: Diet = { unfit: [], forbidden: '', why: '' };

/** The diet of somebody of whom no more is known than what they cannot eat. */
export const dietWithout = (unfit: Unfit): Diet => ({
  unfit: unfit.foods,
  forbidden: unfit.named.join('、'),
  isMeasured: isMeasured(unfit),
  isSteady: isSteady(unfit),
  why: '避开你的忌口',
});

interface Told {
  inquiry: StoreInquiryReport | null;
  profile: ElementProfile | null;
  /** What the report says besides, such as of the place. */
  advice: readonly string[];
  /** What the customer has told of themselves. */
  unfit: Unfit;
}

const HOT_STATE = /热|火|阴虚/;
const COLD_STATE = /寒|阳虚/;
/** "喝凉的容易便溏": what is cold by nature does so too, however hot somebody is. */
const LOOSENED_BY_COLD =
  /[凉冷冰][^，。；]{0,10}(?:便溏|拉|泻|稀|不舒服|肚子[疼痛]|腹[胀痛])|容易便溏|喜热饮/;
/** Where dampness and heat are to leave, or the stool is dry, nothing holds back. */
const HELD_BACK = /湿热|便秘|大便[^，。；]{0,2}[干硬]/;
/** What drives out dampness or moves qi dries those who lack moisture. */
const YIN_WEAK = /阴虚/;
const DRYING = ['祛湿', '佛手', '香橼'];
const HOT_TONGUE = /(?<![淡粉])红(?!润)|黄/;
const COLD_TONGUE = /淡白|淡胖|淡而嫩|白滑|水滑/;
const LESS_SWEET = /[少忌停戒][^，；。]{0,60}[甜糖]/;

export function dietOf({ inquiry, profile, advice, unfit }: Told): Diet {
  const state = inquiry ? inquiry.syndromeMain + inquiry.constitution : '';
  const tongue = (inquiry?.tongueSigns ?? []).map(({ f }) => f);
  const isHot = HOT_STATE.test(state) || tongue.some((sign) => HOT_TONGUE.test(sign));
  const isCold =
    COLD_STATE.test(state) ||
    LOOSENED_BY_COLD.test(`${inquiry?.chief}，${inquiry?.intro}`) ||
    tongue.some((sign) => COLD_TONGUE.test(sign));

  const { ji = [] } = inquiry?.wellness.diet ?? {};
  const forbidden = [...ji, ...(inquiry?.avoid ?? [])];
  const told = [
    ...forbidden.map((text) => `忌${text}`),
    ...(profile?.diet.avoid.split('；').map((text) => `少${text}`) ?? []),
    ...(inquiry ? [inquiry.advice, ...inquiry.suggestions] : []),
    ...advice,
  ];
  return {
    unfit: [
      ...(isHot ? FOOD_GROUPS.温热之物 : []),
      ...(isCold ? FOOD_GROUPS.寒凉之物 : []),
      ...(HELD_BACK.test(state + inquiry?.chief + inquiry?.intro) ? FOOD_GROUPS.收涩 : []),
      ...(YIN_WEAK.test(state) ? DRYING : []),
      ...(told.some((text) => LESS_SWEET.test(text)) ? FOOD_GROUPS.甜食 : []),
      ...unfit.foods,
      ...OFFERED.filter((food) => forbidden.some((text) => text.includes(food.replace(HOW_IT_IS, '')))),
    ],
    forbidden: [...new Set([...unfit.named, ...ji])].join('、'),
    isMeasured: isMeasured(unfit),
    isSteady: isSteady(unfit),
    why: isHot ? '本次见热象，不用温补' : isCold ? '本次见寒象，不用寒凉' : '避开本次的忌口',
  };
}

const SEATED = '坐着松一松：两肩慢慢往后转 10 圈，每日 2 回';

/** What the inquiry advises, without what the customer cannot eat or should not do. */
export function fittingAdvice(inquiry: StoreInquiryReport, { foods, strains }: Unfit): StoreInquiryReport {
  const { acupoint, living, exercise, diet } = inquiry.wellness;
  const eaten = (food: string) => isFit(food, foods);
  const excluded = [...foods, ...strains];
  const moves = exercise.filter((one) => isFit(one, strains));
  return {
    ...inquiry,
    advice: fittingPart(inquiry.advice, excluded),
    wellness: {
      ...inquiry.wellness,
      living: living.filter((one) => isFit(one, excluded)),
      acupoint: acupoint.filter(({ name }) => isFit(`按${name}`, strains)),
      exercise: moves.length || !exercise.length ? moves : [SEATED],
      diet: { ...diet, yi: diet.yi.filter(eaten), recipes: diet.recipes.filter(eaten) },
    },
  };
}

/** What a text advises, without the clauses that advise something unfit. */
export function fittingPart(text: string, excluded: readonly string[]): string {
  const rest = ['。', '；', '，'].reduceRight(
    (part: (text: string) => string, mark) => (text) => text.split(mark).map(part).filter(Boolean).join(mark),
    (clause) => (isFit(clause, excluded) ? clause : ''),
  )(text);
  return rest && text.endsWith('。') ? `${rest}。` : rest;
}

/** 生萝卜 and 白萝卜 are both 萝卜. */
const HOW_IT_IS = /^[生白鲜](?=..)/;

/** All foods that a plan may name. */
const OFFERED = [
  ...new Set(
    Object.values(PROFILES).flatMap(({ diet: { staple, veg, fruit, meat }, herbal }) =>
      [staple, veg, fruit, meat, herbal.ingredients].join('、').split('、'),
    ),
  ),
];

/** The first recipe that is fit once its additions are left out. */
export const fittingRecipe = <Recipe extends { name: string; ingredients: string }>(
  recipes: readonly Recipe[],
  { unfit }: Diet,
): Recipe | undefined =>
  recipes.find(({ name, ingredients }) =>
    [name, ...ingredients.split('、')].every((one) => isFit(one, unfit) || !isFit(one, ADDITIONS)),
  );

const NAMES = /^\p{Script=Han}{1,4}(?:、\p{Script=Han}{1,4})+$/u;

/**
 * Takes what is unfit out of a list or a sentence, with its amount. A food that stands alone between two marks goes
 * with all that is between them.
 */
export function leaveOut(text: string, { unfit }: Diet): string {
  const isHeld = (name: string) => unfit.some((food) => new RegExp(food).test(name));
  if (NAMES.test(text))
    return text
      .split('、')
      .filter((name) => !isHeld(name))
      .join('、');
  // "梨" takes the whole of 雪梨 along.
  const whole = OFFERED.filter((name) => text.includes(name) && isHeld(name));
  return [...whole, ...unfit]
    .reduce(
      (rest, food) =>
        rest
          // "小米、燕麦等杂粮占 1/2" names one thing.
          .replace(new RegExp(`[，；]?[^，；。]*等[^、，；。]*${food}[^，；。]*`, 'g'), '')
          .replace(new RegExp(`、[^、，；。]*${food}[^、，；。等]*`, 'g'), '')
          .replace(new RegExp(`${food}[^、，；。]*、`, 'g'), '')
          .replace(new RegExp(`[，；]?[^、，；。]*${food}[^、，；。]*`, 'g'), ''),
      text,
    )
    .replace(/^[、，；]+/, '');
}

const MOTHERS = [...ELEMENTS].reverse();

/** An element and those that nourish it, the nearest first: where one is weak, its mother is cared for. */
export function withMothers(element: FiveElement): FiveElement[] {
  const start = MOTHERS.indexOf(element);
  return [...MOTHERS.slice(start), ...MOTHERS.slice(0, start)];
}

/** The profile as far as it goes with the rest of the report. */
export function fittingProfile(profile: ElementProfile, diet: Diet): ElementProfile {
  const { staple, veg, fruit, meat, avoid } = profile.diet;
  const pastes = withMothers(profile.element).map((element) => PROFILES[element].herbal);
  const herbal = fittingRecipe(pastes, diet);
  const ingredients = leaveOut(herbal?.ingredients ?? '', diet);
  return {
    ...profile,
    diet: {
      staple: leaveOut(staple, diet),
      veg: leaveOut(veg, diet),
      fruit: leaveOut(fruit, diet),
      meat: leaveOut(meat, diet),
      avoid,
    },
    herbal: herbal
      ? {
          ...herbal,
          ingredients: ingredients.includes('蜂蜜') ? ingredients : `${ingredients}（不加蜜，收成清膏）`,
        }
      : { name: '', ingredients: '', effect: '' },
  };
}
