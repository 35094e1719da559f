import { countAttempts } from '../accounts/attempts';
import { messageWords } from '../accounts/messageWords';
import { openProofs } from '../accounts/proofs';
import type { Area, Call } from '../core/area';
import { presentNetwork } from '../core/caller';
import { refuse } from '../core/refuse';
import { startStoreSession, storeOf } from '../stores/storeSessions';
import { accountOf, createStore, storeAccount, storeByPhone } from '../stores/stores';

/** Whoever signs in learns that a number has no store yet. Whoever asks for a hundred learns nothing more. */
const withoutStore = countAttempts({ most: 100, forgetAfterMs: 10 * 60_000 });

export default {
  async 'POST /send-code'(call) {
    const phone = phoneIn(call);
    const proofs = openProofs(call);
    const isUnknown = call.body.purpose !== 'register' && !storeByPhone(call.records, phone);
    if (isUnknown && withoutStore.take(presentNetwork())) refuse(400, NO_STORE);
    const seconds = proofs.secondsToWait('code', phone);
    if (seconds) refuse(429, `验证码已发送，请 ${seconds} 秒后再试。`);
    if (!isUnknown) proofs.sendCode(phone, await messageWords(call.header));
    return {};
  },

  'POST /login'(call) {
    const phone = phoneIn(call);
    const deviceId = textIn(call, 'device_id', '缺少设备编号');
    takeCode(call, phone);
    const store = storeByPhone(call.records, phone) ?? refuse(400, NO_STORE);
    const tokens = startStoreSession(call.records, { storeId: store.id, deviceId });
    return { ...tokens, account: accountOf(store), device_bound: true };
  },

  'POST /register'(call) {
    const { records, accounts } = call;
    const phone = phoneIn(call);
    const storeName = textIn(call, 'store_name', '请填写门店名称').slice(0, 40);
    takeCode(call, phone);
    if (storeByPhone(records, phone)) {
      const refusal = { code: 'STORE_PHONE_EXISTS', msg: '该手机号已有门店，请直接登录。' };
      return Response.json(refusal, { status: 409 });
    }
    const store = createStore(records, { store_name: storeName, phone });
    return { account: accountOf(store), app_linked: !!accounts.byPhone(phone) };
  },

  'GET /me': (call) => ({ account: storeAccount(call.records, storeOf(call).id) }),
} satisfies Area;

function textIn({ body }: Call, field: string, complaint: string): string {
  const text = typeof body[field] === 'string' ? body[field].trim() : '';
  return text || refuse(400, complaint);
}

function phoneIn(call: Call): string {
  const phone = textIn(call, 'phone', '请填写手机号');
  return /^1[3-9]\d{9}$/.test(phone) ? phone : refuse(400, '请输入正确的 11 位手机号');
}

const NO_STORE = '该手机号还没有门店，请先注册门店。';

function takeCode(call: Call, phone: string) {
  const isRight = openProofs(call).takeCode(phone, textIn(call, 'code', '请填写验证码'));
  if (!isRight) refuse(400, '验证码不正确或已过期，请重新获取。');
}
