import type { FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type RefObject, type ComponentRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, View } from 'react-native';

import { useEndInView } from './keepEndInView';

/** How close to the end counts as being there. */
const NEAR_END = 64;

export type ScrollPosition = { offset: number; visible: number; content: number };

export const positionOf = (scroll: NativeScrollEvent): ScrollPosition => ({
  offset: scroll.contentOffset.y,
  visible: scroll.layoutMeasurement.height,
  content: scroll.contentSize.height,
});

const isNearEnd = ({ offset, visible, content }: ScrollPosition): boolean =>
  content - visible - offset <= NEAR_END;

/**
 * Whether the list follows new content. Only the reader's own way up ends it: content that grows below the last line
 * is no reason, and whoever returns to the end follows again.
 */
export function followsAfter(follows: boolean, before: ScrollPosition, now: ScrollPosition): boolean {
  if (isNearEnd(now)) return true;
  const hasGoneUp = now.offset < before.offset - 1 && now.content >= before.content;
  return follows && !hasGoneUp;
}

/**
 * Keeps the end of a list in view, whatever grows or takes its room, until the reader goes up. Of a long `latest` the
 * beginning stays in view instead.
 */
export function useFollowedEnd<T>(
  list: RefObject<FlashListRef<T> | null>,
  latest?: RefObject<ComponentRef<typeof View> | null>,
) {
  const position = useRef<ScrollPosition>({ offset: 0, visible: 0, content: 0 });
  const [follows, setFollows] = useState(true);
  const onScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = positionOf(nativeEvent);
    setFollows(followsAfter(follows, position.current, now));
    position.current = now;
  };
  return {
    follows,
    follow: () => setFollows(true),
    /** What the list needs for it. */
    followed: { onScroll, scrollEventThrottle: 16, ...useEndInView(list, follows, latest) },
  };
}
