import { AccessibilityInfo } from 'react-native';

/** Has a screen reader say something, wherever its focus is: after what it is saying, or before all else. */
export function announce(words: string, { isUrgent = false } = {}): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(
    words,
    isUrgent ? { priority: 'high' } : { priority: 'low', queue: true },
  );
}
