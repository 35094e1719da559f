import type { FlashListRef } from '@shopify/flash-list';
import type { ComponentRef, RefObject } from 'react';
import type { ScrollView } from 'react-native';

export type ListRef<T> = RefObject<FlashListRef<T> | null>;

export function scrollToEnd<T>(list: ListRef<T>, animated: boolean) {
  // The list's own way to the end takes some steps: an answer would outrun it.
  const scroller = list.current?.getNativeScrollRef() as ComponentRef<typeof ScrollView> | null | undefined;
  scroller?.scrollToEnd({ animated });
}

/** Keeps the last line in view while the content grows or its frame shrinks. Returns what the list needs for it. */
export function useEndInView<T>(list: ListRef<T>, isOn: boolean) {
  const keep = () => isOn && scrollToEnd(list, false);
  return { onContentSizeChange: keep, onLayout: keep };
}
