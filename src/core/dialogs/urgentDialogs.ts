import { useEffect } from 'react';
import { create } from 'zustand';

const useCount = create<number>(() => 0);

/** Whether something is on the screen that nothing else may cover: what opens by itself waits. */
export const useIsSomethingUrgent = (): boolean => useCount((count) => count > 0);

/** For a dialog that somebody's health may depend on. */
export function useStaysOnTop(isOpen: boolean): void {
  useEffect(() => {
    if (!isOpen) return;
    useCount.setState(useCount.getState() + 1, true);
    return () => useCount.setState(useCount.getState() - 1, true);
  }, [isOpen]);
}
