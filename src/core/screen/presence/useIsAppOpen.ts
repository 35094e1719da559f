import { useSyncExternalStore } from 'react';
import { AppState } from 'react-native';

/** Whether the app is on the screen. A call or a notice that lies over it for a moment does not count. */
export const useIsAppOpen = (): boolean =>
  useSyncExternalStore(followApp, () => AppState.currentState !== 'background');

function followApp(onChange: () => void) {
  const following = AppState.addEventListener('change', onChange);
  return () => following.remove();
}
