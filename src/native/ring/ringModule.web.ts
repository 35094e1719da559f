import type { ChipletRing } from './chipletRing';
import { createRingSimulator } from './simulator/ringSimulator';

/** A build for a real service names its key. There, pretended readings would go into people's archives. */
const isLocalBuild = !process.env.EXPO_PUBLIC_AUTH_PUBLIC_KEY;

const ringSimulator = isLocalBuild ? createRingSimulator() : null;

// Journeys, and whoever tries the app out, set its faults from the browser's console.
if (ringSimulator) Object.assign(globalThis, { ringSimulator });

export const ringModule: ChipletRing | null = ringSimulator;
