import { openEnvelope } from '@/core/requests/envelope';
import { pause } from '@/core/requests/pause';
import { failureKindOf } from '@/core/requests/failureKind';
import { zh } from '@/i18n/zh';

export const INQUIRY_BOOTSTRAP = {
  attempts: 3,
  /** The pauses after failed attempts. */
  delaysMs: [600, 1600],
  /** Of one attempt. */
  timeoutMs: 20_000,
  minSplashMs: 0,
  /** When each line of the start screen is done. */
  lineDelaysMs: [400, 900, 1400],
  /** So long the session may take to be known. */
  authFallbackMs: 3000,
} as const;

const HINTS = zh({
  auth: '登录状态校验未完成或已过期，请重新调取档案',
  timeout: '档案服务响应超时，请检查网络后重试',
  network: '网络连接不稳定，请检查网络后重试',
  server: '档案服务暂忙，请稍后重试',
  invalid: '档案数据未完整返回，请重新调取',
  anonymous: '尚未读取到登录档案，请重新调取',
  client: '请求未被接受，请返回后重试',
  cancelled: '已取消',
  unknown: '档案调取失败，请重试',
});

export type BootstrapFailureKind = keyof typeof HINTS;

/** What the user is told. */
export const bootstrapFailureHint = (kind: BootstrapFailureKind): string => HINTS[kind];

const isRetryable = (kind: BootstrapFailureKind) => kind !== 'cancelled' && kind !== 'client';

export type LoadFailure = {
  kind: BootstrapFailureKind;
  message: string;
  /** Made up to this failure. */
  attempts: number;
  retryable: boolean;
};

export type RetryLoadOptions<T> = {
  /** At least one. */
  attempts?: number;
  delaysMs?: readonly number[];
  timeoutMs?: number;
  signal?: AbortSignal;
  isCancelled?: () => boolean;
  validate?: (value: T) => boolean;
  minDurationMs?: number;
};

export type RetryLoadResult<T> = {
  data: T | null;
  failure: LoadFailure | null;
  attempts: number;
  elapsedMs: number;
};

/** Tries several times to load something, and tells why it did not work. Never rejects. */
export async function loadWithRetry<T>(
  loader: (signal: AbortSignal) => Promise<T>,
  options: RetryLoadOptions<T> = {},
): Promise<RetryLoadResult<T>> {
  const startedAt = Date.now();
  const outcome = await tryRepeatedly(loader, options);
  const elapsedMs = Date.now() - startedAt;
  const { minDurationMs = 0 } = options;
  if (elapsedMs < minDurationMs) await pause(minDurationMs - elapsedMs);
  return { ...outcome, elapsedMs };
}

async function tryRepeatedly<T>(
  loader: (signal: AbortSignal) => Promise<T>,
  options: RetryLoadOptions<T>,
): Promise<Omit<RetryLoadResult<T>, 'elapsedMs'>> {
  const { delaysMs = INQUIRY_BOOTSTRAP.delaysMs, timeoutMs = INQUIRY_BOOTSTRAP.timeoutMs } = options;
  const most = Math.max(1, options.attempts ?? INQUIRY_BOOTSTRAP.attempts);
  const isCancelled = () => !!options.signal?.aborted || !!options.isCancelled?.();
  const failed = (kind: BootstrapFailureKind, attempts: number, message = HINTS[kind]) => ({
    data: null,
    failure: { kind, message, attempts, retryable: isRetryable(kind) },
    attempts,
  });

  for (let attempt = 1; ; attempt += 1) {
    if (isCancelled()) return failed('cancelled', attempt - 1);
    const limit = new AbortController();
    const timer = setTimeout(() => limit.abort(), timeoutMs);
    let outcome;
    try {
      const { signal } = options;
      const data = await loader(signal ? AbortSignal.any([signal, limit.signal]) : limit.signal);
      if (isCancelled()) return failed('cancelled', attempt);
      if (options.validate?.(data) ?? true) return { data, failure: null, attempts: attempt };
      outcome = failed('invalid', attempt);
    } catch (error) {
      const kind = isCancelled() ? 'cancelled' : limit.signal.aborted ? 'timeout' : classifyFailure(error);
      const own = kind === 'unknown' && (error as Error | undefined)?.message;
      outcome = failed(kind, attempt, own || undefined);
    } finally {
      clearTimeout(timer);
    }
    if (attempt >= most || !outcome.failure.retryable) return outcome;
    await pause(delaysMs[Math.min(attempt, delaysMs.length) - 1] ?? 0);
  }
}

export function classifyFailure(error: unknown): BootstrapFailureKind {
  const kind = failureKindOf(error);
  return kind === 'forbidden' ? 'auth' : kind;
}

/** A reply that cannot be used, with the HTTP status that tells why. */
export const makeHttpError = (status: number, message: string): Error & { status: number } =>
  Object.assign(new Error(message), { name: 'HttpError', status });

/** What a reply brings; null where it says that something went wrong. */
export function unwrapApiData(reply: unknown): unknown {
  if (typeof reply !== 'object' || reply === null) return null;
  const { isRefused, data } = openEnvelope({ ok: true, json: reply });
  return isRefused ? null : (data ?? reply);
}

type SessionKnowledge = {
  isLoading: boolean;
  isInitialized: boolean;
  session: unknown;
  bootstrapError: unknown;
};

/** Whether it is known who is asking, or that this cannot be found out now. */
export const authReady = ({ isLoading, isInitialized, session, bootstrapError }: SessionKnowledge) =>
  !isLoading || isInitialized || !!session || bootstrapError === 'network';
