import { isAffirmed } from '@/hearing/unfit/isAffirmed';
import type { Ban, Unfit } from '@/hearing/unfit/unfitFor';
import type { Matter } from '@/hearing/unfit/untold';
import { GRAVE_ILLNESSES } from '../illnesses/graveIllnesses';
import type { Illness } from '../illnesses/illness';
import { OTHER_ILLNESSES } from '../illnesses/otherIllnesses';
import { asLeft, graveIllnessesIn, type GraveIllness } from '../illnesses/saidToIll';
import type { Minding } from '../medicines/medicine';
import { medicinesNamed } from '../medicines/medicinesNamed';
import { isOfFather } from './isOfFather';
import { ALCOHOL, BABY, OF_KINDS, STOP } from '../medicines/ofKinds';
import { harmSaid, saidOf, saidOfFood } from '../medicines/saidOfMedicine';
import { foodsMinded, IS_HARMLESS, opposedTo } from '../medicines/together';
import { unfitOf, type Person } from '../person/person';
import { mayBeLowInSugar } from './lowSugar';
import { isTaken } from './notForThem';
import { withoutQuestions } from './withoutQuestions';

export type Rule = Ban & {
  /** What would happen. */
  why?: string;
  /** Only whoever asks is told, such as where some hours between the two are enough. */
  isForAsking?: boolean;
  /** One glass or one bite may be the last. */
  mayKill?: boolean;
};

/** Serious illnesses and medicines with which everything else has to be compared, and who can do that. */
export type Watches = { names: readonly string[]; whom: string };

/** What is to be said to whoever names one of the words. */
type Said = readonly [words: RegExp, text: string];

export type Rules = {
  unfit: Unfit;
  /** What they must not have or do, the gravest first. */
  bans: readonly Rule[];
  /** What they may have or do, by the words for it, and how. */
  allowed: readonly Said[];
  /** The same, where nothing is written for just them. */
  generally: readonly Said[];
  /** Complaints that mean something else for them than for others, and what to do. */
  signs: readonly Said[];
  /** Those that are said before anything else is heard in their words. */
  first: readonly Said[];
  /** What holds of whoever lives with them. */
  ofKin: readonly Said[];
  watched: Watches;
  /** Illnesses for which nearly all of that is different. */
  ill: readonly GraveIllness[];
  /** All that is known of them are medicines: these mind no journey. */
  onlyTakes: boolean;
  /** By which words people speak of those. */
  own: RegExp;
};

/** All of whom something is written, by the name that `hearing/unfit` has for it. */
const MINDINGS: readonly (readonly [string, Minding])[] = [
  ...Object.entries(OF_KINDS),
  ...Object.entries<Illness>(GRAVE_ILLNESSES).map(([names, row]): readonly [string, Minding] => [
    row.ground ?? names.split(' ')[0],
    row.ground ? row : { ...row, told: names },
  ]),
  ...Object.entries(OTHER_ILLNESSES),
];

const TABLE = MINDINGS.map(([name, { told, besides, isLight, whom, not = {}, may = {}, ...said }]) => ({
  name,
  told: told ? new RegExp(either(told), 'gi') : undefined,
  eased: said.eased,
  besides: besides ? new RegExp(either(besides), 'gi') : undefined,
  whom,
  isLight,
  bans: Object.entries(not).map(([words, why]): Rule => ({
    ground: name,
    what: '',
    kind: 'medicine',
    patterns: words.split(' '),
    why,
    // A text that names a pregnancy does not ask for one.
    isForAsking: words.includes('怀孕'),
  })),
  allowed: saidTo(may),
  signs: saidTo(said.signs),
  first: saidTo(said.first),
  ofKin: saidTo(said.ofKin),
}));

function saidTo(table: Readonly<Record<string, string>> = {}): Said[] {
  return Object.entries(table).map(([words, text]) => [new RegExp(either(words)), text]);
}

function either(words: string): string {
  return words.split(' ').join('|');
}

/** What a baby drinks is replaced, and never left out: it stands in our texts as "奶照喂". */
const FOODS_OF_MILK = ['牛奶(?!蛋白|过敏)', '羊奶', '酸奶', '酪', '芝士', '黄油', '奶油', '布丁', '冰淇淋'];
const isOfMilk = ({ patterns }: Ban) => patterns.some((pattern) => new RegExp(pattern).test('奶粉'));

const IS_ALLERGY = /过敏/;

