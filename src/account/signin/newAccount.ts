import { showToast } from '@/core/dialogs/toast';
import { tg } from '@/i18n/translate';

import {
  registrationCode,
  type AccountForm,
  type Attempt,
  type AuthOperations,
  type Outcome,
} from './accountForm';
import { bindInviteCode } from '../invites/pointsInvite';
import { stashRegisterInvite, verifyRegisterInviteCode } from '../invites/registerInvite';

export const agreeFirst = () => tg('请先阅读并勾选同意《用户协议》和《隐私政策》');
export const inviteMissing = () => tg('请输入注册邀请码（四个汉字，如「澄岚问道」）');

/** Why no account may be created with this registration invite code; nothing when it may. */
export async function refusalOfInvite(code: string): Promise<string | undefined> {
  if (!code.trim()) return inviteMissing();
  const check = await verifyRegisterInviteCode(code);
  return check.valid ? undefined : check.message;
}

export const sendCodeToNewUser: Attempt = async (form, auth) => {
  const { error } = await auth.signInWithPhone(form.phone, { shouldCreateUser: true });
  return error ? { message: error.message || tg('验证码发送失败') } : { form: { isCodeSent: true } };
};

/** Creates the e-mail account; resolves to what to tell its owner, or to nothing when they are signed in. */
export async function signUpByEmail(form: AccountForm, auth: AuthOperations): Promise<Outcome | undefined> {
  const { error, needsEmailConfirmation, hasSession } = await auth.signUpWithEmail(form.email, form.password);
  if (error) return { message: error.message || tg('注册失败') };
  if (needsEmailConfirmation) {
    await stashRegisterInvite(registrationCode(form), form.email);
    return { message: tg('注册成功，请查看邮箱完成验证'), isDone: true };
  }
  // The service hides whether an address is taken: it reports success and creates nothing.
  return hasSession ? undefined : { message: tg('邮箱或密码不正确，请确认后重试') };
}

/** Binds the friend's code that was entered or came with the link, and says how that went. */
export async function bindPointsInvite(code: string): Promise<void> {
  if (!code.trim()) return;
  const { ok, message } = await bindInviteCode(code);
  if (ok) showToast({ kind: 'success', title: tg('福气邀请码已绑定'), text: message, durationMs: 2600 });
  else showToast({ kind: 'info', title: tg('福气邀请码未绑定，可稍后在「vizi」页重试'), durationMs: 2600 });
}
