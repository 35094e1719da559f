import { useIsFocused } from 'expo-router';
import { useEffect, useEffectEvent } from 'react';
import { BackHandler } from 'react-native';

import { useBackCloses } from './backCloses';

/**
 * The system's way back calls `leave` instead of taking the screen away, unless another one lies above it. Without a
 * `hasWay` within the screen it leaves as usual.
 */
export function useBackLeaves(leave: () => void, hasWay = true): void {
  const isFocused = useIsFocused() && hasWay;
  const press = useEffectEvent(() => {
    leave();
    return true;
  });
  useEffect(() => {
    if (!isFocused) return;
    const listening = BackHandler.addEventListener('hardwareBackPress', () => press());
    return () => listening.remove();
  }, [isFocused]);
  useBackCloses(isFocused, leave);
}
