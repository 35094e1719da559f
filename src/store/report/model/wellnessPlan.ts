import type { FiveElement } from '@/almanac/fiveElements';
import { FOOD_GROUPS, STRAINS } from '@/hearing/unfit/foodGroups';
import { isFit } from '@/hearing/unfit/unfitFor';
import type { StoreInquiryReport } from '@/store/customers/archive/visit';
import { PLAIN_DISHES } from '../content/foods';
import { HERBS_TABOO, PLAN_ITEMS } from '../content/planItems';
import type { PlanItemKey } from '../content/planItems';
import type { ElementProfile } from '../content/profiles/elementProfile';
import { PROFILES } from '../content/profiles/profiles';
import type { ElementRegimen } from '../content/regimens/elementRegimen';
import { ELEMENT_REGIMENS } from '../content/regimens/elementRegimens';
import { ANY_DIET, fittingPart, fittingRecipe, leaveOut, withMothers, type Diet } from './dietFit';
import { exerciseImage, exerciseVideo } from './evidence';
import { catalogHas, microTypesOf, subTypesOf } from './practices';
import type { Wellness6Item, Wellness6Layer, WellnessLayerKey, WellnessLayerTitle } from './reportDoc';

export interface PlanContext {
  /** The favourable elements. */
  xiYong?: readonly string[];
  /** The current solar term. */
  term?: string;
  vital?: { hr?: number | null };
  sleepHours?: number | null;
}

export interface Wellness6Input {
  /** The chart's weakest element; anything but one of the five reads as 土. */
  element: string;
  /** Null when the customer has no birth chart. */
  profile: ElementProfile | null;
  /** Names what links the customer with the profile; by default its constitution. */
  leaning?: string | null;
  llm: Pick<StoreInquiryReport['wellness'], 'acupoint' | 'living'> | null;
  /** What the plan must not offer: foods, and what practices ask of the body. */
  diet?: Diet;
  strains?: readonly string[];
  context?: PlanContext;
}

const LAYERS: readonly { key: WellnessLayerKey; title: WellnessLayerTitle; subtitle: string }[] = [
  { key: 'diet', title: '饮食搭配', subtitle: '药膳与每日餐盘配比，按本体质给出' },
  { key: 'living', title: '生活起居', subtitle: '时辰作息与睡前流程' },
  { key: 'emotion', title: '情志修养', subtitle: '五志调摄与静坐引导' },
  { key: 'exercise', title: '武术导引', subtitle: '两套导引功法，配独立视频' },
  { key: 'external', title: '外治调理', subtitle: '穴位按揉与温敷足浴' },
  { key: 'breath', title: '呼吸吐纳', subtitle: '六字诀与腹式呼吸' },
];

/** The six layers of a customer's wellness plan, in their fixed order. */
export function buildWellness6(input: Wellness6Input): Wellness6Layer[] {
  const items = itemsOf(input);
  return LAYERS.map((layer) => ({
    ...layer,
    catalogLine: catalogLine(layer.title),
    items: fittingItems(layer.key, items[layer.key], input).map((item) => classified(layer.title, item)),
  }));
}

/** For those who should do none of the others. */
const GENTLE: Partial<Record<WellnessLayerKey, { key: PlanItemKey; name: string }>> = {
  exercise: { key: 'seated', name: '坐着松一松' },
  external: { key: 'warmHands', name: '搓手敷眼' },
};

function fittingItems(
  key: WellnessLayerKey,
  items: readonly Wellness6Item[],
  { element, leaning, strains = [] }: Wellness6Input,
): readonly Wellness6Item[] {
  if (key === 'diet') return isFit('减重', strains) ? items : items.map(withoutEatingLess);
  if (!strains.length) return items;
  const isFitText = (...texts: string[]) => isFit(texts.join('；'), strains);
  const gentle = GENTLE[key];
  if (gentle) {
    const fit = items.filter(({ name, subType = '', microType = '', steps }) =>
      isFitText(name, subType, microType, ...steps),
    );
    return fit.length ? fit : [planItem(gentle.key, leaning || `${element}形`, { name: gentle.name })];
  }
  return items
    .filter(({ name, adaptNote }) => isFitText(name, adaptNote))
    .map((item) => ({ ...item, steps: item.steps.filter((step) => isFitText(step)) }));
}

