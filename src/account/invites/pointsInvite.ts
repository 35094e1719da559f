import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { currentToken, postForReply } from '../accountRequests';

export type InviteBindResult =
  { ok: true; message: string; welcomeReward: number } | { ok: false; message: string };

interface BindReply {
  success?: boolean;
  message?: string;
  data?: { welcomeReward?: number; inviterReward?: number };
}

/** Binds a friend's blessing code to the signed-in account, which earns both of them points. */
export async function bindInviteCode(input: string): Promise<InviteBindResult> {
  const code = input.trim().toUpperCase();
  if (!code) return { ok: false, message: tg('未填写邀请码') };
  try {
    const token = await currentToken();
    if (!token) return { ok: false, message: tg('登录状态异常，请稍后重试') };

    const { reply } = await postForReply<BindReply>('/fubao/invite/bind', { code }, token);
    if (!reply.success) return { ok: false, message: reply.message || tg('邀请码绑定失败') };

    const { welcomeReward = 0, inviterReward = 0 } = reply.data ?? {};
    if (!welcomeReward)
      return { ok: true, message: tg('已记下邀请人，绑定手机号后双方福气到账'), welcomeReward };
    const message = tpl(tg, '新人礼 +{welcome} 福气已到账，邀请人同步获得 +{inviter} 福气', {
      welcome: welcomeReward,
      inviter: inviterReward,
    });
    return { ok: true, message, welcomeReward };
  } catch {
    return { ok: false, message: tg('网络异常，邀请码暂未生效') };
  }
}
