import type { Topic } from './topic';

export const EATING: readonly Topic[] = [];
