import type { OwnEnglish } from '../languages/ownTexts';

/** Notices that name something: the app knows all others as they are. */
export const NOTICES_IN_ENGLISH: OwnEnglish = {
  '版本更新 {version}': 'Update {version}',
  '您的账号刚刚在「{device}」登录。': 'Your account was just signed in to on “{device}”.',
  '如果不是您本人，请到「设置 → 登录与操作日志」点「这不是我」，并尽快修改密码。':
    'If it wasn’t you, tap “This Wasn’t Me” in “Settings → Login & Activity Log” and change your password soon.',
  'Android设备 {n}': 'Android device {n}',
  '{name} 浏览器': '{name} browser',
  '{name} 浏览器 {n}': '{name} browser {n}',
};
