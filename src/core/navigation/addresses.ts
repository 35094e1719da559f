import { Linking } from 'react-native';

import { showToast } from '@/core/dialogs/toast';
import { tg } from '@/i18n/translate';

import { openApp } from './openApp';

/** What could run or read something here instead of opening it elsewhere. */
const REFUSED = ['javascript', 'data', 'vbscript', 'file', 'blob', 'intent'];

const schemeOf = (url: string) => /^([a-z][a-z0-9+.-]*):/i.exec(url.trim())?.[1].toLowerCase();

export const isWebAddress = (url: string): boolean => /^https?$/.test(schemeOf(url) ?? '');

/** The address of a page, or of something that another app opens. */
export function isOpenable(url: string): boolean {
  const scheme = schemeOf(url);
  return !!scheme && !REFUSED.includes(scheme);
}

/** Hands an address that somebody else gave to the system. */
export const openWebAddress = (url: string): Promise<void> => open(url, isWebAddress);
export const openOutside = (url: string): Promise<void> => open(url, isOpenable);

async function open(url: string, isAllowed: (url: string) => boolean) {
  try {
    if (!isAllowed(url)) throw new Error('The address is none to be opened.');
    await Linking.openURL(url.trim());
  } catch {
    showToast({ kind: 'error', title: tg('无法打开该链接') });
  }
}

type Opened = 'launched' | 'web' | 'no-app';

/** Goes to another app, or to its page where that is not installed. */
export async function openAppOrPage({ app, page }: { app?: string; page: string }): Promise<Opened> {
  if (app && (await openApp(app))) return 'launched';
  return Linking.openURL(page).then<Opened, Opened>(
    () => 'web',
    () => 'no-app',
  );
}
