import { kv } from '@/core/storage/kv';
import { COMMON_FIGURES } from '@/i18n/languages';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { currentToken, postForReply } from '../accountRequests';

/** The code still to be redeemed for an account: it waits here until a sign-in settles it. */
interface PendingRegisterInvite {
  code: string;
  /** The e-mail address or the phone number that was registered. */
  email: string;
  at: number;
}

const PENDING_KEY = 'register_invite_pending_v1';

export type RegisterInviteCheck = { valid: true; remaining?: number } | { valid: false; message: string };

interface VerifyReply {
  code?: number;
  message?: string;
  data?: {
    valid?: boolean;
    remaining?: number;
    reason?: string;
    releaseAt?: string;
    message?: string;
  };
}

function refusalText({ code, message, data }: VerifyReply): string {
  if (code === 0 && data?.reason === 'NOT_RELEASED') {
    const release = new Date(data.releaseAt ?? NaN);
    return Number.isNaN(release.getTime())
      ? tg('邀请码尚未到发放时间')
      : tpl(tg, '邀请码尚未到发放时间（{time} 后可用）', {
          time: release.toLocaleString(getRuntimeLanguage(), COMMON_FIGURES),
        });
  }
  if (data?.reason === 'USED_UP') return tg('该邀请码的 10 个注册名额已用完，请使用其他邀请码');
  if (data?.reason === 'NOT_FOUND') return tg('邀请码不存在，请检查是否输入有误（区分简繁体与空格）');
  return data?.message || message || tg('邀请码不可用');
}

/** Asks whether an account may be created with this code. */
export async function verifyRegisterInviteCode(input: string): Promise<RegisterInviteCheck> {
  const code = input.trim();
  if (!code) return { valid: false, message: tg('请输入注册邀请码') };
  try {
    const { reply } = await postForReply<VerifyReply>('/invite-codes/verify', { code });
    return reply.code === 0 && reply.data?.valid
      ? { valid: true, remaining: reply.data.remaining }
      : { valid: false, message: refusalText(reply) };
  } catch {
    return { valid: false, message: tg('网络异常，暂时无法校验邀请码，请稍后重试') };
  }
}

async function postRedeem(invite: { code: string; email: string }) {
  const token = await currentToken();
  if (!token) throw new Error('nobody is signed in');
  return postForReply<{ code?: number; message?: string; data?: { ok?: boolean } }>(
    '/invite-codes/redeem',
    { code: invite.code, email: invite.email },
    token,
  );
}

async function keepForLater(code: string, email: string): Promise<void> {
  const pending: PendingRegisterInvite = { code, email, at: Date.now() };
  // The account exists either way; a full store must not stop its owner at the door.
  await kv.set(PENDING_KEY, JSON.stringify(pending)).catch(() => {});
}

/** Consumes the code for the account that has just signed in; what fails waits for the next sign-in. */
export async function redeemRegisterInviteCode(
  input: string,
  account: string,
): Promise<{ ok: boolean; message: string }> {
  const code = input.trim();
  if (!code || !account) return { ok: false, message: tg('缺少邀请码或账号标识') };
  try {
    const { reply } = await postRedeem({ code, email: account.trim() });
    if (reply.code === 0 && reply.data?.ok) return { ok: true, message: tg('邀请码核销成功') };
    await keepForLater(code, account);
    return { ok: false, message: reply.message || tg('邀请码核销失败') };
  } catch {
    await keepForLater(code, account);
    return { ok: false, message: tg('网络异常，邀请码暂未核销') };
  }
}

/** Keeps the code of an account that cannot sign in before its e-mail address is confirmed. */
export async function stashRegisterInvite(input: string, account: string): Promise<void> {
  const code = input.trim();
  const email = account.trim();
  if (code && email) await keepForLater(code, email);
}

function parsePending(text: string): PendingRegisterInvite | undefined {
  try {
    const pending = JSON.parse(text) as PendingRegisterInvite | null;
    return pending?.code && pending.email ? pending : undefined;
  } catch {
    return undefined;
  }
}

/** Tries the waiting code once more; only a server in trouble or out of reach keeps it waiting. */
export async function flushPendingRedeem(): Promise<void> {
  const text = await kv.get(PENDING_KEY).catch(() => null);
  if (text === null) return;

  const pending = parsePending(text);
  if (pending) {
    const answer = await postRedeem(pending).catch(() => undefined);
    const isSettled = answer && (answer.reply.code === 0 || answer.status < 500);
    if (!isSettled) return;
  }
  // What cannot be removed is tried again at the next sign-in.
  await kv.remove(PENDING_KEY).catch(() => {});
}
