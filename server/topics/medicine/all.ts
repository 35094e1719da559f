import { MEDICINES } from './medicines';
import { TAKING_AND_VACCINES } from './takingAndVaccines';
import type { Topic } from '../topic';

export const MEDICINE: readonly Topic[] = [...MEDICINES, ...TAKING_AND_VACCINES];
