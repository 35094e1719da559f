import { showToast } from '@/core/dialogs/toast';
import { tg } from '@/i18n/translate';

/** Tells in a few words how something went. */
export const say = (text: string): void => showToast({ kind: 'info', title: tg(text), durationMs: 2000 });
