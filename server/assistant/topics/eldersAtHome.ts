import type { Topic } from './topic';

export const ELDERS_AT_HOME: readonly Topic[] = [];
