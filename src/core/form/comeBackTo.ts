import { AccessibilityInfo } from 'react-native';

import type { FieldHandle } from './TextBox';

/** Leads whoever hears the app back to a field; the keyboard stays as it is. */
export function comeBackTo(field: FieldHandle | null): void {
  if (field) AccessibilityInfo.sendAccessibilityEvent(field, 'focus');
}
