import type { VeepooModule } from './veepooModule';
import { createWatchSimulator } from './watchSimulator';

/** A build for a real service names its key. There, pretended devices would get into people's accounts. */
const isLocalBuild = !process.env.EXPO_PUBLIC_AUTH_PUBLIC_KEY;

const watchSimulator = isLocalBuild ? createWatchSimulator() : null;

// Journeys, and whoever tries the app out, set its faults from the browser's console.
if (watchSimulator) Object.assign(globalThis, { watchSimulator });

export const watchModule: VeepooModule | null = watchSimulator;
