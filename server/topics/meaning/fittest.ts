import { asks, BETWEEN_CLAUSES } from '../asks';
import { guesses } from '../findTopic';
import type { Group } from '../../person/person';
import type { Place } from '../places';
import type { Topic } from '../topic';
import { inCommon, likeness, meaningOf } from './meaningOf';
import { rowsMeant, type RowMeant } from './nearestRow';

/** What somebody says, with what was spoken of before. */
export type Moment = {
  text: string;
  /** What they have said in this talk, the latest first. */
  earlier: readonly string[];
  /** What the talk is about, and the sentence that told it. */
  matter?: { topic: Topic; told: string };
  group?: Group;
};

export type Fitting = RowMeant & {
  place: Place;
  /** How surely it is a good answer: at 0 somewhat more than half are. */
  fits: number;
};

/**
 * How much each tells of it: that the text speaks of what was said, that its matter is spoken of, that others say it in the same
 * words to hear that text, how surely they mean it, and that it is the heart of its matter. What could be said at 1,700 moments of
 * talks was graded for that.
 */
const TELLS = { alike: 2, matter: 0.3, words: 1.3, surety: 0.08, heart: 0.8, none: -3 };
const LEAST_SHARE = 0.01;
const SURETY = { least: -7, most: 6 };

/** So many of the likeliest matters are looked at, by the sentence alone and with what the talk is about. */
const NEAR = 6;

const askedLast = (text: string): string => {
  const clauses = text.split(BETWEEN_CLAUSES).filter(({ length }) => length > 2);
  return clauses.findLast(asks) ?? clauses.at(-1) ?? text;
};

/** How well any text speaks of what was said, and of what the talk began with. */
function speaksOf({ text, earlier }: Moment): (says: Float32Array) => number {
  const heard = [earlier.at(-1), earlier[0]].map((before) => meaningOf(before ? `${before}，${text}` : text));
  return (says) => heard.reduce((sum, one) => sum + likeness(one, says), 0);
}

type Signs = { alike: number; share?: number; words?: number; surety?: number; isHeart?: boolean };

const weigh = ({ alike, share = 0, words = 0, surety = SURETY.least, isHeart }: Signs): number =>
  TELLS.none +
  TELLS.alike * alike +
  TELLS.matter * Math.log(share + LEAST_SHARE) +
  TELLS.words * words +
  TELLS.surety * Math.min(SURETY.most, Math.max(SURETY.least, surety)) +
  (isHeart ? TELLS.heart : 0);

/** So many texts of a matter are weighed: those that others mean most likely, and those that speak most of what was said. */
const MEANT = { ofTheMatter: 6, ofAnother: 2 };
const SPEAKING = { ofTheMatter: 2, ofAnother: 1 };
/** From this share on the heart of a matter may be the answer. */
const PERHAPS = 0.05;

/** What could be said to somebody at such a moment, of all that is written, the fittest first. */
export function fittestFor(moment: Moment): Fitting[] {
  const { text, matter, group } = moment;
  const alone = guesses(text, group);
  const whole = matter ? guesses(`${matter.told}，${text}`, group) : alone;
  const own = matter && whole.find(({ label }) => label.topic === matter.topic);
  const near = [...(own ? [own] : []), ...whole.slice(0, NEAR), ...alone.slice(0, NEAR)];
  const isAlike = speaksOf(moment);
  const last = askedLast(text);
  return [...new Map(near.map(({ label }) => [label.topic, label]))]
    .flatMap(([topic, place]) => {
      const of = topic === matter?.topic ? 'ofTheMatter' : 'ofAnother';
      const share = whole.find(({ label }) => label.topic === topic)?.share ?? 0;
      const rows = rowsMeant(text, topic).map((row) => ({ row, alike: isAlike(row.says) }));
      const speaking = rows.toSorted((one, other) => other.alike - one.alike).slice(0, SPEAKING[of]);
      const asked = last === text ? [] : rowsMeant(last, topic);
      const fitting = [...new Set([...rows.slice(0, MEANT[of]), ...speaking])].map(({ row, alike }) => {
        const surety = Math.max(
          row.surety,
          asked.find((one) => one.text === row.text)?.surety ?? SURETY.least,
        );
        const words = row.like ? inCommon(text, row.like) : 0;
        return { ...row, place, fits: weigh({ alike, share, words, surety }) };
      });
      if (share < PERHAPS && of === 'ofAnother') return fitting;
      const says = meaningOf(topic.says);
      const fits = weigh({ alike: isAlike(says), share, isHeart: true });
      const heart = { text: topic.says, says, said: [], share, surety: SURETY.least, likeness: 0 };
      return [...fitting, { ...heart, place, fits }];
    })
    .sort((one, other) => other.fits - one.fits);
}

/** The same of a text that was found in another way. */
export const fitOf = (text: string, moment: Moment): number =>
  weigh({ alike: speaksOf(moment)(meaningOf(text)) });
