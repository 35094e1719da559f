import { entryIn } from '@/almanac/entryIn';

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

export const pulseNamed = (name: string): string => entryIn(ENGLISH, name) ?? name;
