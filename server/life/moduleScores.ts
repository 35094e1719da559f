import { Lunar } from 'lunar-typescript';
import { calcBazi } from '@/almanac/baziChart';
import { parseBirthText } from '@/almanac/birthText';
import { entryIn } from '@/almanac/entryIn';
import { CONTROLS, elementIn, GENERATES, type FiveElement } from '@/almanac/fiveElements';
import { termIndexOf } from '@/almanac/solarTerms';
import { weightedLife } from '@/store/report/model/metrics';
import { calendarsOf } from '../calendar/calendars';
import { placeNamed } from '../regions/placeNamed';
import { weatherAt } from '../regions/weatherAt';
import type { OwnRecords } from '../core/records';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';
import { currentType } from '../archive/constitution';
import type { Person } from '../archive/family';
import { latestInquiry } from '../archive/inquiries';
import type { LifeState } from '../archive/lifeState';
import { isSynced, latestReading, meanOn, type Reading } from '../archive/readings';
import { regionOf } from '../archive/scores/regionTexts';
import { toldBy } from '../archive/told';
import { isAlarming, VITAL_JUDGES } from '../archive/vitalJudges';
import { emotionScores } from '../archive/scores/emotionScores';
import { lifeScores, type LifeScores } from '../archive/scores/lifeScores';
import { meridianScores } from '../archive/scores/meridianScores';

type Subject = {
  person: Person;
  day: Date;
  chart?: ReturnType<typeof calcBazi>;
  place?: ReturnType<typeof placeNamed>;
  /** The person's, reckoned once for all days. */
  scores: LifeScores;
  /** Those by whose limits their values are judged. */
  traits: () => readonly string[];
};

type Module = {
  talent: 'tian' | 'di' | 'ren';
  /** In percent of its talent. */
  weight: number;
  /** The element that it brings to the person, or their score in it; undefined where nothing is known. */
  read: (subject: Subject) => FiveElement | number | undefined;
};

/** Of each solar term, 小寒 first: a season gives way through earth. */
const TERM_ELEMENTS = [...'水土木木木木木土火火火火火土金金金金金土水水水水'] as FiveElement[];
/** The seven lights take turns over the days; five of them are named like their element. */
const LIGHTS: Record<string, FiveElement> = { 日: '火', 月: '水' };
const TASTES: Record<string, FiveElement> = {
  酸: '木',
  苦: '火',
  甜: '土',
  甘: '土',
  辣: '金',
  辛: '金',
  咸: '水',
};
const DIRECTIONS: Record<string, FiveElement> = { 东: '木', 南: '火', 西: '金', 北: '水' };

/** What shapes a person: the sky above, the ground below and themselves between. */
export const MODULES = {
  astronomy: {
    talent: 'tian',
    weight: 10,
    read: ({ day }) => elementOfLight(Lunar.fromDate(day).getZheng()),
  },
  wuyun: { talent: 'tian', weight: 20, read: ({ day }) => elementIn(calendarsOf(day).wuyun.parts.year) },
  jieqi: { talent: 'tian', weight: 15, read: ({ day }) => TERM_ELEMENTS.at(termIndexOf(day)) },
  weather: { talent: 'tian', weight: 10, read: ({ day, place }) => place && elementOfWeather(place, day) },
  bazi: { talent: 'tian', weight: 20, read: ({ chart }) => chart?.dayMasterElement },
  wuxing: { talent: 'tian', weight: 0, read: ({ chart }) => chart?.dominant },
  genetic: { talent: 'tian', weight: 15, read: ({ person: { own } }) => toldBy(own, 'genetic').read() && 80 },
  familyHistory: {
    talent: 'tian',
    weight: 10,
    read: ({ person: { own } }) => toldBy(own, 'family').read() && 76,
  },
  region: { talent: 'di', weight: 25, read: ({ place }) => regionOf(place?.admin1 ?? '')?.element },
  climate: { talent: 'di', weight: 0, read: ({ place }) => place && elementOfClimate(place) },
  terrain: { talent: 'di', weight: 20, read: ({ place }) => place && (place.elevation > 1000 ? '金' : '土') },
  water: { talent: 'di', weight: 20, read: ({ place }) => place && (place.latitude > 34 ? '金' : '水') },
  dwelling: {
    talent: 'di',
    weight: 20,
    // Of "坐北朝南" the side that the rooms face comes last.
    read: ({ person: { own } }) => named(DIRECTIONS, toldBy(own, 'dwelling').read()?.orientation),
  },
  diet: {
    talent: 'di',
    weight: 15,
    read: ({ person: { own } }) => named(TASTES, toldBy(own, 'diet').read()?.taste),
  },
  emotions: { talent: 'ren', weight: 25, read: ({ scores, day }) => emotionScores(scores, day)?.balance },
  wwq: { talent: 'ren', weight: 25, read: (subject) => examinedOn(subject) },
  inquiry: { talent: 'ren', weight: 0, read: ({ person }) => latestInquiry(person.own)?.report.lifeIndex },
  vitals: { talent: 'ren', weight: 35, read: (subject) => vitalsOn(subject) },
  meridian: { talent: 'ren', weight: 15, read: (subject) => meridiansOn(subject) },
} satisfies Record<string, Module>;

