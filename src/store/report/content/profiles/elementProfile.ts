import type { FiveElement } from '@/almanac/fiveElements';
import type { KvItem } from '../../model/reportDoc';
import type { DiseaseName } from '../diseases';

/** What a sign is, what it points to, how it comes about. */
export type SignTriple = readonly [sign: string, points: string, why: string];

/** What the report says about a customer whose chart is weakest in this element. */
export interface ElementProfile {
  element: FiveElement;
  organ: string;
  constitution: string;
  constitutionText: string;
  pattern: string;
  /** Used where the pattern is named inside a sentence. */
  patternShort: string;
  patternText: string;
  chief: { name: string; explain: string; pathogenesis: string };
  face: readonly SignTriple[];
  tongue: readonly SignTriple[];
  /** The weight, 0 to 2, is the strength of the disease's link with this constitution. */
  diseases: readonly { key: DiseaseName; weight: 0 | 1 | 2 }[];
  headSpa: { points: string; muscles: string; ear: string };
  herbal: { name: string; ingredients: string; effect: string };
  bedtime: string;
  taboos: readonly string[];
  sleepTip: readonly KvItem[];
  /** The points of the head therapy in the order in which they are worked. */
  therapyPoints: string;
  /** Its steps are numbered "1. " and on; no other digit stands before "." or "、". */
  dietDish: readonly KvItem[];
  diet: { staple: string; veg: string; fruit: string; meat: string; avoid: string };
  music: { element: string; note: string; track: string; desc: string };
}

export const HEAD_MUSCLES = '斜方肌上部、胸锁乳突肌、头夹肌、枕下肌群';