const withEnough = (text: string) => fittingPart(text, STRAINS.减重);

/** For whoever must not lose weight. */
function withoutEatingLess(item: Wellness6Item): Wellness6Item {
  return {
    ...item,
    principle: withEnough(item.principle),
    adaptNote: item.adaptNote.split(' → ').map(withEnough).filter(Boolean).join(' → '),
    detail: item.detail.filter(({ value }) => withEnough(value) === value),
    steps: item.steps.map(withEnough).filter(Boolean),
  };
}

const HERBS = [...FOOD_GROUPS.药材, ...FOOD_GROUPS.活血的药食, ...FOOD_GROUPS.滑利寒凉];

/** Whose kidneys are ill eats and drinks by their own values, and nobody else's measure holds for them. */
const BY_DOCTOR = {
  ratio: '份量以肾内科和营养科给的单子为准',
  before: [
    '主食、肉蛋奶、水果和盐一天各吃多少，照你的抽血结果来，由肾内科和营养科来定。',
    '一天喝多少水，也照医生给的数，汤、粥和药水都算在里面。',
    '蔬菜切开、焯水再炒，不喝菜汤。',
  ],
};

function plateOf({ staple, protein, veg, fruit, note }: ElementRegimen['dietRatio'], diet: Diet) {
  return {
    ratio: [staple, protein, veg, fruit].join('；'),
    before: [
      `主食：${staple}。`,
      `蛋白质：${protein}，分配到三餐而不是集中在一顿。`,
      `蔬菜：${veg}${greensOf(diet)}。`,
      `水果：${fruit}，放在两餐之间吃。`,
      note,
    ],
  };
}

function greensOf({ unfit, isSteady }: Diet): string {
  if (!isFit('深色蔬菜', unfit)) return '';
  return isSteady ? '；绿叶菜每天吃得差不多一样多，不要突然多吃或少吃' : '，其中一半为深色蔬菜';
}

const catalogLine = (taskType: WellnessLayerTitle) =>
  subTypesOf(taskType)
    .map((subType) => `${subType}（${microTypesOf(taskType, subType).join('/')}）`)
    .join(' · ');

function classified(taskType: WellnessLayerTitle, item: Wellness6Item): Wellness6Item {
  const { subType = '', microType = '', ...unclassified } = item;
  return catalogHas(taskType, subType, microType) ? item : unclassified;
}

