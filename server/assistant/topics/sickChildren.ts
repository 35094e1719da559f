import type { Topic } from './topic';

export const SICK_CHILDREN: readonly Topic[] = [];
