import type { Topic } from './topic';

export const NOSE_AND_MOUTH: readonly Topic[] = [];
