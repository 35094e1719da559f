import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useRef, type RefObject } from 'react';

/** Brings a list back to where it stood: a browser measures what is covered as nothing, and forgets its place. */
export function useListPlace<T>(list: RefObject<FlashListRef<T> | null>): void {
  const isFocused = useIsFocused();
  const place = useRef(0);
  const isCovered = useRef(false);

  useLayoutEffect(() => {
    const keep = ({ target }: Event) => {
      const node = list.current?.getScrollableNode() as HTMLElement | null | undefined;
      if (!node || target !== node || node.clientHeight === 0) return;
      // It comes back at its top, before its screen is told of it and anything is drawn.
      if (isCovered.current) node.scrollTop = place.current;
      else place.current = node.scrollTop;
    };
    // The list itself may come later.
    document.addEventListener('scroll', keep, true);
    return () => document.removeEventListener('scroll', keep, true);
  }, [list]);

  useLayoutEffect(() => {
    if (!isFocused) {
      isCovered.current = true;
      return;
    }
    const frame = requestAnimationFrame(() => (isCovered.current = false));
    return () => cancelAnimationFrame(frame);
  }, [isFocused]);
}
