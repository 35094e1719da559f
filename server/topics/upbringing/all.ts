import { BEHAVIOUR } from './behaviour';
import { FAMILY } from './family';
import { FEARS_AND_FRIENDS } from './fearsAndFriends';
import { SCHOOL } from './school';
import { TEENAGERS } from './teenagers';
import type { Topic } from '../topic';

export const UPBRINGING: readonly Topic[] = [
  ...BEHAVIOUR,
  ...SCHOOL,
  ...FEARS_AND_FRIENDS,
  ...FAMILY,
  ...TEENAGERS,
];
