import { AccessibilityInfo } from 'react-native';

import { inReadersForm } from '@/i18n/dayInFigures';

/** Has a screen reader say something, wherever its focus is: after what it is saying, or before all else. */
export function announce(words: string, { isUrgent = false } = {}): void {
  AccessibilityInfo.announceForAccessibilityWithOptions(
    inReadersForm(words),
    isUrgent ? { priority: 'high' } : { priority: 'low', queue: true },
  );
}
