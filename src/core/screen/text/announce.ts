import { AccessibilityInfo } from 'react-native';

import { inReadersForm } from '@/i18n/dayInFigures';

let isFreeAt = 0;

/** The reader's focus moves in so long: that cuts off whatever is being said, and nothing begins before. */
export const waitForFocus = (ms: number): void => void (isFreeAt = Date.now() + ms);

/** Has a screen reader say something, wherever its focus is: after what it is saying, or before all else. */
export function announce(words: string, { isUrgent = false } = {}): void {
  const reader = AccessibilityInfo;
  const say = () =>
    reader.announceForAccessibilityWithOptions(
      inReadersForm(words),
      isUrgent ? { priority: 'high' } : { priority: 'low', queue: true },
    );
  // A title that comes in the same moment may come after it.
  queueMicrotask(() => {
    const ms = isFreeAt - Date.now();
    if (ms > 0) setTimeout(say, ms);
    else say();
  });
}
