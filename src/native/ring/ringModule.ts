import { requireOptionalNativeModule } from 'expo';

import type { ChipletRing } from './chipletRing';

/** Null in a build without the module. */
export const ringModule: ChipletRing | null = requireOptionalNativeModule<ChipletRing>('ChipletRing');
