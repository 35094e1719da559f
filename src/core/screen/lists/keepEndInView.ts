import type { FlashListRef } from '@shopify/flash-list';
import { useRef, type ComponentRef, type RefObject } from 'react';
import type { ScrollView, View } from 'react-native';

import { offsetWhileGrowing } from './offsetWhileGrowing';

export type ListRef<T> = RefObject<FlashListRef<T> | null>;

const scrollerOf = <T>(list: ListRef<T>) =>
  list.current?.getNativeScrollRef() as ComponentRef<typeof ScrollView> | null | undefined;

/** The list's own way to the end takes some steps: an answer would outrun it. */
export const scrollToEnd = <T>(list: ListRef<T>, animated: boolean) =>
  scrollerOf(list)?.scrollToEnd({ animated });

/**
 * Keeps the last line in view while the content grows or its frame shrinks, and the beginning of `latest` with it. Returns
 * what the list needs for it.
 */
export function useEndInView<T>(
  list: ListRef<T>,
  isOn: boolean,
  latest?: RefObject<ComponentRef<typeof View> | null>,
) {
  const height = useRef(0);
  const keep = () => {
    if (!isOn) return;
    const scroller = scrollerOf(list);
    const content = scroller?.getInnerViewRef();
    if (!latest?.current || !content) return scrollToEnd(list, false);
    latest.current.measureLayout(content, (_, top) => {
      const { getAbsoluteLastScrollOffset, getWindowSize } = list.current!;
      const offset = getAbsoluteLastScrollOffset();
      const y = offsetWhileGrowing({ offset, end: height.current - getWindowSize().height, latest: top });
      if (y > offset) scroller?.scrollTo({ y, animated: false });
    });
  };
  return {
    onContentSizeChange: (_: number, content: number) => {
      height.current = content;
      keep();
    },
    onLayout: keep,
  };
}
