import { CANCERS } from './cancers';
import { DIABETES_AND_THYROID } from './diabetesAndThyroid';
import { HEART_AND_LUNGS } from './heartAndLungs';
import { LIVER_KIDNEYS_AND_VIRUSES } from './liverKidneysAndViruses';
import { LIVING_WITH_CANCER } from './livingWithCancer';
import type { Topic } from '../topic';

/** What people live with for years, and what they fear to have. */
export const LONG_ILLNESS: readonly Topic[] = [
  ...CANCERS,
  ...LIVING_WITH_CANCER,
  ...DIABETES_AND_THYROID,
  ...HEART_AND_LUNGS,
  ...LIVER_KIDNEYS_AND_VIRUSES,
];
