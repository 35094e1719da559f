import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { signsIn } from '@/hearing/danger/opinion';
import { guessBy } from '@/hearing/learning/guess';
import { learn } from '@/hearing/learning/learn';
import { learnSlowly } from '@/hearing/learning/learnSlowly';
import { remembered } from '@/hearing/remembered';
import { GRAVE_ILLNESSES } from '../illnesses/graveIllnesses';
import type { Illness } from '../illnesses/illness';
import { learnedFrom } from '../learning/learnedFrom';
import { SHELVES } from '../topics/allTopics';
import { headingsIn } from '../learning/headingsIn';
import { saidNext } from '../topics/saidNext';
import { MEDICINES } from '../medicines/medicinesNamed';
import { SIGNS } from './allSigns';
import { SOON, type Soon } from './sign';
import { sendsBy } from './soonSaid';
import { WHOM } from './whom';
import { partsNamed, spokenWays } from './spokenWays';

/** What only sounds like a sign, and what people ask every day. */
const CALM = 'calm';

const TOLD = join(import.meta.dirname, 'told');
const CHINESE = join(import.meta.dirname, '../../src/hearing/chinese');
export const CRIES = join(CHINESE, 'cries.txt');
const ASKED = join(import.meta.dirname, '../topics/asked');
const PLAIN = join(import.meta.dirname, '../everyday/plain');

/** Each line with the sign of which it tells, or with how soon it is where that is all that is known of it. */
export function told(): (readonly [sign: string, text: string])[] {
  const signs = readdirSync(TOLD).flatMap((file) => headingsIn(join(TOLD, file)));
  const calm = readFileSync(join(CHINESE, 'calm.txt'), 'utf8').split('\n').filter(Boolean);
  return [
    ...signs.flatMap(({ name, questions, sorted }) => {
      const calm = new Set(sorted.map(([, text]) => text));
      return questions.map((text) => [calm.has(text) ? CALM : name, text] as const);
    }),
    ...calm.map((text) => [CALM, text] as const),
    ...askedOfMedicines().map((text) => [CALM, text] as const),
    ...Array.from({ length: TOLD_ONCE }, withIllness).flat(),
    ...withAnybody(calm),
  ];
}

/** What can wait with most can with each: what somebody has is no sign by itself. */
const withAnybody = (calm: readonly string[]) =>
  Object.keys(WHOM).flatMap((whom, at, all) =>
    [
      whom,
      `我有${whom}的`,
      `他本来就${whom}啊`,
      ...calm.filter((_, place) => place % all.length === at).map((text) => `${whom}，${text}`),
    ].map((text) => [CALM, text] as const),
  );

/** Each of them is written once, and counts as much as what many say. */
const TOLD_ONCE = 16;

/** What cannot wait with a grave illness stands in its row, and what is fine. */
const withIllness = () =>
  Object.entries<Illness>(GRAVE_ILLNESSES).flatMap(([names, { now, today = '', fine }]) =>
    Object.entries({ now, today, [CALM]: fine }).flatMap(([soon, signs]) =>
      signs.split('；').flatMap((sign) => (sign ? [[soon, `${names.split(' ')[0]}，${sign}`] as const] : [])),
    ),
  );

/** The name of a medicine stands in many cries for help; whoever forgot it, or asks about it, tells of nothing else. */
const askedOfMedicines = (): string[] =>
  ['胰岛素', '降压药', '降糖药', '激素', '避孕药', ...MEDICINES.map(({ names }) => names[0])].flatMap(
    (name) => [
      name,
      `${name}忘吃了`,
      `${name}漏了一次怎么办`,
      `${name}漏吃了`,
      `${name}漏吃了一次`,
      `能吃${name}吗`,
      `在吃${name}`,
      `${name}吃了三天`,
      `那${name}今晚还吃不吃`,
    ],
  );

/** What is said of a sign changes nothing that is learned. */
const levels = () => Object.entries(SIGNS).map(([sign, { soon }]) => sign + soon);
const texts = () => [
  ...told().flat(),
  ...asked(),
  ...askedByIll(),
  ...saidCalmly(),
  ...askedPlainly().flat(),
  ...levels(),
];
const by = [
  'src/hearing/danger/*.ts',
  'src/hearing/chinese/*.{ts,txt}',
  'server/urgency/{heard,spokenWays,sign}.ts',
];

/** What all this was learned from, for whoever learns from it. */
export const HEARD_BY = { texts, by };

