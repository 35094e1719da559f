import { tg } from '@/i18n/translate';

import { RINGS_WHILE_OPEN_ONLY } from './systemNotices';

/** What has to be known of reminders on this device, if there is anything. */
export const limitOfReminders = (): string =>
  RINGS_WHILE_OPEN_ONLY
    ? tg('浏览器里的提醒只在这个页面开着时响。吃药这样误不得的事，请用手机 App 或闹钟。')
    : '';

/** A promise to remind, with its limit. */
export const withLimit = (promise: string): string =>
  [promise, limitOfReminders()].filter(Boolean).join('\n\n');
