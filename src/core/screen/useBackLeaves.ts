import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

import { useBackCloses } from './backCloses';

/** The system's way back calls `leave` instead of taking the screen away. */
export function useBackLeaves(leave: () => void): void {
  const press = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => {
    const listening = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => listening.remove();
  }, []);
  useBackCloses(true, leave);
}
