import { FACE } from './face';
import { HAIR_AND_NAILS } from './hairAndNails';
import { HANDS_FEET_AND_SWEAT } from './handsFeetAndSweat';
import { LUMPS_AND_MARKS } from './lumpsAndMarks';
import { RASHES } from './rashes';
import type { Topic } from '../topic';

export const SKIN: readonly Topic[] = [
  ...HAIR_AND_NAILS,
  ...FACE,
  ...RASHES,
  ...LUMPS_AND_MARKS,
  ...HANDS_FEET_AND_SWEAT,
];
