import type { Topic } from './topic';

export const RASHES: readonly Topic[] = [];
