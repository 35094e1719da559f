import { Accuracy, getCurrentPositionAsync, watchPositionAsync } from 'expo-location';

import type { Fix } from './whereabouts';

export const findMe = async (): Promise<Fix> =>
  (await getCurrentPositionAsync({ accuracy: Accuracy.Balanced })).coords;

export const endLeftFollowing = async () => {};

export const FOLLOWS_WHEN_LOCKED = false;

export async function followMe(onFix: (fix: Fix) => void, signal: AbortSignal): Promise<void> {
  const watch = await watchPositionAsync({ accuracy: Accuracy.BestForNavigation }, ({ coords }) => {
    if (!signal.aborted) onFix(coords);
  });
  if (signal.aborted) watch.remove();
  else signal.addEventListener('abort', () => watch.remove());
}
