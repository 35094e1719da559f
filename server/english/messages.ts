import type { OwnEnglish } from '../languages/ownTexts';

/** What goes out by message and mail. */
export const MESSAGES_IN_ENGLISH: OwnEnglish = {
  '【澄岚】验证码 {code}，{n} 分钟内有效。': 'ChengLan: your code is {code}. It is valid for {n} minutes.',
  '点击链接完成澄岚注册：{link}': 'Open this link to finish signing up with ChengLan: {link}',
  '点击链接重设澄岚密码：{link}': 'Open this link to set a new ChengLan password: {link}',
};
