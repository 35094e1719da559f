import type { Topic } from './topic';

export const MEN: readonly Topic[] = [];
