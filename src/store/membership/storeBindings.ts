import { changePersonal, readPersonal } from '@/core/storage/personalKv';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

const KEY = 'cl_bc_bindings';
export const STORE_BIND_PREFIX = '澄岚门店绑定:';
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

const asList = (value: unknown) => (Array.isArray(value) ? (value as LegacyStoreBinding[]) : undefined);

/** Newest first, at most one a store. */
export const loadBindings = async (): Promise<LegacyStoreBinding[]> =>
  (await readPersonal(KEY, asList, { keepDamaged: true })) ?? [];

/** Names one binding of a store, apart from its earlier and later ones. */
export const idOfBinding = ({ storeId, boundAt }: Pick<LegacyStoreBinding, 'storeId' | 'boundAt'>) =>
  `${storeId}@${boundAt}`;

export const durationMs = (key: string): number | null =>
  BC_DURATIONS.find((duration) => duration.key === key)?.ms ?? null;

export const isBindingValid = (
  { status, expiresAt }: Pick<LegacyStoreBinding, 'status' | 'expiresAt'>,
  now = Date.now(),
): boolean => status === 'active' && (expiresAt === null || now <= expiresAt);

export const loadActiveBindings = async () =>
  (await loadBindings()).filter((binding) => isBindingValid(binding));

/** Tells whether the device could keep the change. */
const changeBindings = async (
  change: (bindings: LegacyStoreBinding[]) => LegacyStoreBinding[],
): Promise<boolean> => (await changePersonal(KEY, asList, (bindings = []) => change(bindings))).isKept;

type Choice = Pick<LegacyStoreBinding, 'storeId' | 'storeName' | 'scopes' | 'duration'>;

/** Binds a store in place of its earlier binding, and tells whether the device could keep that. */
export function saveBinding(choice: Choice): Promise<boolean> {
  const boundAt = Date.now();
  const lifetime = durationMs(choice.duration);
  const binding: LegacyStoreBinding = {
    ...choice,
    boundAt,
    expiresAt: lifetime && boundAt + lifetime,
    status: 'active',
  };
  return changeBindings((all) => [binding, ...all.filter(({ storeId }) => storeId !== choice.storeId)]);
}

export const revokeBinding = (storeId: string): Promise<boolean> =>
  changeBindings((all) =>
    all.map((binding) => (binding.storeId === storeId ? { ...binding, status: 'revoked' } : binding)),
  );

export const deleteBinding = (storeId: string): Promise<boolean> =>
  changeBindings((all) => all.filter((binding) => binding.storeId !== storeId));

/** How much longer it holds. */
export function expiryText(
  t: (text: string) => string,
  { status, expiresAt }: Pick<LegacyStoreBinding, 'status' | 'expiresAt'>,
  now = Date.now(),
): string {
  if (status === 'revoked') return t('已撤销');
  if (expiresAt === null) return t('长期有效');
  const left = expiresAt - now;
  if (left <= 0) return t('已过期');
  const hours = Math.floor(left / HOUR_MS);
  return hours >= 24
    ? tpl(t, '剩余 {n} 天', { n: Math.floor(hours / 24) })
    : tpl(t, '剩余 {n} 小时', { n: hours });
}