/** What nobody ends by themselves. */
const NEVER = /^一天也/;
const GOES_ON = /^(?:一天也)?别(?:自己)?停|慢慢减/;

/** What holds of whoever has or takes anything, where nothing is written of just that. */
const WITH_ANYTHING: readonly Said[] = [
  [
    /带状疱疹疫苗/,
    '五十岁以上就可以打：选重组的那一种，两针，隔两到六个月；药照吃。发着烧、病正犯着，就缓几天。',
  ],
  [/HPV疫苗/i, '可以打，它是灭活的，九到四十五岁都行，越早越值。打前把你的病和药告诉医生，发着烧就缓几天。'],
  [
    /麻疹|麻腮风|风疹疫苗|水痘疫苗|黄热病?疫苗/,
    '这是活疫苗：先打电话问给你看病的医生，吃着压免疫力的药、正在化疗或怀着孩子的不能打，别的多半可以。',
  ],
  // A dead vaccine harms nobody who is looked after.
  [
    /(?<!打[完了过][^，。；]{0,6})(?:疫苗|预防针|接种)(?!后|完|以后)/,
    '灭活的疫苗，像流感、肺炎和新冠的，可以照常打，发着烧就缓几天。被猫狗抓咬后的狂犬疫苗不能缓，发烧也今天就打。打前把你的病和药告诉医生。',
  ],
  [
    /(?:拔|补|洗|看|种)牙(?!后|以后|完|当天)|牙[^，。]{0,5}要(?:补|拔|洗)/,
    '可以看牙。先告诉牙医你有什么病、在吃什么药，药别自己停；发着烧、病正犯着，就缓几天。',
  ],
];

/** Whether to have a vaccine that nearly everybody who is ill should have; `thing` is how a row of theirs names it. */
const VACCINES: readonly (readonly [asked: RegExp, text: string, thing?: string])[] = [
  [
    /(?:流感|肺炎|新冠)[^，。]{1,9}(?:流感|肺炎|新冠)[^。]{0,9}(?:一起|一块|同[一时天]|一次)/,
    '可以同一天打，左右胳膊各一针，药照吃。正发着烧，或这几天病加重了，就缓几天。',
  ],
  [
    /流感/,
    '该打，有慢病的人得了流感容易变重：每年秋天一针，打胳膊的，别用喷鼻子的，药照吃。正发着烧就缓几天；以前打完喘过、脸肿过，或有癫痫还在发作的，先问医生。',
    '流感疫苗',
  ],
  [
    /肺炎/,
    '六十五岁以上，或有心、肺、肝、肾的病和糖尿病，或免疫力低，就该打；别的人不急。药照吃，打哪一种、要几针，接种门诊会按年龄定。正发着烧就缓几天。',
    '肺炎疫苗',
  ],
  [
    /[Hh][Pp][Vv]/,
    '可以打，它是灭活的，九到四十五岁都行，越早越值。药照吃，打前把你的病和药告诉医生，发着烧就缓几天。',
  ],
  [
    /新冠/,
    '六十岁以上或有慢病，离上一针、上一次感染满半年，再补一针更稳；不到半年，先不用。药照吃，正发着烧就缓几天。',
    '新冠疫苗',
  ],
];
const ASKS_FOR_VACCINE =
  /^(?!.*(?:打[完了过](?!.*还)|后|反应|过敏|[在又]烧|发[烧热]|孩子|宝宝|抽|犯|哪[些种几])).*(?:疫苗|(?:流感|肺炎|新冠)[^，。]{0,2}针).*(?:吗|[行能好打]不|不$|行|可以|还用|该不该|要不要|[？?])/;
/** Operations that forbid nothing once they have healed; whoever was operated on just now says so. */
const HEALS_WHOLLY =
  /^(?!.*(?:刚|术后|癌|瘤)).*(?:胸腺(?:全?切|手术)|子宫(?:全?切|手术)|剖[腹宫]产|宫外孕|人流|输卵管|智齿|鼻中隔)/;
