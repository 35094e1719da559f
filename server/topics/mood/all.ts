import { FEARS_AND_HABITS } from './fearsAndHabits';
import { FEELINGS } from './feelings';
import { GRIEF_AND_CARING } from './griefAndCaring';
import { LOVE_AND_FAMILY } from './loveAndFamily';
import { MONEY } from './money';
import { WORK_AND_STUDY } from './workAndStudy';
import type { Topic } from '../topic';

export const MOOD: readonly Topic[] = [
  ...FEELINGS,
  ...FEARS_AND_HABITS,
  ...LOVE_AND_FAMILY,
  ...GRIEF_AND_CARING,
  ...WORK_AND_STUDY,
  ...MONEY,
];
