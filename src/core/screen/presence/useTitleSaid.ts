import { useEffect, type RefObject } from 'react';
import { AccessibilityInfo, type TextInstance } from 'react-native';

import { waitForFocus } from '../text/announce';

/** By then the system has brought its own focus into the new screen. */
const HAS_COME_MS = 700;
/** The title has begun: what is announced now comes after it, or in its place. */
const HAS_BEGUN_MS = 400;

/** Leads a screen reader to the title of a new screen. On the way back the system leads it where it was. */
export function useTitleSaid(title: RefObject<TextInstance | null>, words: string): void {
  const hasWords = !!words;
  useEffect(() => {
    if (!hasWords) return;
    waitForFocus(HAS_COME_MS + HAS_BEGUN_MS);
    const coming = setTimeout(() => {
      if (title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    }, HAS_COME_MS);
    return () => clearTimeout(coming);
  }, [title, hasWords]);
}