/** These wait for no illness and no medicine. */
const AT_ONCE: readonly Said[] = [
  [
    /^(?!.*(?:血不止|止不住|打[完了过]|反应|漏|第[二三四五]针|酒)).*狂犬(?=.*(?:能|可以|要|行|吗|不$))/,
    '要打，今天就打，有什么病、吃什么药都不用等：先用肥皂水冲十五分钟，再去狂犬病门诊，把病和药告诉医生。免疫力低的，请他看要不要加打免疫球蛋白。',
  ],
  [
    /^(?!.*(?:打[完了过]|反应|酒)).*破伤风(?=.*(?:能|可以|要|行|吗|不$))/,
    '能打，有慢病也不用等：伤口又深又脏、五年没打过的，或从没打全、记不清的，今天就去急诊外科打，先冲五分钟、抹碘伏。干净的浅口子，打全过、十年内补过的不用打。',
  ],
];
/** Their doctor chooses the week. */
const IS_TIMED = /蛋(?:清|白|黄)?过敏|疫苗过敏|化疗|放疗|癌|瘤|移植|白血病|单抗|血液病|免疫(?:缺陷|抑制)/;

const VACCINES_ASKED = VACCINES.map(([asked, text, thing]) => ({
  asked: new RegExp(`^(?=.*(?:${asked.source}))${ASKS_FOR_VACCINE.source.slice(1)}`),
  thing,
  text,
}));

const vaccinesFor = (rows: readonly (typeof TABLE)[number][]): Said[] => {
  const own = rows.flatMap(({ allowed, signs }) => [...allowed, ...signs]);
  return VACCINES_ASKED.map(({ asked, thing, text }) => [
    asked,
    (thing && own.find(([words]) => words.test(thing))?.[1]) || text,
  ]);
};

