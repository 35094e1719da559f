import { Linking } from 'react-native';

import { tg } from '@/i18n/translate';

import { showAlert } from './showAlert';

/** A browser has no such page: there the person finds the switch beside the address. */
export const canOpenSettings = 'openSettings' in Linking;

/** Somebody who has closed the settings again knows why. */
export const openSettings = () => void Linking.openSettings().catch(() => {});

/** Says what is missing and, where there is one, shows the way to allow it. Both texts are translated already. */
export function tellToAllow(title: string, text: string): void {
  const way = [
    { text: tg('取消'), style: 'cancel' },
    { text: tg('去设置'), onPress: openSettings },
  ] as const;
  showAlert(title, text, canOpenSettings ? way : undefined);
}