/** What is asked of these topics may not wait; all others say themselves when to see a doctor. */
const MAY_BE_URGENT = new Set(
  '引流管 尿管 睾丸 睾丸疼 看东西重影 眼睛被戳 视力突然下降 进了眼睛 烫伤 狗咬 说胡话 爬不起来 跌倒 肾结石 便血 阑尾炎 右上腹疼 胆结石 割破 误食 吞了硬币 剪指甲 戒指取不下来 磕到 撞到头 牙掉了 拔牙 黄疸 包皮 怀孕摔跤 胎动 妊高症 临产 怀孕出血 宫外孕 化疗 尿不出来 高原反应 天热干活 低血糖 下肢动脉硬化 糖尿病脚 过敏 食物过敏 哮喘 胸闷 小中风 主动脉瘤 胰腺炎 肚子疼 没熟的肉 有毒的食物 喝酒 噎住 痔疮脱出 哭得憋过气 发呆 喂了蜂蜜 儿童白血病 起身头晕 说话听不懂 安眠药 戒酒 碳酸锂 孤独 低落 心里有事 交代后事 被人摸 性骚扰 产后抑郁 月经量多 流产 人流 恶露 横纹肌溶解 腰椎手术后 放疗反应 造口袋 PICC 透析 心衰 肝硬化 激素 气管切开 阿司匹林 抗生素 头孢 漏服 老鼠咬 水母蜇 打着石膏 气短 鼻血 手指被夹 肚子被踢 肠绞痛 新生儿 发烧 头痛 胃痛 呕吐 吃坏肚子 嘴唇肿 血氧 心率 低血压 缝针 双相 丹毒 隐翅虫 脱臼 疝气 老人骨折 牙磕了 喝了一口酒 暖气 漂白水 手冻得发紫 咽东西卡 温泉 能喝酒 陪他过难关 不知道怀孕 试管 胚胎移植 促排卵 压麻了 带状疱疹 恶心 哺乳 堵奶 前列腺增生 支气管扩张 房颤 肺癌 前列腺癌 脖子被甩了 脑里长东西 血小板减少 过敏性紫癜 甲亢'.split(
    ' ',
  ),
);

const asked = (): string[] =>
  readdirSync(ASKED)
    .flatMap((file) => headingsIn(join(ASKED, file)))
    .flatMap(({ name, questions }) => (MAY_BE_URGENT.has(name) ? [] : questions));

const SENDS_TODAY = /急诊|1[12]\d|12356|今[天晚]|当[天晚]|现在就|马上|立刻/;

/** What the ill ask every day is no emergency either. */
export const askedByIll = (): string[] =>
  headingsIn(join(import.meta.dirname, '../everyday/asked.txt')).flatMap(({ questions }) => questions);

/** Of each so many: what can wait outnumbers by far what cannot. */
const OF_EACH_CALM = 5;

/** What anybody asks on an ordinary day, with how soon its answer sends them. */
export const askedPlainly = (): (readonly [soon: string, text: string])[] =>
  readdirSync(PLAIN)
    .flatMap((file) => headingsIn(join(PLAIN, file)))
    .flatMap(({ sorted }) => [...Map.groupBy(sorted, ([answer]) => answer)])
    .flatMap(([answer, said]) => {
      const soon = SOON.find((one) => sendsBy(answer, one)) ?? CALM;
      return said.slice(0, soon === CALM ? OF_EACH_CALM : undefined).map(([, text]) => [soon, text] as const);
    });

/** What people say next in a talk, and hear nothing of today for: one of each, for they outnumber what cannot wait. */
const saidCalmly = (): string[] =>
  SHELVES.flatMap(({ topics }) => topics.flatMap(saidNext)).flatMap(([text, said]) =>
    SENDS_TODAY.test(text) ? [] : said[0],
  );

/** These need somebody within the hour; the others among the cries for help need an ambulance. */
const NOW = 'infant child eye bite blood birth swallowed acute burn head'.split(' ');

/** What was measured is judged by its own table (`vitalBands.ts`), and tells here of nothing else. */
const MEASURED =
  /(?:血压|[高低]压|血糖|空腹|饭后|餐后|心率|心跳|脉搏|体温|血氧|尿酸|血小板|化验)[^，。；]{0,6}(?:\d|[一二两三四五六七八九]?[十百])[^，。；]*[，。；]?|(?<![\d.])\d{2,3}\/\d{2,3}(?![\d/])|^(?:那|昨|今|天|早上|晚上|饭后|刚才|又是?)*\d+(?:\.\d+)?(?:了|呢)?$/g;

