import { tpl } from '@/i18n/tpl';

/** What a relative scans: whose family it is. The service knows how long that is an invitation. */
export type FamilyInviteQr = `澄岚家庭邀请:v2:${string}`;

export const familyInviteQr = (userId: string): FamilyInviteQr => `澄岚家庭邀请:v2:${userId}`;

export const buildInviteMessage = (t: (text: string) => string, code?: string): string =>
  code
    ? tpl(
        t,
        '我正在使用澄岚APP管理全家健康。下载注册时填写我的祝福语邀请码「{code}」，即可加入我的家庭健康档案，还可领取新人礼福气，快来和我一起澄岚吧！',
        { code },
      )
    : t('我正在使用澄岚APP管理全家健康，快来和我一起澄岚吧！');
