import type { Topic } from './topic';

export const PHARMACY: readonly Topic[] = [];
