import type { NativeScrollEvent } from 'react-native';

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
