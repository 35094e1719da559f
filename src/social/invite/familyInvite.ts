import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { tpl } from '@/i18n/tpl';

/** Opens the user's family to whoever scans this code within a day. */
export const FAMILY_INVITATION = ownResource(['family-invitation'], () =>
  callServer<{ code: string }>('life-archive/family/invitation', { method: 'POST' }),
);

/** What a relative scans: whose family it is, and that they were shown it. */
export type FamilyInviteQr = `澄岚家庭邀请:v2:${string}`;

export const familyInviteQr = (code: string): FamilyInviteQr => `澄岚家庭邀请:v2:${code}`;

export const buildInviteMessage = (t: (text: string) => string, code?: string): string =>
  code
    ? tpl(
        t,
        '我正在使用澄岚APP管理全家健康。下载注册时填写我的祝福语邀请码「{code}」，就能领取新人礼福气，快来和我一起澄岚吧！',
        { code },
      )
    : t('我正在使用澄岚APP管理全家健康，快来和我一起澄岚吧！');
