import type { AuthResult } from '@/core/session/AuthProvider';
import { tg } from '@/i18n/translate';

import { registrationCode, type AccountForm, type Attempt, type Outcome } from './accountForm';
import { reportLogin } from './loginReport';
import {
  agreeFirst,
  bindPointsInvite,
  refusalOfInvite,
  sendCodeToNewUser,
  signUpByEmail,
} from './newAccount';
import { flushPendingRedeem, redeemRegisterInviteCode } from '../invites/registerInvite';

/** What the service itself said; the page's next step depends on it. */
const CAUSES = {
  wrongCredentials: /invalid login credentials/i,
  unknownPhone: /signups not allowed|unregistered|user not found/i,
  tooFrequent: /only request this after|rate limit|too many/i,
};

const isCausedBy = (error: NonNullable<AuthResult['error']>, cause: keyof typeof CAUSES) =>
  CAUSES[cause].test(error.originalMessage || error.message);

export const requestLoginCode: Attempt = async (form, auth) => {
  if (!form.phone) return { message: tg('请输入手机号') };
  if (form.createsAccount) {
    const refusal = await refusalOfInvite(registrationCode(form));
    return refusal ? { message: refusal } : sendCodeToNewUser(form, auth);
  }

  const { error } = await auth.signInWithPhone(form.phone, { shouldCreateUser: false });
  if (!error) return { form: { isCodeSent: true, asksPointsInvite: false } };
  if (isCausedBy(error, 'unknownPhone')) {
    return {
      message: tg('该手机号尚未注册：请先填写下方「注册邀请码」（必填），再点一次获取验证码'),
      form: { createsAccount: true, asksPointsInvite: true },
    };
  }
  if (isCausedBy(error, 'tooFrequent')) return { message: tg('发送过于频繁，请稍后再试') };
  return { message: error.message || tg('验证码发送失败') };
};

async function enterApp(form: AccountForm): Promise<Outcome> {
  void reportLogin();
  void flushPendingRedeem();
  await bindPointsInvite(form.pointsInvite);
  return { isSignedIn: true };
}

export const loginByPhone: Attempt = async (form, auth) => {
  if (!form.isAgreed) return { message: agreeFirst() };
  if (!form.phone || !form.code) return { message: tg('请输入手机号和验证码') };

  const { error } = await auth.verifyPhoneOtp(form.phone, form.code);
  if (error) return { message: error.message || tg('登录失败') };

  if (form.createsAccount && registrationCode(form)) {
    await redeemRegisterInviteCode(registrationCode(form), form.phone);
  }
  return enterApp(form);
};

export const loginByEmail: Attempt = async (form, auth) => {
  if (!form.isAgreed) return { message: agreeFirst() };
  if (!form.email || !form.password) return { message: tg('请输入邮箱和密码') };

  const { error } = await auth.signInWithEmail(form.email, form.password);
  if (!error) return enterApp(form);
  if (!isCausedBy(error, 'wrongCredentials')) return { message: error.message || tg('登录失败') };
  if (!form.createsAccount) {
    return {
      message: tg('该邮箱未注册或密码不正确；首次使用请填写下方注册邀请码，即可直接注册并登录'),
      form: { createsAccount: true },
    };
  }

  const refusal = await refusalOfInvite(registrationCode(form));
  if (refusal) return { message: refusal };
  const ending = await signUpByEmail(form, auth);
  if (ending) return ending;
  await redeemRegisterInviteCode(registrationCode(form), form.email);
  return enterApp(form);
};
