import { useEffect, type RefObject } from 'react';
import { AccessibilityInfo, type TextInstance } from 'react-native';

/** By then the system has brought its own focus into the new screen. */
const HAS_COME_MS = 700;

/** Leads a screen reader to the title of a new screen. On the way back the system leads it where it was. */
export function useTitleSaid(title: RefObject<TextInstance | null>, words: string): void {
  const hasWords = !!words;
  useEffect(() => {
    if (!hasWords) return;
    const coming = setTimeout(() => {
      if (title.current) AccessibilityInfo.sendAccessibilityEvent(title.current, 'focus');
    }, HAS_COME_MS);
    return () => clearTimeout(coming);
  }, [title, hasWords]);
}
