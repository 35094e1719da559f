import { fittingPart } from './dietFit';
import type { Wellness6Layer } from './reportDoc';

/** As patterns, like all that somebody should not be advised. */
const HABITS_OF_ADULTS = ['酒', '咖啡', '浓茶', '工作', '加班', '每天留'];
const TIMES_AND_AMOUNTS = ['\\d', '[一二两三四五六七八九十半几](?:分钟|点|刻钟|克|杯|碗|周)'];

/** By what adults are told no child is to live. */
export const FOR_ADULTS = [...TIMES_AND_AMOUNTS, ...HABITS_OF_ADULTS];

export const isForChildren = (text: string) => !FOR_ADULTS.some((pattern) => new RegExp(pattern).test(text));

/** What is left of some pieces of advice for a child; empty where all are for adults. */
export const advisedChild = (advice: string): string =>
  advice.replace(/。$/, '').split('；').filter(isForChildren).join('；');

/** What a measured value means, without what adults would do about it. */
export const notedOfChild = <Measured extends { note: string }>(measured: Measured): Measured => ({
  ...measured,
  note: fittingPart(measured.note, HABITS_OF_ADULTS),
});

/** What a plan looks after, without when, how much and how: that a doctor tells a child's parents. */
export const childPlan = (layers: readonly Wellness6Layer[]): Wellness6Layer[] =>
  layers.map((layer) => ({
    ...layer,
    items: layer.items.map(({ video, acupoints, ratio, note, ...item }) => ({
      ...item,
      name: item.name.replace(/（[^（）]*）/g, ''),
      practiceTime: '',
      durationMin: 0,
      intensity: 0,
      effectGain: 0,
      materials: '',
      principle: '',
      taboo: '',
      adaptNote: '',
      detail: [],
      steps: [],
    })),
  }));
