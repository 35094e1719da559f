import type { Topic } from './topic';

export const WORK_AND_HOME: readonly Topic[] = [];
