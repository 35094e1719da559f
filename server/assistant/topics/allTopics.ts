import { BODY } from './body';
import { CHECKUPS } from './checkups';
import { CHILDREN, UPBRINGING } from './children';
import { DIGESTION } from './digestion';
import { ELDERS } from './elders';
import { FIRST_AID } from './firstAid';
import { FOOD } from './food';
import { LONG_ILLNESS } from './longIllness';
import { MEDICINE } from './medicine';
import { MOOD } from './mood';
import { MOVEMENT } from './movement';
import { PAIN } from './pain';
import { SEASONS } from './seasons';
import { SKIN } from './skin';
import { SLEEP } from './sleep';
import type { Group } from '../../person/person';
import type { Area, Topic } from './topic';
import { UPKEEP } from './upkeep';
import { VITALS } from './vitals';
import { WOMEN } from './women';

/** Topics of one shelf; those of a group are for nobody else. */
type Shelf = {
  area: Area;
  group?: Group;
  /** Whoever asks and whenever: a burn is cooled in any season. */
  isSameForAll?: true;
  /** What troubles people, rather than what they do or take: several of them in one question are all answered. */
  isComplaint?: true;
  topics: readonly Topic[];
};

/** Of two topics that fit equally well the first answers: what cannot wait stands before the rest. */
export const SHELVES: readonly Shelf[] = [
  { area: 'body', isSameForAll: true, topics: FIRST_AID },
  { area: 'body', isSameForAll: true, topics: MEDICINE },
  { area: 'body', isSameForAll: true, topics: LONG_ILLNESS },
  { area: 'body', group: 'child', isComplaint: true, topics: CHILDREN },
  { area: 'mood', group: 'child', isSameForAll: true, topics: UPBRINGING },
  { area: 'body', group: 'elder', isComplaint: true, topics: ELDERS },
  { area: 'body', isComplaint: true, topics: WOMEN },
  { area: 'sleep', isComplaint: true, topics: SLEEP },
  { area: 'body', isSameForAll: true, isComplaint: true, topics: VITALS },
  { area: 'food', isComplaint: true, topics: DIGESTION },
  { area: 'food', topics: FOOD },
  { area: 'mood', isComplaint: true, topics: MOOD },
  { area: 'body', isComplaint: true, topics: PAIN },
  { area: 'movement', topics: MOVEMENT },
  { area: 'body', isSameForAll: true, topics: CHECKUPS },
  { area: 'body', isComplaint: true, topics: SKIN },
  { area: 'body', isComplaint: true, topics: BODY },
  { area: 'body', topics: SEASONS },
  { area: 'body', topics: UPKEEP },
];
