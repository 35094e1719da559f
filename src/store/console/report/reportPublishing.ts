import { API, API_HOST } from '@/core/config/deployment';
import { exchange, NoReplyError } from '@/core/requests/exchange';
import { pause } from '@/core/requests/pause';
import { fieldsOf, numberOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';
import { currentSession } from '@/store/account/storeLogin';
import { getDeviceId } from '@/store/account/storeSession';
import type { ReportShot } from '@/store/customers/archive/visit';
import type { ReportSummary } from '@/store/report/model/summary';

export const REPORT_TITLE = '中医状态辨识 · 康养报告';

/** Tells the service that a mirror calls; it is part of the build and proves nothing more. */
const MIRROR_KEY = process.env.EXPO_PUBLIC_MIRROR_REPORT_KEY ?? '';

const MOST_BYTES = 2 * 1024 * 1024;
const SHORTEST_PAGE = 200;
const MOST_SHOTS = 9;
const TTL_DAYS = 7;
const DAY_MS = 86_400_000;

export interface Publication {
  html: string;
  /** The customer's name. */
  customer: string;
  /** With whom the page goes when they are removed. */
  customerId: string;
  summary: ReportSummary;
  /** Those without a key stay on the mirror. */
  shots: readonly ReportShot[];
}

export interface ReportShareResult {
  token: string;
  /** The page that the customer opens. */
  url: string;
  ttlDays: number;
  /** An ISO timestamp. */
  expireAt: string;
  /** Whether the store's back office has the report too; absent when the service does not say. */
  storeLinked?: boolean;
  storeName?: string;
}

/** Puts a report on a page of its own for some days. It fails with a text for the staff. */
export async function publishReport(publication: Publication): Promise<ReportShareResult> {
  if (publication.html.length < SHORTEST_PAGE) throw new Error('报告内容为空，无法分享');
  const store = await currentStoreLink();
  const body = requestOf(publication, store);
  const size = new TextEncoder().encode(JSON.stringify(body)).length;
  if (size > MOST_BYTES) throw new Error(`报告过大（${Math.round(size / 1024)}KB），超出 2MB 上限`);

  const attempt = (timeoutMs: number) => post('', { body, store, timeoutMs });
  const response = await attempt(9000).catch(async (error) => {
    if (!(error instanceof NoReplyError)) throw error;
    await pause(400);
    return attempt(11_000).catch(tellNoReply);
  });
  return resultOf(response);
}

function requestOf(
  { html, customer, customerId, summary, shots }: Publication,
  { name, deviceId }: StoreLink,
) {
  const kept = shots.filter(({ key }) => key).slice(0, MOST_SHOTS);
  return {
    html,
    title: REPORT_TITLE,
    customer,
    customer_id: customerId,
    summary,
    ...(name && { store: name.slice(0, 60) }),
    ...(deviceId && { device_id: deviceId.slice(0, 64) }),
    ...(kept.length > 0 && { shots: kept.map(({ slot, label, part, key }) => ({ slot, label, part, key })) }),
  };
}

function resultOf(reply: Fields): ReportShareResult {
  const [token, url] = [textOf(reply.token), textOf(reply.url)];
  if (!token || !url) throw new Error('服务端未返回分享链接');
  const ttlDays = numberOf(reply.ttlDays) ?? TTL_DAYS;
  return {
    token,
    url,
    ttlDays,
    expireAt: textOf(reply.expireAt) || new Date(Date.now() + ttlDays * DAY_MS).toISOString(),
    ...(typeof reply.storeLinked === 'boolean' && { storeLinked: reply.storeLinked }),
    ...(textOf(reply.storeName) && { storeName: textOf(reply.storeName) }),
  };
}

type SignedShots = {
  /** Addresses under which the photos of these keys can be seen now; none for those that the service does not give. */
  urls: Record<string, string>;
  /** Those that are no longer kept anywhere. */
  ended: string[];
};

export async function signShotUrls(keys: readonly string[]): Promise<SignedShots> {
  const asked = keys.slice(0, MOST_SHOTS);
  if (asked.length === 0) return { urls: {}, ended: [] };
  try {
    const store = await currentStoreLink();
    const body = { keys: asked, ...(store.deviceId && { device_id: store.deviceId.slice(0, 64) }) };
    const reply = await post('/shot-urls', { body, store, timeoutMs: 8000 });
    const urls = fieldsOf(reply.urls);
    const signed = asked.map((key) => [key, textOf(urls[key])]);
    return { urls: Object.fromEntries(signed.filter(([, url]) => isSafe(url))), ended: textsOf(reply.ended) };
  } catch {
    // The report shows the addresses that it was made with.
    return { urls: {}, ended: [] };
  }
}

/** Tells the service how many days it keeps these photos: with 0 they go at once. Rejects when it was not told. */
export async function keepShots(keys: readonly string[], days: number): Promise<void> {
  const store = await currentStoreLink();
  const body = { keys, days, ...(store.deviceId && { device_id: store.deviceId.slice(0, 64) }) };
  await post('/shots', { body, store, timeoutMs: 8000 });
}

/** Nobody on the way sees a photo, unless all that we ask goes that way. */
const isSafe = (url: string) => url.startsWith('https://') || url.startsWith(`${API_HOST}/`);

/** For whom the mirror publishes: empty texts where nobody has logged in. */
interface StoreLink {
  name: string;
  session: string;
  /** Speaks for the mirror when its session has run out. */
  refreshToken: string;
  deviceId: string;
}

async function currentStoreLink(): Promise<StoreLink> {
  const login = await currentSession();
  return {
    name: login?.account.storeName.trim() ?? '',
    session: login?.session ?? '',
    refreshToken: login?.refreshToken ?? '',
    deviceId: login?.deviceId ?? (await getDeviceId()),
  };
}

type Post = { body: object; store: StoreLink; timeoutMs: number };

async function post(
  path: string,
  { body, store: { session, refreshToken }, timeoutMs }: Post,
): Promise<Fields> {
  const { ok, status, json } = await exchange(`${API}/viroza/reports${path}`, {
    headers: {
      'x-mirror-key': MIRROR_KEY,
      ...(session && { 'x-store-session': session }),
      ...(refreshToken && { 'x-store-refresh-token': refreshToken }),
    },
    body,
    timeoutMs,
  });
  const reply = fieldsOf(json);
  if (!ok) throw new Error(refusalOf(status, reply));
  return reply;
}

function tellNoReply(cause: unknown): never {
  if (!(cause instanceof NoReplyError)) throw cause;
  const reason = cause.isLate ? '上传超时' : '网络连接失败';
  throw new Error(`${reason}，请确认镜面网络后重试（已自动重试 1 次）`, { cause });
}

const REFUSALS: Record<number, string | undefined> = {
  401: '分享密钥无效，请检查镜面的分享密钥配置',
  404: '分享接口不可用（404），请确认服务端已升级',
  413: '报告内容过大，请精简后重试',
  429: '操作过于频繁，请稍后再试',
};

function refusalOf(status: number, reply: Fields): string {
  if (REFUSALS[status]) return REFUSALS[status];
  if (status >= 500) return `服务端暂时不可用（${status}），请稍后重试`;
  const [message, error] = [textOf(reply.message).trim(), textOf(reply.error).trim()];
  if (message) return message.slice(0, 120);
  return error ? `服务端返回 ${status}：${error.slice(0, 80)}` : `服务端返回 ${status}，请稍后重试`;
}