export type ModuleKey = keyof typeof MODULES;
export type Talent = Module['talent'];

export type ModuleScore = { score: number; rating: '优秀' | '良好' | '一般' };

/** Neither good nor bad: where nothing is known, nothing is said. */
const UNKNOWN = 75;

/** Reads how single modules do a person, on any day. */
export function moduleReader(person: Person) {
  const birth = parseBirthText(person.birthTime ?? '');
  const chart = birth?.hasTime ? calcBazi(new Date(birth.iso)) : undefined;
  const place = placeNamed(person.currentPlace ?? '');
  const element = currentType(person.own)?.element ?? chart?.dominant;
  const scores = lifeScores(person.own);
  let known: readonly string[] | undefined;
  const traits = () => (known ??= traitsOf(personOf(person.own)));
  return (key: ModuleKey, day: Date) => {
    const subject = { person, day, chart, place, scores, traits };
    // What somebody hides moves no score that others see.
    const found = person.hides?.includes(key) ? undefined : MODULES[key].read(subject);
    const score = typeof found === 'number' ? found : found && element ? meeting(found, element) : UNKNOWN;
    const isKnown = typeof found === 'number' || !!(found && element);
    return { /** What it was judged by. */ found, /** The person's own. */ element, score, isKnown };
  };
}

/** How each module does a person on a day. */
export function moduleScores(person: Person, day: Date) {
  const read = moduleReader(person);
  const scores = Object.keys(MODULES).map((key) => [key, read(key as ModuleKey, day).score]);
  return Object.fromEntries(scores) as Record<ModuleKey, number>;
}

export const ratingOf = (score: number): ModuleScore['rating'] =>
  score >= 85 ? '优秀' : score >= 70 ? '良好' : '一般';

/** What the cards of a section show beside their titles: nothing where nothing is known. */
export function ratedScores<Key extends ModuleKey>(person: Person, day: Date, keys: readonly Key[]) {
  const read = moduleReader(person);
  const rated = keys.flatMap((key) => {
    const { score: exact, isKnown } = read(key, day);
    const score = Math.round(exact);
    return isKnown ? [[key, { score, rating: ratingOf(score) }]] : [];
  });
  return Object.fromEntries(rated) as Partial<Record<Key, ModuleScore>>;
}

/** Whether anything at all is known of what a talent brings to somebody. */
export function isTalentKnown(person: Person, day: Date, talent: Talent): boolean {
  const read = moduleReader(person);
  const keys = (Object.keys(MODULES) as ModuleKey[]).filter((key) => MODULES[key].talent === talent);
  return keys.some((key) => read(key, day).isKnown);
}

/** The three talents, each the weighted mean of its modules. */
export function talentScores(scores: Record<ModuleKey, number>): Record<Talent, number> {
  const sum = { tian: 0, di: 0, ren: 0 };
  for (const [key, { talent, weight }] of Object.entries(MODULES)) {
    sum[talent] += (scores[key as ModuleKey] * weight) / 100;
  }
  // Nobody is well whose pressure is far too high, whatever else is.
  const isAlarmed = scores.vitals <= WORTH.abnormal[1];
  return isAlarmed ? { ...sum, ren: Math.min(sum.ren, scores.vitals) } : sum;
}

