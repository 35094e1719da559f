import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';

/** Loads again whenever its screen is seen anew: whoever comes back may have measured meanwhile. */
export function useReloadOnFocus(reload: () => Promise<unknown>) {
  const isFocused = useIsFocused();
  const reloadNow = useEffectEvent(() => void reload());
  useEffect(() => {
    if (isFocused) reloadNow();
  }, [isFocused]);
}
