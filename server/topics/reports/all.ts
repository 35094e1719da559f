import { BLOOD_TESTS } from './bloodTests';
import { IMAGES_AND_SAMPLES } from './imagesAndSamples';
import type { Topic } from '../topic';

export const REPORTS: readonly Topic[] = [...BLOOD_TESTS, ...IMAGES_AND_SAMPLES];