function itemsOf({
  element,
  profile,
  leaning = profile?.constitution,
  llm,
  diet = ANY_DIET,
  context = {},
}: Wellness6Input): Record<WellnessLayerKey, Wellness6Item[]> {
  const known = Object.hasOwn(ELEMENT_REGIMENS, element) ? (element as FiveElement) : '土';
  const regimen = ELEMENT_REGIMENS[known];
  const { sixWord, emotion, living, points } = regimen;
  const reasons = reasonsOf(leaning || `${known}形`, context);
  const own = leaning === profile?.constitution ? '本体质' : leaning;
  const dishes = dishesFor(known, profile);
  const dish = fittingRecipe([...dishes, ...PLAIN_DISHES], diet) ?? PLAIN_DISHES[PLAIN_DISHES.length - 1];
  const ingredients = leaveOut(dish.ingredients, diet);
  const kind = /[饮茶]$/.test(dish.name) ? 'tea' : 'dish';
  const animal = [...'鱼禽肉蛋'].filter((one) => isFit(one, diet.unfit)).join('');
  // Eggs alone would be too many.
  const proteins = animal === '蛋' ? '蛋和豆制品' : animal || '豆制品';
  const dietRatio = Object.fromEntries(
    Object.entries(regimen.dietRatio).map(([part, text]) => [
      part,
      leaveOut(text.replace('鱼禽肉蛋', proteins), diet),
    ]),
  ) as ElementRegimen['dietRatio'];
  const general = profile
    ? {}
    : {
        note: '本次档案未排盘，本条按通用方给出；请店员补全出生时刻与出生地（或在澄岚 APP 补全并授权）后，可换成个性化方案。',
      };

  return {
    diet: [
      planItem(kind, dish === dishes[0] ? reasons.diet : `${reasons.diet}；${diet.why}`, {
        name: dish.name,
        taboo: `${[PLAN_ITEMS[kind].taboo, !isFit(ingredients, HERBS) && HERBS_TABOO[kind]].filter(Boolean).join('；')}。`,
        materials: ingredients,
        ratio: ingredients,
        details: { 食材与用量: ingredients, 火候: heatOf(dish.steps) },
        before: dish.steps.map((step) => leaveOut(step, diet)),
        ...general,
      }),
      planItem('plate', reasons.diet, {
        name: '每日餐盘配比',
        ...(diet.isMeasured ? BY_DOCTOR : plateOf(dietRatio, diet)),
        after: profile
          ? [
              diet.forbidden ? `本次饮食要避开：${diet.forbidden}。` : `${own}需少吃：${profile.diet.avoid}`,
              `偏宜的主食：${profile.diet.staple}。`,
              `偏宜的蔬菜：${profile.diet.veg}。`,
            ]
          : [],
      }),
    ],
    living: [
      planItem('schedule', reasons.living, {
        name: '作息与时辰',
        before: [
          ...(llm?.living ?? []),
          `${living.clock}。${living.rule}`,
          profile?.bedtime || '尽量固定入睡与起床时间，周末相差不超过 1 小时。',
          living.tip,
        ],
        ...general,
      }),
      planItem('bedtime', reasons.living, {
        name: '睡前 30 分钟流程',
        after: profile ? [`${own}另需注意：${profile.taboos.join(' ')}`] : [],
      }),
    ],
    emotion: [
      planItem('emotion', `${reasons.emotion}，平日留意${emotion.trigger}`, {
        name: `情志调摄 · ${emotion.trigger}`,
        before: [emotion.principle, ...emotion.practice],
        ...general,
      }),
      planItem('sitting', reasons.emotion, {
        name: '静坐引导（每日 10 分钟）',
        video: videoOf('ex_taijiquan_01', '太极拳 · 起势（用于体会松肩沉气）'),
      }),
    ],
    exercise: regimen.exercise.map(({ code, name, points: moves, dose }) =>
      planItem('exercise', reasons.exercise, {
        name,
        microType: TRADITIONAL_STYLES.find((style) => name.includes(style)) ?? '八段锦',
        details: { 套路与招式: name, 遍数与时长: dose },
        before: [...moves, `频次与时长：${dose}`],
        video: videoOf(code, name),
        ...general,
      }),
    ),
    external: [
      planItem('acupressure', reasons.external, {
        name: '穴位按揉（每日 1 次）',
        details: { 取穴: points.map(({ name }) => name).join('、') },
        after: [
          profile ? `${own}可加做：${profile.therapyPoints}（头疗选穴，按医师指导操作）。` : '',
          advisedPoints(llm?.acupoint ?? []),
        ],
        acupoints: points.map((point) => ({ ...point })),
        ...general,
      }),
      planItem('footBath', reasons.external, { name: '温敷与足浴' }),
    ],
    breath: [
      planItem('sixSounds', reasons.breath, {
        name: `六字诀 · ${sixWord.word}（${sixWord.py}）字诀 · 对应${sixWord.organ}`,
        details: { 口型: sixWord.mouth },
        before: [`口型要领：${sixWord.mouth}`],
        video: videoOf(sixWord.video, `六字诀 · ${sixWord.word}字诀`),
        ...general,
      }),
      planItem('belly', reasons.breath, { name: '腹式呼吸（随时可做）' }),
    ],
  };
}

