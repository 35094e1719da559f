import type { Topic } from './topic';

export const FINDINGS: readonly Topic[] = [];
