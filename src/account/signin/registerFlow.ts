import { tg } from '@/i18n/translate';

import { registrationCode, type AccountForm, type Attempt, type Outcome } from './accountForm';
import { reportLogin } from './loginReport';
import {
  agreeFirst,
  bindPointsInvite,
  inviteMissing,
  refusalOfInvite,
  sendCodeToNewUser,
  signUpByEmail,
} from './newAccount';
import { redeemRegisterInviteCode } from '../invites/registerInvite';

const MOBILE_NUMBER = /^1[3-9]\d{9}$/;

export const requestRegisterCode: Attempt = async (form, auth) => {
  if (!form.phone) return { message: tg('请输入手机号') };
  if (!MOBILE_NUMBER.test(form.phone)) return { message: tg('请输入有效的手机号') };
  const refusal = await refusalOfInvite(registrationCode(form));
  return refusal ? { message: refusal } : sendCodeToNewUser(form, auth);
};

async function enterNewAccount(form: AccountForm, account: string): Promise<Outcome> {
  void reportLogin();
  await redeemRegisterInviteCode(registrationCode(form), account);
  await bindPointsInvite(form.pointsInvite);
  return { isSignedIn: true };
}

export const registerByPhone: Attempt = async (form, auth) => {
  if (!form.isAgreed) return { message: agreeFirst() };
  if (!form.phone || !form.code) return { message: tg('请输入手机号和验证码') };
  if (!registrationCode(form)) return { message: inviteMissing() };

  const { error } = await auth.verifyPhoneOtp(form.phone, form.code);
  return error ? { message: error.message || tg('验证码错误或已过期') } : enterNewAccount(form, form.phone);
};

export const registerByEmail: Attempt = async (form, auth) => {
  if (!form.isAgreed) return { message: agreeFirst() };
  if (!form.email || !form.password || !form.confirmation) return { message: tg('请填写所有字段') };
  if (form.password.length < 6) return { message: tg('密码长度至少为 6 位') };
  if (form.password !== form.confirmation) return { message: tg('两次输入的密码不一致') };

  const refusal = await refusalOfInvite(registrationCode(form));
  if (refusal) return { message: refusal };
  return (await signUpByEmail(form, auth)) ?? enterNewAccount(form, form.email);
};
