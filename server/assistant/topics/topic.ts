import type { PointCode } from '../acupoints';

/** The parts of an advice, by the headings under which the app folds them. */
export const CARE_TITLES = {
  diet: '饮食搭配',
  lifestyle: '生活起居',
  emotion: '情志调理',
  acupoint: '经络穴位',
  exercise: '武术导引',
  breath: '呼吸吐纳',
} as const;

export type CareKind = keyof typeof CARE_TITLES;

/** What suits a person's constitution and the season differs by these. */
export type Area = 'sleep' | 'food' | 'mood' | 'movement' | 'body';

/** Something that people ask about, with what a friend who is a doctor would say. */
export type Topic = {
  /** What it is called, apart by blanks, its own name first. How people ask about it stands in `asked/`. */
  words: string;
  /** The heart of it in up to a hundred characters: all that is said on the phone. */
  says: string;
  /** What writing has room for besides: a reason, a table. */
  more?: string;
  /** Each piece of advice is a name, a colon and what to do. */
  care?: Partial<Record<CareKind, readonly string[]>>;
  points?: readonly PointCode[];
  /** A movement of which there are pictures and a film, by its code. */
  move?: string;
  /** When this is no longer a matter for advice. */
  doctor?: string;
};
