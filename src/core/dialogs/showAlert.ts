// The one place that may use it: here it is the phone's own dialog.
// eslint-disable-next-line no-restricted-imports
import { Alert, Platform } from 'react-native';

import { inReadersForm } from '@/i18n/dayInFigures';

import { buttonsOf, queueAlert, wayOutOf, type AlertButton } from './alertQueue';

/** Android's own dialog drops every button after the third. */
const MOST_BUTTONS = Platform.select({ android: 3, default: Infinity });

/** Tells or asks something that cannot wait. Several wait for one another. */
export function showAlert(title: string, message?: string, buttons?: readonly AlertButton[]): void {
  const all = buttonsOf(buttons);
  if (all.length > MOST_BUTTONS) return queueAlert(title, message, all);
  const wayOut = wayOutOf(all);
  Alert.alert(inReadersForm(title), message && inReadersForm(message), [...all], {
    cancelable: !!wayOut,
    onDismiss: wayOut?.onPress,
  });
}
