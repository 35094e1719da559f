import { readPersonal, writePersonal } from '@/core/storage/personalKv';
import { zh } from '@/i18n/zh';

const KEY = 'cl_bc_bindings';
const STORE_BIND_PREFIX = '澄岚门店绑定:';
const HOUR_MS = 3_600_000;

/** The store named by a scanned text, when it is a store's own code. */
export function parseStoreQr(text: string): { storeId: string; storeName?: string } | null {
  if (!text.startsWith(STORE_BIND_PREFIX)) return null;
  const [storeId, storeName] = text
    .slice(STORE_BIND_PREFIX.length)
    .split('|')
    .map((part) => part.trim());
  return storeId ? { storeId, ...(storeName && { storeName }) } : null;
}

/** The summaries that a store may see. */
export const BC_SCOPES = zh([
  { key: 'wuxing', label: '五行气质 / 体质摘要', desc: '仅展示分型结论，不含原始采集数据' },
  { key: 'wangzhen', label: '望诊结论摘要', desc: '舌象 / 面色结论文字摘要' },
  { key: 'tizheng', label: '体征趋势', desc: '静息心率、HRV 等曜衡戒指同步摘要' },
  { key: 'yuanwen', label: '原始影像', desc: '面诊 / 舌诊原图，默认不授权', isSensitive: true },
] as const);
export type BcScope = (typeof BC_SCOPES)[number]['key'];

export const BC_DURATIONS = zh([
  { key: 'once', label: '单次到店', ms: 12 * HOUR_MS },
  { key: '30d', label: '30 天', ms: 720 * HOUR_MS },
  { key: 'long', label: '长期', ms: null },
] as const);
export type BcDuration = (typeof BC_DURATIONS)[number]['key'];

/** What the user allowed a store. It stays on the device until the authorization centre carries it over. */
export interface LegacyStoreBinding {
  storeId: string;
  storeName: string;
  scopes: BcScope[];
  duration: BcDuration;
  /** Milliseconds; null for ever. */
  boundAt: number;
  expiresAt: number | null;
  status: 'active' | 'revoked';
}

/** Newest first, at most one a store. */
export const loadBindings = async (): Promise<LegacyStoreBinding[]> =>
  (await readPersonal(KEY, (value) => (Array.isArray(value) ? value : undefined))) ?? [];

type Choice = Pick<LegacyStoreBinding, 'storeId' | 'storeName' | 'scopes' | 'duration'>;

/** Binds a store in place of its earlier binding, and tells whether the device could keep that. */
export async function saveBinding(choice: Choice): Promise<boolean> {
  const boundAt = Date.now();
  const lifetime = BC_DURATIONS.find(({ key }) => key === choice.duration)?.ms ?? null;
  const binding: LegacyStoreBinding = {
    ...choice,
    boundAt,
    expiresAt: lifetime && boundAt + lifetime,
    status: 'active',
  };
  const others = (await loadBindings()).filter(({ storeId }) => storeId !== choice.storeId);
  return writePersonal(KEY, [binding, ...others]);
}
