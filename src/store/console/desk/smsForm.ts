import { loginWithPhone, register, requestSmsCode } from '@/store/account/storeAccount';
import { reloadStoreLink } from '@/store/account/storeLink';
import { noteStaff } from '@/store/account/staffPresence';
import { setSession } from '@/store/account/storeLogin';
import { VirozaApiError } from '@/store/account/storeRequest';
import { getDeviceId } from '@/store/account/storeSession';

export interface SmsForm {
  mode: 'login' | 'register';
  storeName: string;
  phone: string;
  code: string;
  /** When the last code was sent, in milliseconds; 0 while another may be asked for. */
  codeSentAt: number;
}

export const EMPTY_FORM: SmsForm = { mode: 'login', storeName: '', phone: '', code: '', codeSentAt: 0 };

/** What a step says to the staff, and what it changes in the form. */
type Outcome = { notice?: string; form: Partial<SmsForm> };

const RESEND_MS = 60_000;

export const secondsToWait = ({ codeSentAt }: SmsForm, now: Date) =>
  Math.max(0, Math.min(60, Math.ceil((codeSentAt + RESEND_MS - now.getTime()) / 1000)));

export async function sendCode({ mode, phone }: SmsForm): Promise<Outcome> {
  await requestSmsCode(phoneOf(phone), mode);
  return { notice: '验证码已发送，5 分钟内有效', form: { codeSentAt: Date.now() } };
}

export function submit(form: SmsForm): Promise<Outcome> {
  return form.mode === 'login' ? logIn(form) : createStore(form);
}

async function logIn({ phone, code }: SmsForm): Promise<Outcome> {
  const proof = { phone: phoneOf(phone), code: codeOf(code) };
  const deviceId = await getDeviceId();
  const { deviceBound, ...login } = await loginWithPhone({ ...proof, deviceId });
  await setSession({ ...login, deviceId, at: Date.now() });
  noteStaff();
  await reloadStoreLink();
  return {
    notice: deviceBound ? '已登录，并已把本机绑定到门店' : undefined,
    form: { code: '', codeSentAt: 0 },
  };
}

/** The new store logs in with a code of its own. */
async function createStore({ storeName, phone, code }: SmsForm): Promise<Outcome> {
  const toLogin: Partial<SmsForm> = { mode: 'login', code: '', codeSentAt: 0 };
  const name = storeName.trim() || reject('请填写门店名称');
  const store = { storeName: name, phone: phoneOf(phone), code: codeOf(code) };
  try {
    const { appLinked } = await register(store);
    const notice = appLinked
      ? '门店已创建，已与你手机上的澄岚 APP 账号打通；请获取验证码完成登录'
      : '门店已创建，请获取验证码完成登录（同号澄岚 APP 之后可扫码登录本店）';
    return { notice, form: toLogin };
  } catch (error) {
    const isKnown = error instanceof VirozaApiError && error.serverCode === 'STORE_PHONE_EXISTS';
    if (!isKnown) throw error;
    return { notice: '该手机号已有门店，请获取验证码直接登录', form: toLogin };
  }
}

const phoneOf = (text: string) =>
  /^1[3-9]\d{9}$/.exec(text.trim())?.[0] ?? reject('请输入正确的 11 位手机号');
const codeOf = (text: string) => /^\d{6}$/.exec(text.trim())?.[0] ?? reject('请输入 6 位短信验证码');

function reject(hint: string): never {
  throw new VirozaApiError('BAD_REQUEST', hint);
}