const HAS = [...partsNamed('老毛病'), ...partsNamed('常用药')].join('|');
/** "白内障手术做完三天了" and "他打胰岛素的" tell of nothing that is the matter. */
const MERELY_NAMED = new RegExp(
  `^(?:[^，。；！？疼痛肿血吐晕烧麻喘]{0,10}手术(?:做?[完了]|后)?(?:第?[\\d一二两三四五六七八九十半几]+多?个?(?:天|周|礼拜|星期|月|年))?[了后]?|(?:[^，。；！？不没]{0,4}(?:有|得[了过]|查出|在?[打吃用]着?))?(?:${HAS})(?:的|好几年了)?)[。！]?$`,
);

const withoutMeasured = (text: string) =>
  text
    .replace(MERELY_NAMED, '')
    .replace(MEASURED, '')
    .replace(/[，。；]$/, '');
const heardIn = (text: string): readonly string[] => signsIn(withoutMeasured(text)).all;

/** Letters tell as much as words here: many signs differ by a single one. */
const loudnessOf = (part: string): number => (part === '' ? 2 : /^[@~]/.test(part) ? 1 : 2);

export const soonOf = (sign: string): string =>
  SIGNS[sign]?.soon ?? SOON.find((soon) => soon === sign) ?? CALM;

/** How soon what somebody tells has to be seen to. */
const learnedSoon = learnedFrom({
  name: 'how-soon',
  texts,
  by,
  learn: () =>
    learnSlowly(
      [
        ...told().flatMap(([sign, line]) =>
          spokenWays(line).map((text) => [soonOf(sign), heardIn(text)] as const),
        ),
        ...[...asked(), ...askedByIll(), ...saidCalmly()].map((text) => [CALM, heardIn(text)] as const),
        ...askedPlainly().map(([soon, text]) => [soon, heardIn(text)] as const),
        ...headingsIn(CRIES).flatMap(({ name, questions }) =>
          questions.map((cry) => [NOW.includes(name) ? 'now' : '120', heardIn(cry)] as const),
        ),
      ],
      loudnessOf,
    ),
  labelOf: (name) => SOON.find((soon) => soon === name),
});

/** And of what they tell, if it is any of it. */
const learnedSigns = learnedFrom({
  name: 'signs',
  texts,
  by,
  learn: () =>
    learn(
      told().flatMap(([sign, line]) =>
        sign in SIGNS ? spokenWays(line).map((text) => [sign, heardIn(text)] as const) : [],
      ),
    ),
  labelOf: (name) => name,
});

/** From such a part of all shares on, with those of what is sooner, a sentence tells of something that cannot wait longer. */
const MEANT: Readonly<Record<Soon, number>> = { '120': 0.3, now: 0.2, today: 0.23, days: 0.6, week: 0.6 };
/** Whoever has to go at once is rather fetched in vain. */
const RATHER_FETCHED = { '120': 0.2, now: 0.5 };
/** "胆结石" and "血压低" name what others tell of with a sign: of so few letters more has to be known. */
const SHORT = 5;
const MEANT_IN_SHORT = 0.6;
/** Whoever tells a whole story, also of what is well, is understood more surely. */
const STORY = 26;
const MEANT_IN_STORY = 0.5;
/** From here on nine in ten are of what they tell. */
const KNOWN = 0.45;

export type HeardUrgency = {
  /** Undefined where it can wait. */
  soon?: Soon;
  /** Of which signs that sounds, the likeliest first. */
  names: readonly string[];
  /** How likely somebody has to be seen so soon, of 1. */
  within: Readonly<Record<Soon, number>>;
};

/** How soon what a sentence tells has to be seen to. */
export const heardUrgency = remembered(
  (text): HeardUrgency => {
    const parts = heardIn(text);
    const shares = new Map(guessBy(learnedSoon(), parts).map(({ label, share }) => [label, share]));
    let sum = 0;
    const within = Object.fromEntries(
      SOON.map((soon) => [soon, parts.length < 2 ? 0 : (sum += shares.get(soon)!)]),
    ) as HeardUrgency['within'];
    const isTold = withoutMeasured(text).length > SHORT || within.week >= MEANT_IN_SHORT;
    const isMeant = (one: Soon) =>
      within[one] >= (one === 'today' && text.length >= STORY ? MEANT_IN_STORY : MEANT[one]);
    const isFetched = (['120', 'now'] as const).every((one) => within[one] >= RATHER_FETCHED[one]);
    const soon = isTold ? (isFetched ? '120' : SOON.find(isMeant)) : undefined;
    const names = soon
      ? guessBy(learnedSigns(), parts).filter(({ label }) => label in SIGNS && isMeant(SIGNS[label].soon))
      : [];
    return {
      soon,
      within,
      names: names.flatMap(({ label, share: part }) => (part >= KNOWN ? [label] : [])),
    };
  },
  { mostSigns: 20_000 },
);
