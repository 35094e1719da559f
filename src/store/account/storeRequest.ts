import { entryIn } from '@/almanac/entryIn';
import { API } from '@/core/config/deployment';
import { openEnvelope } from '@/core/requests/envelope';
import { exchange } from '@/core/requests/exchange';
import { fieldsOf, textOf, type Fields } from '@/core/requests/replyFields';

type ErrorCode =
  'NOT_READY' | 'SMS_NOT_READY' | 'BAD_REQUEST' | 'CONFLICT' | 'UNAUTHORIZED' | 'DEVICE_NOT_BOUND' | 'SERVER';

/** What the store service refused, in words for the staff. */
export class VirozaApiError extends Error {
  override name = 'VirozaApiError';
  readonly code: ErrorCode;
  readonly hint: string;
  /** The service's own code, where a screen does more than show the hint. */
  readonly serverCode: string | undefined;

  constructor(code: ErrorCode, hint: string, serverCode?: string) {
    super(hint);
    this.code = code;
    this.hint = hint;
    this.serverCode = serverCode;
  }
}

type Verdict = {
  code: ErrorCode;
  hint: string;
  /** The hint stands whatever the service says. */
  isFixed?: true;
};

const each = (keys: (string | number)[], verdict: Verdict) =>
  Object.fromEntries(keys.map((key) => [key, verdict]));

const NOT_DEPLOYED: Verdict = {
  code: 'NOT_READY',
  hint: '门店服务尚未在当前环境上线，请联系管理员开通后再试。',
};

const BY_SERVER_CODE: Record<string, Verdict | undefined> = {
  SMS_CHANNEL_NOT_CONFIGURED: {
    code: 'SMS_NOT_READY',
    hint: '短信通道未配置，请联系管理员开通。',
    isFixed: true,
  },
  ...each(
    [
      'STORE_SMS_COOLDOWN',
      'STORE_SMS_DAILY_LIMIT',
      'STORE_SMS_PROVIDER_LIMIT',
      'STORE_CODE_ATTEMPTS',
      'STORE_CODE_ALREADY_USED',
    ],
    { code: 'BAD_REQUEST', hint: '操作过于频繁，请稍后再试。' },
  ),
  ...each(['STORE_MEMBER_REQUIRED', 'STORE_CHOICE_REQUIRED', 'STORE_MEMBER_FORBIDDEN', 'STORE_LAST_OWNER'], {
    code: 'CONFLICT',
    hint: '你还没有门店归属，请先在 APP 里创建或加入门店。',
  }),
  VIROZA_DEVICE_ALREADY_BOUND: {
    code: 'CONFLICT',
    hint: '这台设备已绑定到其他门店，请先在原门店解绑。',
  },
  VIROZA_TICKET_NOT_CONFIRMED: { code: 'CONFLICT', hint: 'APP 尚未确认，请稍候再试。' },
  STORE_DEVICE_NOT_FOUND: { code: 'CONFLICT', hint: '这台设备不在当前门店名下，无需解绑。' },
  ...each(['STORE_REFRESH_INVALID', 'STORE_DEVICE_MISMATCH'], {
    code: 'UNAUTHORIZED',
    hint: '登录状态已失效，请重新扫码或用手机号登录。',
  }),
  ...each(['VIROZA_DEVICE_NOT_BOUND', 'STORE_DEVICE_NOT_BOUND'], {
    code: 'DEVICE_NOT_BOUND',
    hint: '本机尚未绑定到门店，请先用 APP 扫码绑定。',
    isFixed: true,
  }),
  ...each(
    [
      'VIROZA_DEVICE_CRED_REQUIRED',
      'STORE_SESSION_REQUIRED',
      'STORE_SESSION_INVALID',
      'APP_SESSION_REQUIRED',
    ],
    { code: 'UNAUTHORIZED', hint: '登录状态已失效，请重新登录门店账号。', isFixed: true },
  ),
};

const BY_STATUS: Record<number, Verdict | undefined> = {
  ...each([404, 405, 501], { ...NOT_DEPLOYED, isFixed: true }),
  503: NOT_DEPLOYED,
  401: { code: 'UNAUTHORIZED', hint: '登录状态已失效，请重新登录。' },
  403: { code: 'DEVICE_NOT_BOUND', hint: '当前账号无权执行该操作。' },
  429: { code: 'BAD_REQUEST', hint: '操作过于频繁，请稍后再试。' },
  409: { code: 'CONFLICT', hint: '设备已被其它门店绑定，请先在原门店解绑。' },
  ...each([400, 410, 422], { code: 'BAD_REQUEST', hint: '提交的信息有误，请检查后重试。' }),
};

const UNKNOWN: Verdict = { code: 'SERVER', hint: '服务暂时不可用，请稍后重试。' };

/** The service's codes that a screen answers with more than the hint. */
const TOLD_ON = ['STORE_PHONE_EXISTS', 'STORE_MEMBER_REQUIRED'];

type StoreRequest = {
  /** Sent as JSON by POST; without one the request is a GET. */
  body?: Fields;
  query?: Record<string, string>;
  /** The store session's token. */
  session?: string;
  credential?: string;
  refreshToken?: string;
  timeoutMs?: number;
};

/** Asks the store service: `path` is the part below the API's base. Every failure is a `VirozaApiError`. */
export async function askStore(path: string, request: StoreRequest = {}): Promise<Fields> {
  const { body, query, session, credential, refreshToken, timeoutMs = body ? 12_000 : 8000 } = request;
  const reply = await exchange(`${API}${path}${query ? `?${new URLSearchParams(query)}` : ''}`, {
    headers: {
      ...(session && { 'x-store-session': session }),
      ...(credential && { 'x-store-device-cred': credential }),
      ...(refreshToken && { 'x-store-refresh-token': refreshToken }),
    },
    body,
    timeoutMs,
  }).catch(() => {
    throw new VirozaApiError('NOT_READY', '连不上门店服务，请检查网络后重试。');
  });

  const { isRefused, data } = openEnvelope(reply);
  if (isRefused) throw refusalOf(reply.status, fieldsOf(reply.json));
  if (data === undefined) throw malformed('服务端返回格式异常，请联系管理员。');
  return fieldsOf(data);
}

/** A reply without what the request was made for. */
export const malformed = (hint: string) => new VirozaApiError('SERVER', hint);

function refusalOf(status: number, reply: Fields): VirozaApiError {
  const serverCode = textOf(reply.code);
  const { code, hint, isFixed } = entryIn(BY_SERVER_CODE, serverCode) ?? BY_STATUS[status] ?? UNKNOWN;
  return new VirozaApiError(
    code,
    (!isFixed && textOf(reply.msg)) || hint,
    TOLD_ON.includes(serverCode) ? serverCode : undefined,
  );
}
