import type { FiveElement } from '@/almanac/fiveElements';

const STEMS = '甲乙丙丁戊己庚辛壬癸';
const BRANCHES = '子丑寅卯辰巳午未申酉戌亥';
const YANG_STEMS = '甲丙戊庚壬';

const STEM_MOVEMENTS: Readonly<Record<string, FiveElement>> = {
  甲: '土',
  己: '土',
  乙: '金',
  庚: '金',
  丙: '水',
  辛: '水',
  丁: '木',
  壬: '木',
  戊: '火',
  癸: '火',
};
const TONES = { 木: '角', 火: '徵', 土: '宫', 金: '商', 水: '羽' } as const satisfies Record<
  FiveElement,
  string
>;
/** Each element generates the next one, and the last the first; it controls the one after that. */
const GENERATION: readonly FiveElement[] = ['木', '火', '土', '金', '水'];

const controls = (one: FiveElement, other: FiveElement) =>
  GENERATION[(GENERATION.indexOf(one) + 2) % 5] === other;

const QI_ELEMENT = {
  厥阴风木: '木',
  少阴君火: '火',
  少阳相火: '火',
  太阴湿土: '土',
  阳明燥金: '金',
  太阳寒水: '水',
} as const satisfies Record<string, FiveElement>;

export type Qi = keyof typeof QI_ELEMENT;

/** The hosts of the six steps, the same every year. */
const ZHU_QI: readonly Qi[] = ['厥阴风木', '少阴君火', '少阳相火', '太阴湿土', '阳明燥金', '太阳寒水'];
const KE_QI_ORDER: readonly Qi[] = ['厥阴风木', '少阴君火', '太阴湿土', '少阳相火', '阳明燥金', '太阳寒水'];

/** The qi that rules the heaven in the year of a branch; branches six places apart share it. */
const HEAVEN_QI: readonly Qi[] = ['少阴君火', '太阴湿土', '少阳相火', '阳明燥金', '太阳寒水', '厥阴风木'];

/** First days of the five movements and of the six steps, as month × 100 + day. */
const MOVEMENT_STARTS = [120, 402, 616, 830, 1111];
const QI_STARTS = [120, 321, 521, 723, 923, 1122];

/** Days before the first start belong to the last span, which began in the year before. */
function spanOf(starts: readonly number[], date: Date): number {
  const day = (date.getMonth() + 1) * 100 + date.getDate();
  const span = starts.findLastIndex((start) => start <= day);
  return span < 0 ? starts.length - 1 : span;
}

export interface WuyunModel {
  /** Null for a text that begins with no stem. */
  suiYunElement: FiveElement | null;
  /** Such as 土运太过. */
  suiYunText: string;
  /** Host and guest of the five movements, such as 太角. */
  zhuYun: string[];
  keYun: { element: FiveElement; note: string }[];
  /** The movement in force, from 0. */
  currentYun: number;
}

export function buildWuyunModel(yearGanzhi: string, date: Date): WuyunModel {
  const stem = yearGanzhi.charAt(0);
  const isYang = YANG_STEMS.includes(stem);
  const known = STEM_MOVEMENTS[stem] ?? null;
  const note = (element: FiveElement, i: number) =>
    `${(i % 2 === 0) === isYang ? '太' : '少'}${TONES[element]}`;
  const first = GENERATION.indexOf(known ?? '土');
  return {
    suiYunElement: known,
    suiYunText: known ? `${known}运${isYang ? '太过' : '不及'}` : '—',
    zhuYun: GENERATION.map(note),
    keYun: GENERATION.map((_, i) => {
      const element = GENERATION[(first + i) % 5];
      return { element, note: note(element, i) };
    }),
    currentYun: spanOf(MOVEMENT_STARTS, date),
  };
}

export interface LiuchiModel {
  /** The qi of heaven and earth, which rule the halves of the year. */
  siTian: Qi;
  zaiQuan: Qi;
  /** Guest and host of the six steps, and whether neither of them controls the other. */
  steps: { keQi: Qi; zhuQi: Qi; agree: boolean }[];
  /** The step in force, from 0. */
  currentQi: number;
}

export function buildLiuchiModel(yearGanzhi: string, date: Date): LiuchiModel {
  const branch = BRANCHES.indexOf(yearGanzhi.charAt(1));
  const siTian = HEAVEN_QI[Math.max(0, branch) % 6];
  const place = KE_QI_ORDER.indexOf(siTian);
  return {
    siTian,
    zaiQuan: KE_QI_ORDER[(place + 3) % 6],
    steps: ZHU_QI.map((zhuQi, k) => {
      const keQi = KE_QI_ORDER[(place + k + 4) % 6];
      const [guest, host] = [QI_ELEMENT[keQi], QI_ELEMENT[zhuQi]];
      return { keQi, zhuQi, agree: !controls(guest, host) && !controls(host, guest) };
    }),
    currentQi: spanOf(QI_STARTS, date),
  };
}

/** The stem and branch of the year in force, which begins on 4 February. */
export function yearGanzhiOf(date: Date): string {
  const begun = date >= new Date(date.getFullYear(), 1, 4);
  const n = (((date.getFullYear() - (begun ? 4 : 5)) % 60) + 60) % 60;
  return STEMS[n % 10] + BRANCHES[n % 12];
}
