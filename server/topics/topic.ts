import type { ActionBlock } from '@/chat/conversation/chatMessage';
import type { PointCode } from './acupoints';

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

/** What somebody wants to know of a matter. Their questions stand below these names in `asked/`. */
export type AskedFor =
  | /** May I eat or drink it? */ 'have'
  | /** May I do it, and does it help? */ 'do'
  | /** What shall I eat, and what not? */ 'food'
  | /** Which medicine, and may I stop it? */ 'medicine'
  | /** Where shall I press? */ 'point'
  | /** How much, how often, at what time? */ 'howMuch'
  | /** When will it be over? */ 'howLong'
  | /** Where does it come from, and what is it? */ 'why'
  | /** Is it serious, which department, which test? */ 'doctor'
  | /** I did all that, and it did not help. */ 'inVain';

/** What people ask next of an illness or a finding, by its words alone (`askedNext.ts`). */
export type AskedNext =
  | /** Is it inherited, and shall the family be looked at? */ 'kin'
  | /** Do others catch it? */ 'spread'
  | /** Does the medicine harm? */ 'harm'
  | /** Must I take it for good, and what if I don't? */ 'stop'
  | /** How often is it looked at or measured? */ 'check'
  | /** What may become of it? */ 'worse'
  | /** What shall I look out for? */ 'watch'
  | /** Which figures are usual, which are high? */ 'normal'
  | /** Will it ever be gone? */ 'cure';

/** Something that people ask about, with what a friend who is a doctor would say. */
export type Topic = {
  /** What it is called, apart by blanks, its own name first. How people ask about it stands in `asked/`. */
  words: string;
  /** The heart of it in up to a hundred characters: all that is said on the phone. */
  says: string;
  /** What is said first to whoever wants to know something certain: one or two sentences. */
  replies?: Partial<Record<AskedFor, string>>;
  next?: Partial<Record<AskedNext, string>>;
  /** The same for things that many ask about by name or only name, as patterns apart by blanks: "咖啡 浓茶". */
  things?: Readonly<Record<string, string>>;
  /** What is said first to whoever only tells of one of these, and asks nothing: "夜里 躺下" of a cough. */
  signs?: Readonly<Record<string, string>>;
  /** What is said of all of its kind, where that is another than its shelf's: a bellyache is no sore back. */
  ofAll?: Pick<Topic, 'things' | 'signs'>;
  /** What is said first of a child that is told to be this many months old, or older. */
  ofAge?: Readonly<Record<number, string>>;
  /** It is about whatever somebody has: the name of an illness beside it says more. */
  isGeneral?: true;
  /** What writing has room for besides: a reason, a table. */
  more?: string;
  /** Each piece of advice is a name, a colon and what to do. */
  care?: Partial<Record<CareKind, readonly string[]>>;
  points?: readonly PointCode[];
  /** A movement of which there are pictures and a film, by its code. */
  move?: string;
  /** When this is no longer a matter for advice. */
  doctor?: string;
  /** The places of the app that it speaks of, each with a button. */
  opens?: readonly Pick<ActionBlock, 'label' | 'screen' | 'params'>[];
};

export const nameOf = ({ words }: Topic) => words.split(' ')[0];