/** How much of each part of life comes from which talent. */
export const TALENTS_OF_PART: Record<keyof LifeState, Record<Talent, number>> = {
  jing: { tian: 0.5, di: 0.2, ren: 0.3 },
  qi: { tian: 0.2, di: 0.4, ren: 0.4 },
  shen: { tian: 0.2, di: 0.2, ren: 0.6 },
};

/** Divides each part of life among the talents: a talent that does well brings more of it. */
export function talentsInLife(state: LifeState, talents: Record<Talent, number>) {
  const divide = (part: keyof LifeState) => {
    const weighed = Object.entries(TALENTS_OF_PART[part]).map(
      ([talent, weight]) => [talent, weight * talents[talent as Talent]] as const,
    );
    const total = weighed.reduce((sum, [, value]) => sum + value, 0);
    const shares = weighed.map(([talent, value]) => [talent, (state[part] * value) / total]);
    return Object.fromEntries(shares) as Record<Talent, number>;
  };
  return { jing: divide('jing'), qi: divide('qi'), shen: divide('shen') };
}

/** What another element does for one's own. */
function meeting(other: FiveElement, own: FiveElement): number {
  if (other === own) return 85;
  if (GENERATES[other] === own) return 91;
  if (CONTROLS[other] === own) return 64;
  return GENERATES[own] === other ? 74 : 79;
}

const elementOfLight = (light: string) => entryIn(LIGHTS, light) ?? elementIn(light);

type Place = NonNullable<Subject['place']>;

function elementOfWeather(place: Place, now: Date): FiveElement {
  const { temperature_2m: celsius, relative_humidity_2m: humidity } = weatherAt({ ...place, now });
  if (celsius < 8) return '水';
  if (celsius > 28) return '火';
  return humidity > 80 ? '土' : humidity < 46 ? '金' : '木';
}

function elementOfClimate({ latitude }: Place): FiveElement {
  if (latitude > 41) return '水';
  if (latitude > 34) return '金';
  return latitude > 26 ? '土' : '火';
}

/** The last element that a text, or the texts of a list, speak of. */
const named = (elements: Record<string, FiveElement>, told: unknown): FiveElement | undefined =>
  [...String(told ?? '')].map((character) => entryIn(elements, character)).findLast(Boolean);

/** What a value is worth, and what all of them come to at most where one of them is judged so. */
const WORTH = { normal: [96, 96], warning: [78, 84], abnormal: [50, 69] } as const;
/** As long as its card shows it: a high pressure is none the less high the day after. */
const HOLDS_MS = 7 * 86_400_000;

/** The latest of each value by hand, and of what the ring measures by itself the latest day as a whole. */
function readingOn(
  own: OwnRecords,
  metric: string,
  day: Date,
): Pick<Reading, 'value' | 'value2'> | undefined {
  const end = new Date(day.getFullYear(), day.getMonth(), day.getDate(), 23, 59, 59, 999);
  const latest = latestReading(own, metric, end);
  if (!latest || latest.at < +end - HOLDS_MS) return undefined;
  return isSynced(latest)
    ? { ...latest, value: meanOn(own, metric, new Date(latest.at)) ?? latest.value }
    : latest;
}

/** A calm pulse makes no high pressure good. */
function vitalsOn({ person: { own }, traits, day }: Subject): number | undefined {
  const levels = [...VITAL_JUDGES].flatMap(([metric, judge]) => {
    const reading = readingOn(own, metric, day);
    const item = reading && judge(reading, traits());
    return item ? [item.level === 'abnormal' && !isAlarming(item) ? 'warning' : item.level] : [];
  });
  if (!levels.length) return undefined;
  const mean = levels.reduce((sum, level) => sum + WORTH[level][0], 0) / levels.length;
  return Math.round(Math.min(mean, ...levels.map((level) => WORTH[level][1])));
}

function examinedOn({ scores, day }: Subject): number | undefined {
  const state = scores.on(day);
  return state && weightedLife(state);
}

function meridiansOn({ person: { own }, scores, day }: Subject): number | undefined {
  const energies = meridianScores(own, day, scores)?.map(({ energy }) => energy);
  return energies && Math.round(energies.reduce((sum, energy) => sum + energy, 0) / energies.length);
}
