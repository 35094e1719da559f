import type { Topic } from './topic';

export const BABIES: readonly Topic[] = [];
