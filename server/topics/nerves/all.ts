import { BRAIN } from './brain';
import { NERVES_AND_MUSCLES } from './nervesAndMuscles';
import type { Topic } from '../topic';

export const NERVES: readonly Topic[] = [...BRAIN, ...NERVES_AND_MUSCLES];
