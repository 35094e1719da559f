import { BODY } from './body';
import { CHILDREN } from './children';
import { ELDERS } from './elders';
import { FOOD } from './food';
import { MOOD } from './mood';
import { MOVEMENT } from './movement';
import { PAIN } from './pain';
import { SEASONS } from './seasons';
import { SLEEP } from './sleep';
import type { Area, Group, Topic } from './topic';
import { WOMEN } from './women';

/** Topics of one shelf; those of a group are for nobody else. */
type Shelf = { area: Area; group?: Group; topics: readonly Topic[] };

export const SHELVES: readonly Shelf[] = [
  { area: 'body', group: 'child', topics: CHILDREN },
  { area: 'body', group: 'elder', topics: ELDERS },
  { area: 'body', topics: WOMEN },
  { area: 'sleep', topics: SLEEP },
  { area: 'food', topics: FOOD },
  { area: 'mood', topics: MOOD },
  { area: 'body', topics: PAIN },
  { area: 'movement', topics: MOVEMENT },
  { area: 'body', topics: BODY },
  { area: 'body', topics: SEASONS },
];
