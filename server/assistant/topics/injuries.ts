import type { Topic } from './topic';

export const INJURIES: readonly Topic[] = [];
