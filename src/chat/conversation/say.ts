import { showToast } from '@/core/dialogs/toast';

/** Tells in a few words how something went. */
export const say = (text: string): void => showToast({ kind: 'info', title: text, durationMs: 2000 });
