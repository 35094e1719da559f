import { create } from 'zustand';

import { layersGone } from './leaving';

/** So long a sheet of the system's still goes down after it has answered. */
const GOES_DOWN_MS = 500;

/** How many of the system's own sheets lie over the app. */
export const useSystemSheets = create<number>(() => 0);
const count = (change: 1 | -1) => useSystemSheets.setState((sheets) => sheets + change, true);

/**
 * Opens what the system itself lays over the app: its album, its files, its ways to share. It comes once the layer has
 * gone that was closed for it: on iOS that one would stay, unseen, and take all touches.
 */
export async function overApp<Answer>(open: () => Promise<Answer>): Promise<Answer> {
  await layersGone();
  count(1);
  try {
    return await open();
  } finally {
    setTimeout(() => count(-1), GOES_DOWN_MS);
  }
}
