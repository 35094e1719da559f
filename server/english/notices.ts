import type { OwnEnglish } from '../languages/ownTexts';

/** Notices that name something: the app knows all others as they are. */
export const NOTICES_IN_ENGLISH: OwnEnglish = {
  '您的账号刚刚在「{device}」登录。': 'Your account was just signed in to on “{device}”.',
  'Android设备 {n}': 'Android device {n}',
  '{name} 浏览器': '{name} browser',
  '{name} 浏览器 {n}': '{name} browser {n}',
};
