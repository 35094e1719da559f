import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake';
import { useEffect, useId } from 'react';

/** Keeps the device's screen on for as long as the component is there, where the device allows it. */
export function useStayAwake() {
  const tag = useId();
  useEffect(() => {
    activateKeepAwakeAsync(tag).catch(() => {});
    return () => void deactivateKeepAwake(tag).catch(() => {});
  }, [tag]);
}
