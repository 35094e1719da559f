import { tellIfWanted } from '../core/notices';
import type { OwnRecords } from '../core/records';

/** What was done to somebody's account or data: whoever did not do it themselves has to hear of it. */
export const tellOfSafety = (own: OwnRecords, title: string, text: string) =>
  tellIfWanted(own, 'system/security', { title, summary: text, content: text, sender: '安全中心' });

export const tellOfNewPassword = (own: OwnRecords) =>
  tellOfSafety(own, '登录密码已修改', '其他设备已退出登录。如果不是您本人操作，请马上用「忘记密码」重设。');
