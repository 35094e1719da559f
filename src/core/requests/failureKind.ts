/** Why something could not be loaded, as far as that decides what to say and whether to try again. */
export type FailureKind = 'auth' | 'forbidden' | 'timeout' | 'network' | 'server' | 'client' | 'unknown';

/** What is known of a failure: the reply's status and code, 0 where none came, and its words. */
export type FailureFacts = { message?: string; name?: string; status?: unknown; code?: unknown };

const SIGNED_OUT = /登录已过期|重新登录|sessionexpired|unauthorized|未登录/i;
const LATE = /超时|timeout|timed out/i;
const UNREACHED = /network|fetch/i;

export function failureKindOf(failure: unknown): FailureKind {
  const { name, message = '', status, code } = (failure ?? {}) as FailureFacts;
  const numbers = [status, code].map((value) => (typeof value === 'number' ? value : 0));
  if (name === 'SessionExpiredError' || SIGNED_OUT.test(message) || numbers.includes(401)) return 'auth';
  if (name === 'AbortError' || name === 'ApiTimeoutError' || LATE.test(message)) return 'timeout';
  if (numbers[0] === 403) return 'forbidden';
  if (numbers.some((value) => value >= 500) || name === 'AuthUnavailableError') return 'server';
  if (numbers.some((value) => value >= 400)) return 'client';
  if (numbers.every((value) => value === 0) || UNREACHED.test(message)) return 'network';
  return 'unknown';
}
