import Toast from 'react-native-toast-message';

import { usePrefs } from '@/core/preferences/prefsStore';

export type ToastKind = 'info' | 'success' | 'error';

type ToastMessage = { kind: ToastKind; title: string; text?: string; durationMs?: number };

/** So long one is there to be read before the next takes its place. */
const LEAST_MS = 1200;
let isFreeAt = 0;
/** Elders have more time to read. */
const ELDER_FACTOR = 2;

/** Says something at the edge of the screen that needs no answer. */
export function showToast({ kind, title, text, durationMs = 3000 }: ToastMessage): void {
  const isElder = usePrefs.getState().prefs.appMode === 'elder';
  const visibilityTime = durationMs * (isElder ? ELDER_FACTOR : 1);
  const now = Date.now();
  const waitMs = Math.max(0, isFreeAt - now);
  isFreeAt = now + waitMs + LEAST_MS;
  // Later in any case: a sheet that closes in the same moment must not take the words with it.
  setTimeout(() => Toast.show({ type: kind, text1: title, text2: text, visibilityTime }), waitMs);
}
