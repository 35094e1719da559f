import type { ScaleModule } from './bodyScaleModule';
import { createScaleSimulator } from './scaleSimulator';

/** A build for a real service names its key. There, pretended weights would go into people's archives. */
const isLocalBuild = !process.env.EXPO_PUBLIC_AUTH_PUBLIC_KEY;

const scaleSimulator = isLocalBuild ? createScaleSimulator() : null;

// Journeys, and whoever tries the app out, set its faults from the browser's console.
if (scaleSimulator) Object.assign(globalThis, { scaleSimulator });

export const scaleModule: ScaleModule | null = scaleSimulator;
