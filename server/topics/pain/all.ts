import { ARMS_AND_HANDS } from './armsAndHands';
import { FALLS_AND_FRACTURES } from './fallsAndFractures';
import { HEAD_AND_BACK } from './headAndBack';
import { LEGS_AND_FEET } from './legsAndFeet';
import { MUSCLES } from './muscles';
import { TREATMENTS } from './treatments';
import { WOUNDS } from './wounds';
import { OF_WOUNDS } from '../ofPain';
import type { Topic } from '../topic';

export const PAIN: readonly Topic[] = [
  ...HEAD_AND_BACK,
  ...ARMS_AND_HANDS,
  ...LEGS_AND_FEET,
  ...MUSCLES,
  ...TREATMENTS,
  ...FALLS_AND_FRACTURES,
  ...WOUNDS.map((topic) => ({ ofAll: OF_WOUNDS, ...topic })),
];
