import { requireOptionalNativeModule } from 'expo';

import type { ScaleModule } from './bodyScaleModule';

/** Null in a build without the module. */
export const scaleModule: ScaleModule | null = requireOptionalNativeModule<ScaleModule>('BodyScale');
