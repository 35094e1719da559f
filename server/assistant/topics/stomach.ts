import type { Topic } from './topic';

export const STOMACH: readonly Topic[] = [];
