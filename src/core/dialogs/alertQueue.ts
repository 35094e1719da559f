import { create } from 'zustand';

import { tg } from '@/i18n/translate';

export type AlertButton = {
  text: string;
  style?: 'default' | 'cancel' | 'destructive';
  onPress?: () => void;
};

export type QueuedAlert = { id: number; title: string; message?: string; buttons: readonly AlertButton[] };

/** The dialogs that we draw ourselves, one after the other. */
export const useAlertQueue = create<{ alerts: readonly QueuedAlert[] }>(() => ({ alerts: [] }));

let lastId = 0;

export function queueAlert(title: string, message?: string, buttons?: readonly AlertButton[]): void {
  const alert = { id: ++lastId, title, message, buttons: buttonsOf(buttons) };
  useAlertQueue.setState(({ alerts }) => ({ alerts: [...alerts, alert] }));
}

export const dropFirstAlert = () => useAlertQueue.setState(({ alerts }) => ({ alerts: alerts.slice(1) }));

export const buttonsOf = (buttons: readonly AlertButton[] = []) =>
  buttons.length > 0 ? buttons : [{ text: tg('好的') }];

/** What Escape and the back key press: the way out, where there is one. */
export const wayOutOf = (buttons: readonly AlertButton[]) =>
  buttons.length === 1 ? buttons[0] : buttons.find(({ style }) => style === 'cancel');
