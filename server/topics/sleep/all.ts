import { LYING_AWAKE } from './lyingAwake';
import { WHILE_ASLEEP } from './whileAsleep';
import type { Topic } from '../topic';

export const SLEEP: readonly Topic[] = [...LYING_AWAKE, ...WHILE_ASLEEP];
