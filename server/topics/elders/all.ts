import { AILMENTS } from './ailments';
import { AT_THE_DOCTOR } from './atTheDoctor';
import { EATING } from './eating';
import { EVERY_DAY } from './everyDay';
import { FAMILY } from './family';
import { IN_BED } from './inBed';
import { MIND } from './mind';
import { WALKING } from './walking';
import type { Topic } from '../topic';

export const ELDERS: readonly Topic[] = [
  ...MIND,
  ...WALKING,
  ...EATING,
  ...AILMENTS,
  ...IN_BED,
  ...AT_THE_DOCTOR,
  ...FAMILY,
  ...EVERY_DAY,
];
