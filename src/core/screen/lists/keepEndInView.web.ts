import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, type RefObject } from 'react';

type ListRef<T> = RefObject<FlashListRef<T> | null>;

const scrollerOf = <T>(list: ListRef<T>) => list.current?.getScrollableNode() as HTMLElement | undefined;

export function scrollToEnd<T>(list: ListRef<T>, animated: boolean) {
  const scroller = scrollerOf(list);
  scroller?.scroll({ top: scroller.scrollHeight, behavior: animated ? 'smooth' : 'instant' });
}

/** The library reports a new size one frame late: the last line would flicker. */
export function useEndInView<T>(list: ListRef<T>, isOn: boolean) {
  const keep = useEffectEvent(() => isOn && scrollToEnd(list, false));
  useEffect(() => {
    const scroller = scrollerOf(list);
    if (!scroller) return;
    const watching = new ResizeObserver(() => keep());
    watching.observe(scroller);
    watching.observe(scroller.firstElementChild!);
    return () => watching.disconnect();
  }, [list]);
  return {};
}
