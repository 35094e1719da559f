import { CHINESE_MEDICINE } from './chineseMedicine';
import { CONSTITUTION } from './constitution';
import { STAYING_WELL } from './stayingWell';
import type { Topic } from '../topic';

/** What people want to look after while nothing hurts. */
export const UPKEEP: readonly Topic[] = [...STAYING_WELL, ...CONSTITUTION, ...CHINESE_MEDICINE];