/** How long a dish is on the fire, as its own steps say. */
const heatOf = (steps: readonly string[]): string =>
  steps
    .flatMap((step) => step.split(/[，。；]/))
    .filter((part) => /[煮炖蒸焖烫].{0,60}分钟/.test(part))
    .join('，');

const TRADITIONAL_STYLES = ['八段锦', '五禽戏', '太极拳', '易筋经'];

type OwnParts = Pick<Wellness6Item, 'name'> &
  Partial<
    Pick<Wellness6Item, 'microType' | 'materials' | 'taboo' | 'ratio' | 'video' | 'acupoints' | 'note'>
  > & {
    /** The customer's own detail rows by their label. */
    details?: Record<string, string>;
    /** Steps before and after those that everyone gets. */
    before?: readonly string[];
    after?: readonly string[];
  };

function planItem(key: PlanItemKey, reason: string, own: OwnParts): Wellness6Item {
  const { category, goal, detail, steps, ...common } = PLAN_ITEMS[key];
  const { details = {}, before = [], after = [], ...ownFields } = own;
  const [subType, microType] = category;
  return {
    ...common,
    subType,
    microType,
    ...ownFields,
    adaptNote: `${reason} → ${goal}`,
    detail: detail
      .map(({ label, value = details[label] }) => ({ label, value }))
      .filter(({ value }) => value),
    steps: [...before, ...steps, ...after].filter(Boolean),
  };
}

/** What each layer's advice is tied to: a value of this customer, else the constitution. */
function reasonsOf(
  constitution: string,
  { xiYong = [], term = '', vital, sleepHours }: PlanContext,
): Record<WellnessLayerKey, string> {
  const hr = vital?.hr ?? 0;
  const favourable = xiYong.find(Boolean);
  const byElement = favourable ? `喜用${favourable}` : constitution;
  return {
    diet: byElement,
    living: term.trim() || constitution,
    emotion: constitution,
    exercise: hr >= 90 ? `心率${Math.round(hr)}` : constitution,
    external: byElement,
    breath: sleepHours != null && sleepHours < 6.5 ? `睡眠${sleepHours}h` : constitution,
  };
}

/** The dishes of an element, then those of the elements that nourish it. */
const dishesFor = (element: FiveElement, profile: ElementProfile | null): ElementRegimen['dish'][] =>
  withMothers(element).flatMap((one) => {
    const { dish } = ELEMENT_REGIMENS[one];
    return profile ? [dishOf(one === element ? profile : PROFILES[one], dish), dish] : [dish];
  });

/** The profile's dish; what it leaves out comes from the element's own. */
function dishOf(profile: ElementProfile | null, fallback: ElementRegimen['dish']): ElementRegimen['dish'] {
  const rows = profile?.dietDish ?? [];
  const valueOf = (key: string) => rows.find(({ k }) => k === key)?.v;
  const steps = methodSteps(valueOf('制作方法') ?? '');
  return {
    name: rows[0]?.k || fallback.name,
    ingredients: valueOf('组成') || fallback.ingredients,
    steps: steps.length > 0 ? steps : fallback.steps,
  };
}

/** Splits "1. …；2. …。" into its steps. */
const methodSteps = (method: string) =>
  method
    .split(/(?<!\d)\d+[.、]\s*/)
    .map((step) => step.replace(/[；;]\s*$/, '').trim())
    .filter(Boolean);

function advisedPoints(acupoints: StoreInquiryReport['wellness']['acupoint']): string {
  const named = acupoints
    .filter(({ name }) => name)
    .map(({ name, duration }) => (duration ? `${name}（${duration}）` : name));
  return named.length > 0 ? `本次辨证另推荐：${named.join('、')}。` : '';
}

const videoOf = (code: string, title: string) => ({
  title,
  url: exerciseVideo(code),
  poster: exerciseImage(code),
});
