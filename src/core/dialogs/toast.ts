import Toast from 'react-native-toast-message';

export type ToastKind = 'info' | 'success' | 'error';

type ToastMessage = { kind: ToastKind; title: string; text?: string; durationMs?: number };

/** Says something at the top of the screen that needs no answer. */
export function showToast({ kind, title, text, durationMs = 3000 }: ToastMessage): void {
  // A sheet that closes in the same moment must not take the words with it.
  setTimeout(() =>
    Toast.show({ type: kind, text1: title, text2: text, position: 'top', visibilityTime: durationMs }),
  );
}
