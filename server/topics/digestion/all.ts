import { BELLY } from './belly';
import { BOWELS } from './bowels';
import { PILES_AND_STOOL } from './pilesAndStool';
import { STOMACH } from './stomach';
import type { Topic } from '../topic';

export const DIGESTION: readonly Topic[] = [...STOMACH, ...BOWELS, ...PILES_AND_STOOL, ...BELLY];
