import type { Topic } from './topic';

export const GYNAECOLOGY: readonly Topic[] = [];
