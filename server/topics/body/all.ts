import { COLDS } from './colds';
import { EARS } from './ears';
import { EYES } from './eyes';
import { HEART_AND_KIDNEYS } from './heartAndKidneys';
import { MEN } from './men';
import { MOUTH } from './mouth';
import { NOSE } from './nose';
import { SIGHT } from './sight';
import { STRENGTH_AND_WARMTH } from './strengthAndWarmth';
import { TEETH } from './teeth';
import { THROAT } from './throat';
import { TREATMENTS_AND_HABITS } from './treatmentsAndHabits';
import type { Topic } from '../topic';

export const BODY: readonly Topic[] = [
  ...COLDS,
  ...THROAT,
  ...NOSE,
  ...TEETH,
  ...MOUTH,
  ...EYES,
  ...SIGHT,
  ...EARS,
  ...MEN,
  ...HEART_AND_KIDNEYS,
  ...STRENGTH_AND_WARMTH,
  ...TREATMENTS_AND_HABITS,
];
