import { execFileSync } from 'node:child_process';

import type { Matter } from '../server/everyday/matters';
import { OF_ILLNESSES, OF_MEDICINES, PLAIN } from '../server/everyday/meanings';
import { EVERYDAY } from '../server/everyday/saidEveryday';
import { saidNext } from '../server/topics/saidNext';
import { wordsOfPattern } from '../server/topics/meaning/writtenTexts';
import { SHELVES } from '../server/topics/allTopics';
import { nameOf, type AskedFor, type AskedNext, type Topic } from '../server/topics/topic';
import { GRAVE_ILLNESSES } from '../server/illnesses/graveIllnesses';
import { OTHER_ILLNESSES } from '../server/illnesses/otherIllnesses';
import type { Illness, IllnessFacts } from '../server/illnesses/illness';
import { MEDICINES } from '../server/medicines/medicinesNamed';
import type { Medicine, Minding } from '../server/medicines/medicine';
import { OF_KINDS } from '../server/medicines/ofKinds';
import { SIGNS } from '../server/urgency/allSigns';
import type { Soon } from '../server/urgency/sign';

type Row = readonly [of: string, text: string | undefined];

const OF_A_MEDICINE = {
  kind: '是什么',
  for: '用来治',
  most: '量',
  child: '孩子的量',
  notIf: '谁不能用',
  notWith: '和什么相冲',
  pregnant: '怀孕',
  nursing: '喂奶',
  driving: '开车',
  stop: '怎么停',
  missed: '漏了一次',
  tooMuch: '多用了',
  danger: '不能等的',
} as const satisfies Record<Exclude<keyof Medicine, 'measure'>, string>;

/** In milligrams. */
const measureOf = ({ measure }: Medicine): string | undefined =>
  measure &&
  `每公斤 ${measure.ofKilogram.join('–')} 毫克；混悬液每毫升 ${measure.syrup} 毫克，滴剂 ${measure.drops} 毫克`;

const OF_AN_ILLNESS = {
  medicines: '别自己用的药',
  eat: '吃喝',
  move: '运动',
  heat: '冷热、按摩、针灸',
  travel: '出门',
  other: '别的',
  fever: '发烧',
  now: '不能等的',
  today: '今天要看的',
  who: '找谁',
  fine: '可以的',
} as const satisfies Record<keyof IllnessFacts, string>;

const HOW_SOON = {
  '120': '马上打 120',
  now: '现在去急诊',
  today: '今天看医生',
  days: '几天内看医生',
  week: '一周内看医生',
} as const satisfies Record<Soon, string>;

const ASKED = {
  have: '能不能吃喝',
  do: '能不能做',
  food: '吃什么',
  medicine: '用什么药',
  point: '按哪里',
  howMuch: '多少',
  howLong: '多久',
  why: '为什么',
  doctor: '挂哪个科',
  inVain: '没用怎么办',
  kin: '家里人',
  spread: '传不传染',
  harm: '药伤不伤身体',
  stop: '能不能停',
  check: '多久查一次',
  worse: '会变成什么',
  watch: '留意什么',
  normal: '正常值',
  cure: '能不能好',
} as const satisfies Record<AskedFor | AskedNext, string>;

const labelled = <Fields extends object>(
  labels: Record<keyof Fields, string>,
  fields: Partial<Fields>,
): Row[] =>
  (Object.keys(labels) as (keyof Fields)[]).map((key) => [labels[key], fields[key] as string | undefined]);

const section = (title: string, rows: readonly Row[]): string => {
  const lines = rows.flatMap(([of, text]) => (text ? [`- **${of}** ${text}`] : []));
  return lines.length ? `## ${title}\n${lines.join('\n')}` : '';
};

const byPatterns = (table: Readonly<Record<string, string>> = {}): Row[] =>
  Object.entries(table).map(([patterns, text]) => [
    wordsOfPattern(patterns).replace(/ +/g, ' ').trim().slice(0, 40),
    text,
  ]);

