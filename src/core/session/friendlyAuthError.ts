import { zh } from '@/i18n/zh';

/** An error whose message is for the user; `originalMessage` holds what the service said. */
export type FriendlyAuthError = Error & { originalMessage?: string };

const UNKNOWN = zh('操作失败，请稍后重试');

/** The first row whose pattern occurs in the service's message speaks. */
const TEXTS: readonly (readonly [pattern: RegExp, text: string])[] = zh([
  [/unable to get sms provider/i, '短信服务开小差了，请稍后重试，或切换到邮箱注册'],
  [/sms (send|sending) (failed|error)/i, '验证码发送失败，请稍后重试'],
  [/error sending sms/i, '验证码发送失败，请稍后重试'],
  [/status code returned from hook|sms hook|send-sms/i, '验证码发送失败，请稍后再试，或改用邮箱注册'],
  [/unsupported phone|invalid phone/i, '手机号格式不正确或暂不支持该号段'],
  [/unable to validate email/i, '请输入有效的邮箱'],
  [/phone not found|user not found/i, '该手机号尚未注册，请先注册'],
  [/rate limit/i, '操作太频繁了，请稍等片刻再试'],
  [/only request this after|try again after/i, '请求太频繁，请稍后再获取验证码'],
  [/signups not allowed/i, '当前暂未开放注册，请联系客服'],
  [/user already registered/i, '该账号已注册，请直接登录'],
  [/invalid login credentials/i, '账号或密码不正确'],
  [/email not confirmed/i, '邮箱尚未验证，请先查收验证邮件'],
  [/invalid credentials/i, '账号或密码不正确'],
  // The service does not say which: most codes are mistyped.
  [/token has expired or is invalid/i, '验证码错误或已过期'],
  [/token has expired|otp has expired|otp expired/i, '验证码已过期，请重新获取'],
  [/otp disabled|email address[^]*not confirmed/i, '验证方式未启用，请联系客服'],
  [/over request limit|captcha/i, '请求过于频繁，请稍后再试'],
  [/database error|database unexpected/i, '系统繁忙，请稍后重试'],
  [/unexpected failure|unexpected error/i, '系统繁忙，请稍后重试'],
  [/requires reauthentication/i, '重置链接已过期或无效，请重新获取重置邮件'],
  [/network request failed|fetch failed|failed to fetch/i, '网络连接失败，请检查网络后重试'],
]);

export function friendlyAuthError(error: unknown): FriendlyAuthError {
  if (!(error instanceof Error)) return new Error(UNKNOWN);
  const { message } = error;
  const text = TEXTS.find(([pattern]) => pattern.test(message))?.[1];
  if (!text && (!message || /[\u4e00-\u9fff]/.test(message))) return error;
  return Object.assign(new Error(text ?? UNKNOWN, { cause: error }), { originalMessage: message });
}