/** All that decides what somebody can have and do, from their archive, from what they said and from what they say now. */
export function rulesFor(person: Person, words: readonly string[] = [], untold?: readonly Matter[]): Rules {
  const { health = '', said = [] } = person;
  const [now, before] = [words, said].map((texts) => texts.map(withoutQuestions));
  const { unknown, ...others } = unfitOf({ ...person, said: before }, now, untold);
  const notes = health.split('；');
  const told = [...notes, ...now, ...before].join('；');
  const taken = [...notes, ...before].filter(isTaken).join('；');
  // Whoever is allergic to a medicine does not take it.
  const had = [...notes.filter((note) => !IS_ALLERGY.test(note)), ...now, ...before].join('；');
  const isOf = (words: RegExp) => isAffirmed(IS_ALLERGY.test(words.source) ? told : had, words);
  // Of a grave illness a complaint may tell more than of what a medicine often does.
  const rows = TABLE.filter(
    (row) =>
      (others.grounds.includes(row.name) || (row.told && isOf(row.told))) &&
      (!row.besides || isAffirmed(told, row.besides)),
  ).toSorted((one, other) => Number(!!one.isLight) - Number(!!other.isLight));
  const isKnown = (note: string) =>
    HEALS_WHOLLY.test(note) ||
    medicinesNamed(note).length > 0 ||
    rows.some((row) => row.told && isAffirmed(note, row.told));
  const unfit = { ...others, unknown: unknown.filter((note) => !isKnown(note)) };
  // What stands in their archive was given to them by a doctor who knows the rest.
  const isGiven = ({ patterns }: Rule) => patterns.some((pattern) => new RegExp(pattern).test(taken));
  const asTold = (name: string) => notes.find((note) => note.length <= 10 && note.includes(name)) ?? name;
  const takes = medicinesNamed(taken);
  const minded = takes.flatMap((medicine) => foodsMinded(medicine).map((one) => ({ ...one, medicine })));
  const isHarmless = ({ known }: (typeof minded)[number]) => IS_HARMLESS.includes(known.verdict);
  // "咖啡每天喝得差不多一样多": whoever gives it up all at once has too much of the medicine, or too little.
  const steady = minded.flatMap(({ food, known }) => (known.verdict === 'steady' ? new RegExp(food) : []));
  const isSteady = (pattern: string) => steady.some((food) => food.test(pattern));
  const foods = minded
    .filter((one) => !isHarmless(one))
    .map(({ medicine, food, known }): Rule => ({
      ground: asTold(medicine.called),
      what: '',
      kind: 'food',
      patterns: [food],
      why: harmSaid(known) || '它和这个药相冲',
      isForAsking: known.verdict === 'apart',
      mayKill: known.harm === 'flush' || known.harm === 'breath',
    }));
  const lasting = takes
    .filter(({ row }) => GOES_ON.test(row.stop))
    .toSorted((one, other) => Number(NEVER.test(other.row.stop)) - Number(NEVER.test(one.row.stop)))
    .map(({ called, row }): Rule => ({
      ...{ ground: asTold(called), what: '', kind: 'medicine' },
      patterns: STOP.split(' '),
      why: row.stop.replaceAll('；', '，'),
    }));
  // Some medicines have to be changed long before.
  const forBaby = takes
    .filter(
      (one) =>
        GOES_ON.test(one.row.stop) &&
        !one.row.pregnant.startsWith('可以') &&
        !isOfFather(person, { told: [...words, ...said], taken: [one] }),
    )
    .map((medicine): Said => [new RegExp(either(BABY)), saidOf('pregnant', medicine)]);
  const opposed = notes.flatMap((ground) =>
    opposedTo(ground).map(({ words, known }): Rule => ({
      ...{ ground, what: '', kind: 'medicine' },
      patterns: [words.source],
      why: harmSaid(known),
    })),
  );
  /** "这个降尿酸的药马上停": they may take several, and hear which it is. */
  const named = ({ told: words }: (typeof TABLE)[number], said: readonly Said[]): Said[] => {
    const medicine = words && takes.find(({ called }) => called.search(words) >= 0);
    return said.map(([asked, text]) => [
      asked,
      medicine ? text.replace(/^这个[^，。]{0,6}药(?=马上停|先停)/, medicine.called) : text,
    ]);
  };
  const own = rows.flatMap(({ bans }) => bans.filter((ban) => !isGiven(ban)));
  // With an illness it is not the tablet that forbids a glass: nobody shall leave one out for it.
  const isOfDrink = ({ patterns }: Rule) => patterns.includes(ALCOHOL);
  const isEased = ({ ground, what }: Rule) =>
    rows.some(({ eased }) => eased?.[ground]?.split(' ').includes(what));
  const isChild = unfit.grounds.includes('是孩子');
  const isBaby = unfit.grounds.includes('不到一岁') || now.some((one) => /宝宝|婴儿/.test(one));
  const isLow = now.some(mayBeLowInSugar);
  const isOften =
    (rows.length || takes.length) && !isChild && person.group !== 'expecting' && !IS_TIMED.test(health);
  return {
    unfit,
    bans: [
      ...foods.filter(({ mayKill }) => mayKill),
      ...own.filter(isOfDrink),
      ...foods.filter(({ mayKill }) => !mayKill),
      ...opposed,
      ...lasting,
      ...own.filter((ban) => !isOfDrink(ban)),
      // Milk is what saves a child with diarrhoea, and sugar whose blood lacks it.
      ...unfit.bans
        .filter(
          (ban) =>
            !isEased(ban) &&
            !(isChild && ban.ground === '腹泻' && ban.what === '奶制品') &&
            !(isLow && ban.what === '甜食' && !ban.ground.startsWith('忌')),
        )
        .map((ban) =>
          ban.ground.startsWith('忌')
            ? ban
            : { ...ban, patterns: ban.patterns.filter((pattern) => !isSteady(pattern)) },
        )
        .map((ban) => (isBaby && isOfMilk(ban) ? { ...ban, patterns: FOODS_OF_MILK } : ban)),
    ],
    allowed: [
      ...rows.flatMap(({ allowed }) => allowed),
      ...minded
        .filter(isHarmless)
        .map(({ medicine, food }): Said => [new RegExp(food), saidOfFood(medicine, food) ?? '']),
    ],
    generally: rows.length || takes.length ? WITH_ANYTHING : [],
    signs: [
      ...rows.flatMap((row) => named(row, row.first)),
      ...rows.flatMap((row) => named(row, row.signs)),
      ...forBaby,
    ],
    first: [
      ...AT_ONCE,
      ...rows.flatMap((row) => named(row, row.first)),
      ...(isOften ? vaccinesFor(rows) : []),
    ],
    ofKin: rows.flatMap(({ ofKin }) => ofKin),
    ill: graveIllnessesIn([...notes.map(asLeft), ...now, ...before].join('；')),
    onlyTakes: !!health && notes.every((note) => medicinesNamed(note).length > 0),
    watched: {
      names: [...rows.flatMap(({ name, isLight }) => (isLight ? [] : name)), ...unfit.unknown],
      whom: rows.find(({ whom }) => whom)?.whom ?? '开药的医生或药师',
    },
    own: new RegExp([...rows.flatMap((row) => row.told?.source ?? []), '(?!)'].join('|'), 'gi'),
  };
}