function textsOf(topic: Topic): Row[] {
  const { says, replies, next, things, signs, ofAge, more, care, doctor } = topic;
  const rows: Row[] = [
    ['先说', says],
    ...labelled(ASKED, { ...replies, ...next }),
    ...byPatterns({ ...things, ...signs }),
    ...Object.entries(ofAge ?? {}).map(([months, text]): Row => [`满 ${months} 个月`, text]),
    ['另外', more],
    ...Object.values(care ?? {}).flatMap((items) => items.map((text): Row => ['建议', text])),
    ['看医生', doctor],
  ];
  const known = new Set(rows.map(([, text]) => text));
  return [
    ...rows,
    ...saidNext(topic).flatMap(([text, [said]]): Row[] => (known.has(text) ? [] : [[said, text]])),
  ];
}

const askedBy = (matters: readonly Matter[], name: string): Row[] =>
  matters.flatMap(({ whose, answer, said }) => (whose === name ? [[said[0], answer] as const] : []));

/** What people with an illness hear to what all ask every day, and to what only they do, or who takes a medicine. */
const ofTheIll = (isNamed: (names: string) => boolean): string[] => [
  ...Object.entries(EVERYDAY).flatMap(([name, { told, not, withCare, says }]) =>
    isNamed(`${name} ${told}`)
      ? [
          section(`有「${name}」的人每天问的`, Object.entries({ ...not, ...withCare, ...says })),
          section(`只有「${name}」的人问的`, askedBy(OF_ILLNESSES, name)),
        ]
      : [],
  ),
  ...[...new Set(OF_MEDICINES.map(({ whose }) => whose))]
    .filter(isNamed)
    .map((names) =>
      section(`只有吃「${names.replaceAll(' ', '、')}」的人问的`, askedBy(OF_MEDICINES, names)),
    ),
];

/** All that the app says of a medicine, an illness or a complaint, for a physician who reads no code. */
export function medicalPage(word: string): string {
  const isNamed = (names: string) => names.toLowerCase().includes(word.toLowerCase());
  const topics = SHELVES.flatMap((shelf) => shelf.topics);
  const own = topics.filter(({ words }) => isNamed(words));
  const elsewhere = topics
    .filter((topic) => !own.includes(topic))
    .flatMap((topic) =>
      textsOf(topic).flatMap(([of, text]): Row[] =>
        text && isNamed(text) ? [[`${nameOf(topic)}，${of}`, text]] : [],
      ),
    );
  const state = execFileSync('git', ['log', '-1', '--format=%cs %h'], { encoding: 'utf8' }).trim();
  return [
    `# ${word}\n${state}`,
    ...MEDICINES.filter(({ names }) => isNamed(names.join(' '))).map(({ names, row }) =>
      section(`药：${names.join('、')}`, [
        ...labelled<Omit<Medicine, 'measure'>>(OF_A_MEDICINE, row),
        ['孩子按体重', measureOf(row)],
      ]),
    ),
    ...Object.entries<Illness>(GRAVE_ILLNESSES)
      .filter(([names]) => isNamed(names))
      .map(([names, row]) =>
        section(`重病：${names.replaceAll(' ', '、')}`, [
          ...labelled<IllnessFacts>(OF_AN_ILLNESS, row),
          ...byPatterns({ ...row.not, ...row.may, ...row.first, ...row.signs }),
        ]),
      ),
    ...Object.entries<Minding>({ ...OF_KINDS, ...OTHER_ILLNESSES })
      .filter(([name, { told = '' }]) => isNamed(`${name} ${told}`))
      .map(([name, { not, may, first, signs, ofKin }]) =>
        section(`有「${name}」的人`, byPatterns({ ...not, ...may, ...first, ...signs, ...ofKin })),
      ),
    ...ofTheIll(isNamed),
    section(
      '多快看医生',
      Object.entries(SIGNS).flatMap(([name, { soon, say, until = '' }]): Row[] =>
        isNamed(name + say + until) ? [[`${name}，${HOW_SOON[soon]}`, `${say}${until}`]] : [],
      ),
    ),
    ...own.map((topic) => section(`回答：${nameOf(topic)}`, textsOf(topic))),
    section(
      '平常谁都会问的',
      PLAIN.flatMap(({ answer, said }): Row[] => (isNamed(answer) ? [[said[0], answer]] : [])),
    ),
    section('别处说到它的', elsewhere),
  ]
    .filter(Boolean)
    .join('\n\n');
}
