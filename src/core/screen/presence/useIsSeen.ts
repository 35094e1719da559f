import { useIsFocused } from 'expo-router';

import { useIsAppOpen } from './useIsAppOpen';

/** Whether somebody may be looking at this screen: it is in front, and so is the app. */
export function useIsSeen(): boolean {
  const isInFront = useIsFocused();
  return useIsAppOpen() && isInFront;
}
