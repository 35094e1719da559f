import { accountOf, loginOf } from './storeLogin';
import { askStore, malformed, VirozaApiError } from './storeRequest';
import type { StoreAccount } from './storeSession';

export async function requestSmsCode(phone: string, purpose: 'login' | 'register'): Promise<void> {
  await askStore('/store-auth/send-code', { body: { phone, purpose } });
}

type PhoneLogin = { phone: string; code: string; deviceId: string };

export async function loginWithPhone({ phone, code, deviceId }: PhoneLogin) {
  const reply = await askStore('/store-auth/login', { body: { phone, code, device_id: deviceId } });
  const login = loginOf(reply);
  const account = accountOf(reply.account);
  if (!login.session || !account) throw malformed('登录返回格式异常，请联系管理员。');
  return {
    ...login,
    account,
    /** The service has bound this mirror to the store on the way. */
    deviceBound: reply.device_bound === true,
  };
}

type NewStore = { storeName: string; phone: string; code: string };

/** Creates a store. Its owner then logs in with a code of its own. */
export async function register({ storeName, phone, code }: NewStore) {
  const reply = await askStore('/store-auth/register', { body: { store_name: storeName, phone, code } });
  if (!accountOf(reply.account)) throw malformed('注册返回格式异常，请联系管理员。');
  /** The phone number also has an account in the phone app, which now manages the store. */
  return { appLinked: reply.app_linked === true };
}

export async function fetchMe(session: string): Promise<StoreAccount> {
  const account = accountOf((await askStore('/store-auth/me', { session })).account);
  if (!account) throw new VirozaApiError('UNAUTHORIZED', '账号信息读取失败，请重新登录。');
  return account;
}
