import { DRINKS } from './drinks';
import { INGREDIENTS } from './ingredients';
import { KITCHEN } from './kitchen';
import { MEALS } from './meals';
import { SALT_AND_TREATS } from './saltAndTreats';
import { TONICS } from './tonics';
import { WEIGHT_AND_BLOOD } from './weightAndBlood';
import type { Topic } from '../topic';

export const FOOD: readonly Topic[] = [
  ...MEALS,
  ...WEIGHT_AND_BLOOD,
  ...TONICS,
  ...DRINKS,
  ...INGREDIENTS,
  ...SALT_AND_TREATS,
  ...KITCHEN,
];
