import { CONTROLS, ELEMENTS, GENERATES, type FiveElement } from './fiveElements';
import { BRANCHES, STEMS } from './pillars';

export const QI_ELEMENT = {
  厥阴风木: '木',
  少阴君火: '火',
  少阳相火: '火',
  太阴湿土: '土',
  阳明燥金: '金',
  太阳寒水: '水',
} as const satisfies Record<string, FiveElement>;

export type Qi = keyof typeof QI_ELEMENT;

/** The hosts of the six steps, the same every year. */
export const ZHU_QI: readonly Qi[] = ['厥阴风木', '少阴君火', '少阳相火', '太阴湿土', '阳明燥金', '太阳寒水'];

/** The circle in which the guests follow one another. */
export const KE_QI_ORDER: readonly Qi[] = [
  '厥阴风木',
  '少阴君火',
  '太阴湿土',
  '少阳相火',
  '阳明燥金',
  '太阳寒水',
];

export const YUN_NAMES = ['初运', '二运', '三运', '四运', '终运'] as const;
export const QI_NAMES = ['初之气', '二之气', '三之气', '四之气', '五之气', '终之气'] as const;

export const ZHUYUN_START_TEXT = ['大寒日起', '4月2日起', '6月16日起', '8月30日起', '11月11日起'] as const;
export const QI_TIME_TEXT = [
  '1.20-3.20',
  '3.21-5.20',
  '5.21-7.22',
  '7.23-9.22',
  '9.23-11.21',
  '11.22-1.19',
] as const;
export const QI_JIEQI_TEXT = [
  '大寒→春分',
  '春分→小满',
  '小满→大暑',
  '大暑→秋分',
  '秋分→小雪',
  '小雪→大寒',
] as const;

/** First days of the five movements and of the six steps, as month × 100 + day. */
const YUN_STARTS = [120, 402, 616, 830, 1111];
const QI_STARTS = [120, 321, 521, 723, 923, 1122];

/** Stems five places apart share a movement, branches six places apart the qi that rules the heaven. */
const STEM_MOVEMENTS: readonly FiveElement[] = ['土', '金', '水', '木', '火'];
const HEAVEN_QI: readonly Qi[] = ['少阴君火', '太阴湿土', '少阳相火', '阳明燥金', '太阳寒水', '厥阴风木'];

const POSITIONS = ['在泉左间', '司天右间', '司天', '司天左间', '在泉右间', '在泉'] as const;
const TONES: Record<FiveElement, string> = { 木: '角', 火: '徵', 土: '宫', 金: '商', 水: '羽' };

/** A movement's tone, strong or weak, such as 太角. */
export const toneNote = (element: FiveElement, isStrong: boolean): string =>
  `${isStrong ? '太' : '少'}${TONES[element]}`;

/** Days before the first start belong to the last span, which began in the year before. */
function spanOf(starts: readonly number[], date: Date): number {
  const day = (date.getMonth() + 1) * 100 + date.getDate();
  const span = starts.findLastIndex((start) => start <= day);
  return span < 0 ? starts.length - 1 : span;
}

export interface WuyunModel {
  yearGanzhi: string;
  suiYunElement: FiveElement;
  /** Such as 土运太过. */
  suiYunText: string;
  isYang: boolean;
  /** Hosts and guests of the five movements. */
  zhuYun: { element: FiveElement; note: string; startText: string }[];
  keYun: { element: FiveElement; note: string }[];
  /** The movement in force, from 0. */
  currentYun: number;
}

/** The five movements of a year named by its stem and branch. */
export function buildWuyunModel(yearGanzhi = '', date: Date = new Date()): WuyunModel {
  const stem = STEMS.indexOf(yearGanzhi.charAt(0) || '甲');
  const isYang = stem >= 0 && stem % 2 === 0;
  const suiYunElement = stem < 0 ? '土' : STEM_MOVEMENTS[stem % 5];
  // The year's own movement has the year's strength; to both sides of it strong and weak take turns.
  const own = ELEMENTS.indexOf(suiYunElement);
  const noteAt = (element: FiveElement, steps: number) => toneNote(element, (steps % 2 === 0) === isYang);

  const keYun: WuyunModel['keYun'] = [];
  for (let element = suiYunElement; keYun.length < 5; element = GENERATES[element])
    keYun.push({ element, note: noteAt(element, keYun.length) });

  return {
    yearGanzhi,
    suiYunElement,
    suiYunText: `${suiYunElement}运${isYang ? '太过' : '不及'}`,
    isYang,
    zhuYun: ELEMENTS.map((element, i) => ({
      element,
      note: noteAt(element, i - own),
      startText: ZHUYUN_START_TEXT[i],
    })),
    keYun,
    currentYun: spanOf(YUN_STARTS, date),
  };
}

export interface LiuchiStep {
  /** Guest and host. */
  keQi: Qi;
  zhuQi: Qi;
  position: string;
  timeText: string;
  jieqiText: string;
}

export interface LiuchiModel {
  /** The qi of heaven and earth, which rule the halves of the year. */
  siTian: Qi;
  zaiQuan: Qi;
  steps: LiuchiStep[];
  /** The step in force, from 0. */
  currentQi: number;
}

/** The six qi of a year named by its stem and branch. */
export function buildLiuchiModel(yearGanzhi = '', date: Date = new Date()): LiuchiModel {
  const branch = BRANCHES.indexOf(yearGanzhi.charAt(1) || '午');
  const siTian = HEAVEN_QI[Math.max(0, branch) % 6];
  const place = KE_QI_ORDER.indexOf(siTian);
  return {
    siTian,
    zaiQuan: KE_QI_ORDER[(place + 3) % 6],
    steps: ZHU_QI.map((zhuQi, i) => ({
      // The third guest is the heaven's, the sixth the earth's.
      keQi: KE_QI_ORDER[(place + i + 4) % 6],
      zhuQi,
      position: POSITIONS[i],
      timeText: QI_TIME_TEXT[i],
      jieqiText: QI_JIEQI_TEXT[i],
    })),
    currentQi: spanOf(QI_STARTS, date),
  };
}

/** Whether neither the guest nor the host of a step controls the other. */
export function isInHarmony({ keQi, zhuQi }: Pick<LiuchiStep, 'keQi' | 'zhuQi'>): boolean {
  const [guest, host] = [QI_ELEMENT[keQi], QI_ELEMENT[zhuQi]];
  return CONTROLS[guest] !== host && CONTROLS[host] !== guest;
}
