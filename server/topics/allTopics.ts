import { AFTER_SURGERY } from './afterSurgery';
import { alsoTold } from './alsoTold';
import { askedAbout } from './askedAbout';
import { BODY } from './body/all';
import { CHECKUPS } from './checkups';
import { CHILDREN } from './children/all';
import { DAILY_LIFE } from './dailyLife/all';
import { DIGESTION } from './digestion/all';
import { ELDERS } from './elders/all';
import { EXAMINATIONS } from './examinations';
import { EYES_AND_EARS } from './eyesAndEars';
import { FIRST_AID } from './firstAid';
import { FOOD } from './food/all';
import { HEART_AND_BLOOD } from './heartAndBlood';
import { IMMUNE } from './immune';
import { LONG_ILLNESS } from './longIllness/all';
import { MEDICINE } from './medicine/all';
import { MOOD } from './mood/all';
import { MOVEMENT } from './movement';
import { NERVES } from './nerves/all';
import { OF_BODY } from './ofBody';
import { OF_CHILDREN } from './ofChildren';
import { OF_EXAMINATIONS } from './ofExaminations';
import { OF_FOOD } from './ofFood';
import { OF_ELDERS, OF_ILLNESS } from './ofIllness';
import { OF_MEDICINES } from './ofMedicines';
import { OF_MOOD } from './ofMood';
import { OF_PAIN } from './ofPain';
import { OF_SKIN } from './ofSkin';
import { OF_SLEEP } from './ofSleep';
import { OF_STOMACH } from './ofStomach';
import { OF_UPKEEP } from './ofUpkeep';
import { OF_WOMEN } from './ofWomen';
import { ORGANS } from './organs';
import { OWN_APP } from './ownApp';
import { PAIN } from './pain/all';
import { REMEDIES } from './remedies';
import { REPORTS } from './reports/all';
import { SEASONS } from './seasons';
import { SKIN } from './skin/all';
import { SLEEP } from './sleep/all';
import { UPBRINGING } from './upbringing/all';
import { UPKEEP } from './upkeep/all';
import { VITALS } from './vitals';
import { WITH_CHILD } from './withChild/all';
import { PREGNANCY } from './withChild/pregnancy';
import { WOMEN } from './women/all';
import type { Group } from '../person/person';
import { nameOf, type Area, type Topic } from './topic';

/** Topics of one shelf; those of a group are for nobody else. */
type Shelf = {
  /** The file in `asked/` that holds its questions. */
  name: string;
  area: Area;
  group?: Group;
  /** Whoever asks and whenever: a burn is cooled in any season. */
  isSameForAll?: true;
  /** What troubles people, rather than what they do or take: several of them in one question are all answered. */
  isComplaint?: true;
  topics: readonly Topic[];
  /** Only whoever is expecting has it. */
  isHers?: true;
  /** What is said of any of them that has no word of its own on it. */
  ofAll?: Pick<Topic, 'things' | 'signs'>;
};

const ILLNESS = { area: 'body', isSameForAll: true, isComplaint: true, ofAll: OF_ILLNESS } as const;

/** What cannot wait stands before the rest: of several matters it is answered first. */
const shelves: readonly Shelf[] = [
  { name: 'firstAid', area: 'body', isSameForAll: true, topics: FIRST_AID },
  { name: 'medicine', area: 'body', isSameForAll: true, topics: MEDICINE, ofAll: OF_MEDICINES },
  { name: 'remedies', area: 'body', isSameForAll: true, topics: REMEDIES, ofAll: OF_MEDICINES },
  { name: 'longIllness', area: 'body', isSameForAll: true, topics: LONG_ILLNESS, ofAll: OF_ILLNESS },
  { name: 'immune', ...ILLNESS, topics: IMMUNE },
  { name: 'heartAndBlood', ...ILLNESS, topics: HEART_AND_BLOOD },
  { name: 'organs', ...ILLNESS, topics: ORGANS },
  { name: 'afterSurgery', ...ILLNESS, topics: AFTER_SURGERY },
  { name: 'nerves', ...ILLNESS, topics: NERVES },
  { name: 'eyesAndEars', ...ILLNESS, topics: EYES_AND_EARS },
  { name: 'children', area: 'body', group: 'child', isComplaint: true, topics: CHILDREN, ofAll: OF_CHILDREN },
  {
    name: 'upbringing',
    area: 'mood',
    group: 'child',
    isSameForAll: true,
    topics: UPBRINGING,
    ofAll: OF_CHILDREN,
  },
  { name: 'elders', area: 'body', group: 'elder', isComplaint: true, topics: ELDERS, ofAll: OF_ELDERS },
  {
    name: 'withChild',
    area: 'body',
    isHers: true,
    isSameForAll: true,
    isComplaint: true,
    topics: WITH_CHILD,
    ofAll: PREGNANCY,
  },
  { name: 'women', area: 'body', isComplaint: true, topics: WOMEN, ofAll: OF_WOMEN },
  { name: 'sleep', area: 'sleep', isComplaint: true, topics: SLEEP, ofAll: OF_SLEEP },
  { name: 'vitals', area: 'body', isSameForAll: true, isComplaint: true, topics: VITALS, ofAll: OF_ILLNESS },
  { name: 'digestion', area: 'food', isComplaint: true, topics: DIGESTION, ofAll: OF_STOMACH },
  { name: 'food', area: 'food', topics: FOOD, ofAll: OF_FOOD },
  { name: 'mood', area: 'mood', isComplaint: true, topics: MOOD, ofAll: OF_MOOD },
  { name: 'pain', area: 'body', isComplaint: true, topics: PAIN, ofAll: OF_PAIN },
  { name: 'movement', area: 'movement', topics: MOVEMENT },
  { name: 'checkups', area: 'body', isSameForAll: true, topics: CHECKUPS, ofAll: OF_ILLNESS },
  { name: 'reports', area: 'body', isSameForAll: true, topics: REPORTS, ofAll: OF_ILLNESS },
  { name: 'examinations', area: 'body', isSameForAll: true, topics: EXAMINATIONS, ofAll: OF_EXAMINATIONS },
  { name: 'skin', area: 'body', isComplaint: true, topics: SKIN, ofAll: OF_SKIN },
  { name: 'body', area: 'body', isComplaint: true, topics: BODY, ofAll: OF_BODY },
  { name: 'seasons', area: 'body', topics: SEASONS },
  { name: 'upkeep', area: 'body', topics: UPKEEP, ofAll: OF_UPKEEP },
  { name: 'dailyLife', area: 'body', isSameForAll: true, topics: DAILY_LIFE },
  { name: 'ownApp', area: 'body', isSameForAll: true, topics: OWN_APP },
];

/**
 * Its topics stand in files where a reader looks for them, and here in the order of their questions in `asked/`: of several
 * matters the first is answered first, whichever file it is in.
 */
function inOrderAsked(shelf: Shelf): Shelf {
  const places = new Map(askedAbout(shelf.name).map(({ name }, place) => [name, place]));
  const placeOf = (topic: Topic) => places.get(nameOf(topic)) ?? places.size;
  return {
    ...shelf,
    topics: shelf.topics.map(alsoTold).toSorted((one, other) => placeOf(one) - placeOf(other)),
  };
}

export const SHELVES = shelves.map(inOrderAsked);
