import { I18nManager } from 'react-native';

import { isRtlLanguage } from './languages';

// The platform's own flag changes only with the next start of the app.
let isRtl: boolean | undefined;

/** Turns the layout to the language's reading direction and tells whether that changed anything. */
export function applyLayoutDirection(tag: string): boolean {
  const wantsRtl = isRtlLanguage(tag);
  isRtl ??= I18nManager.isRTL;
  if (isRtl === wantsRtl) return false;
  try {
    // Not forced, it would still follow a phone that is set to Arabic.
    I18nManager.allowRTL(wantsRtl);
    I18nManager.forceRTL(wantsRtl);
  } catch {
    // The texts change all the same; the layout keeps its direction.
    return false;
  }
  isRtl = wantsRtl;
  return true;
}
