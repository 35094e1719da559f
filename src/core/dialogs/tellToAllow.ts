import { Linking } from 'react-native';

import { tg } from '@/i18n/translate';

import { showAlert } from './showAlert';

/** A browser has no such page: there the person finds the switch beside the address. */
export const canOpenSettings = 'openSettings' in Linking;

/** How to allow something: what a phone says of its settings, or the browser's own switch. */
export const wayToAllow = (onPhone: string): string =>
  canOpenSettings ? onPhone : tg('浏览器没有允许。点一下地址栏旁边的图标，允许后再试一次。');

/** Somebody who has closed the settings again knows why. */
export const openSettings = () => void Linking.openSettings().catch(() => {});

/** Says what is missing and shows the way to allow it: a phone has a page for that. Both texts are translated already. */
export function tellToAllow(title: string, text: string): void {
  const way = [
    { text: tg('取消'), style: 'cancel' },
    { text: tg('去设置'), onPress: openSettings },
  ] as const;
  showAlert(title, wayToAllow(text), canOpenSettings ? way : undefined);
}
