import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, type RefObject, type ComponentRef } from 'react';
import type { View } from 'react-native';

import { offsetWhileGrowing } from './offsetWhileGrowing';

type ListRef<T> = RefObject<FlashListRef<T> | null>;

const scrollerOf = <T>(list: ListRef<T>) => list.current?.getScrollableNode() as HTMLElement | undefined;

export function scrollToEnd<T>(list: ListRef<T>, animated: boolean) {
  const scroller = scrollerOf(list);
  scroller?.scroll({ top: scroller.scrollHeight, behavior: animated ? 'smooth' : 'instant' });
}

/** The library reports a new size one frame late: the last line would flicker. */
export function useEndInView<T>(
  list: ListRef<T>,
  isOn: boolean,
  latest?: RefObject<ComponentRef<typeof View> | null>,
) {
  const keep = useEffectEvent(() => {
    const scroller = scrollerOf(list);
    if (!isOn || !scroller) return;
    const { scrollTop: offset, scrollHeight, clientHeight } = scroller;
    const begun = latest?.current as HTMLElement | null | undefined;
    const top = offsetWhileGrowing({
      offset,
      end: scrollHeight - clientHeight,
      latest: begun
        ? offset + begun.getBoundingClientRect().top - scroller.getBoundingClientRect().top
        : undefined,
    });
    if (top > offset) scroller.scroll({ top, behavior: 'instant' });
  });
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
