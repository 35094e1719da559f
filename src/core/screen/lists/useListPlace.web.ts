import type { FlashListRef } from '@shopify/flash-list';
import { useIsFocused } from 'expo-router';
import { useLayoutEffect, useRef, type RefObject } from 'react';

/** So long a list may take to have its height again. */
const MOST_FRAMES = 60;

/** Brings a list back to where it stood: a browser measures what is covered as nothing, and forgets its place. */
export function useListPlace<T>(list: RefObject<FlashListRef<T> | null>): void {
  const isFocused = useIsFocused();
  const place = useRef(0);
  const isCovered = useRef(false);

  useLayoutEffect(() => {
    const keep = ({ target }: Event) => {
      const node = scrollerOf(list);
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
    let frames = 0;
    const settle = () => {
      const node = scrollerOf(list);
      if (isCovered.current && node) {
        node.scrollTop = place.current;
        const isThere = Math.abs(node.scrollTop - place.current) < 2;
        if (!isThere && (frames += 1) < MOST_FRAMES) return void (frame = requestAnimationFrame(settle));
      }
      isCovered.current = false;
    };
    let frame = requestAnimationFrame(settle);
    return () => cancelAnimationFrame(frame);
  }, [isFocused, list]);
}

const scrollerOf = <T>(list: RefObject<FlashListRef<T> | null>) =>
  list.current?.getScrollableNode() as HTMLElement | null | undefined;
