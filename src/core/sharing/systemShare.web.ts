import { setStringAsync } from 'expo-clipboard';

import { showAlert } from '@/core/dialogs/showAlert';
import { tg } from '@/i18n/translate';

import type { SystemShare } from './systemShare';

export async function openSystemShare({ message, title }: SystemShare): Promise<boolean> {
  if (!navigator.share) return offerText(message);
  try {
    await navigator.share({ text: message, title });
    return true;
  } catch (error) {
    // A browser reports a closed sheet as an error.
    if ((error as { name?: string } | null)?.name === 'AbortError') return false;
    throw error;
  }
}

/** Stands in for the sheet where a browser has none: the text can be taken along. */
const offerText = (message: string) =>
  new Promise<boolean>((resolve, reject) => {
    const copy = () =>
      setStringAsync(message).then(
        (isTaken) => (isTaken ? resolve(true) : reject(new Error('Refused'))),
        reject,
      );
    showAlert(tg('分享'), message, [
      { text: tg('取消'), style: 'cancel', onPress: () => resolve(false) },
      { text: tg('复制'), onPress: () => void copy() },
    ]);
  });
