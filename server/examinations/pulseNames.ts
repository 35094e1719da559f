import { entryIn } from '@/almanac/entryIn';
import type { OwnEnglish } from '../languages/ownTexts';

const ENGLISH: Readonly<Record<string, string>> = {
  平: 'Even',
  浮: 'Floating',
  沉: 'Deep',
  迟: 'Slow',
  数: 'Rapid',
  缓: 'Moderate',
  疾: 'Racing',
  细: 'Thready',
  洪: 'Surging',
  弦: 'Wiry',
  紧: 'Tight',
};

/** As a pulse is named in a text. */
export const PULSES_IN_ENGLISH: OwnEnglish = Object.fromEntries(
  Object.entries(ENGLISH).map(([name, english]) => [`${name}脉`, english]),
);

export const pulseNamed = (name: string): string => entryIn(ENGLISH, name) ?? name;
