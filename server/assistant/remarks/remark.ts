import type { AskedFor, AskedNext } from '../topics/topic';

/** What a talk is about, as far as that decides what is said to a remark that could be made of anything. */
export type Kind =
  | /** a sick child */ 'child'
  | /** how a healthy one eats, sleeps and grows */ 'growing'
  | /** how a child behaves and is brought up */ 'upbringing'
  | 'elder'
  | /** a pregnancy */ 'expecting'
  | /** what women have */ 'woman'
  | /** aching muscles and joints, and injuries */ 'pain'
  | 'stomach'
  | /** skin and hair */ 'skin'
  | 'sleep'
  | /** a cold, the throat, the nose, a cough */ 'cold'
  | /** teeth and mouth */ 'mouth'
  | 'eyes'
  | 'ears'
  | /** tiredness, sweat, cold hands, and what else the body does */ 'body'
  | /** an illness that somebody has for years, or blood pressure and the like */ 'illness'
  | /** what a checkup or an examination has shown */ 'finding'
  | 'medicine'
  | /** worries, quarrels, work */ 'mood'
  | /** whether and how to eat something */ 'food'
  | /** the care of health: foot baths, moxibustion, constitution, the tongue */ 'upkeep'
  | 'movement';

/**
 * Something that people say next in a talk, whatever it is about: "就两天", "她胆子小", "要紧吗". How they say it stands
 * below its name in `taught/`.
 */
export type Remark = {
  /** What the matter itself has written on it goes first. */
  own?: readonly (AskedFor | AskedNext)[];
  /** To whom nothing else is said. */
  any?: string;
} & Partial<Record<Kind, string>>;

export type Remarks = Readonly<Record<string, Remark>>;
