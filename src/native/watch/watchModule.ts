import { requireOptionalNativeModule } from 'expo';

import type { VeepooModule } from './veepooModule';

/** Null in a build without the module. */
export const watchModule: VeepooModule | null = requireOptionalNativeModule<VeepooModule>('VeepooRing');
