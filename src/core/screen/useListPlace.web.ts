import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useLayoutEffect, type RefObject } from 'react';

/** Brings a list back to where it stood: a browser measures what is covered as nothing, and forgets its place. */
export function useListPlace<T>(list: RefObject<FlashListRef<T> | null>): void {
  const isFocused = useIsFocused();
  useLayoutEffect(() => {
    const offset = isFocused && list.current?.getAbsoluteLastScrollOffset();
    if (!offset) return;
    // Once the list has its height again, and before anybody sees it.
    const frame = requestAnimationFrame(() => list.current?.scrollToOffset({ offset, animated: false }));
    return () => cancelAnimationFrame(frame);
  }, [isFocused, list]);
}
