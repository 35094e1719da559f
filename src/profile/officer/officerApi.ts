import { callServer, isRefused, reasonOf } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { zh } from '@/i18n/zh';

/** The certificate of an experience officer. What is missing is shown in the app's own words. */
export type OfficerIdentity = Partial<
  Record<
    | 'certNo'
    | 'grantedAt'
    | 'chenglanId'
    | 'holder'
    | 'header'
    | 'citation'
    | 'citationBody'
    | 'title'
    | 'merit'
    | 'oath'
    | 'seal'
    | 'issuer'
    | 'footnote',
    string
  >
>;

export type OfficerClaim = { ok: boolean; certificate?: OfficerIdentity };

export type OfficerClaimResult = OfficerClaim & { message?: string };

/** By an invitation that the user confirms, or by the one that they registered with. */
type ClaimSource = 'app_message' | 'invite_code';

const TIMEOUT_MS = 6000;

/** The user's certificate; null also when it cannot be had now. */
export const fetchOfficerMe = (token?: string): Promise<OfficerIdentity | null> =>
  callServer<OfficerIdentity | null>('/officer/me', optionsOf(token)).then(
    (identity) => identity ?? null,
    () => null,
  );

/** Claims the certificate, with a code or by the way in which the user came. */
export async function claimOfficer(
  code = '',
  source: ClaimSource = 'app_message',
  token?: string,
): Promise<OfficerClaimResult> {
  try {
    const body = { code: code.trim().toUpperCase(), source };
    const reply = await callServer<OfficerClaim | null>('/officer/claim', { ...optionsOf(token), body });
    return { ok: !!reply?.ok, certificate: reply?.certificate };
  } catch (error) {
    const message = isRefused(error)
      ? reasonOf(error, zh('领取失败，请稍后重试'))
      : zh('网络异常，请稍后重试');
    return { ok: false, message };
  }
}

/** The user's certificate. Whoever came by an invitation is entitled to one and gets it with the first question. */
export async function ensureOfficerIdentity(token?: string): Promise<OfficerIdentity | null> {
  const held = await fetchOfficerMe(token);
  if (held) return held;
  const { ok, certificate } = await claimOfficer('', 'invite_code', token);
  return (ok && certificate) || null;
}

/** What a promise comes to, or `fallback` when it fails or takes longer. */
export function withTimeout<T, Fallback>(
  promise: Promise<T>,
  ms: number,
  fallback: Fallback,
): Promise<T | Fallback> {
  return new Promise((resolve) => {
    const limit = setTimeout(() => resolve(fallback), ms);
    promise.then(resolve, () => resolve(fallback)).finally(() => clearTimeout(limit));
  });
}

export const OFFICER = ownResource(['officer'], () => ensureOfficerIdentity());

export const useOfficerIdentity = () => useResource(OFFICER);

/** The session of whoever is signed in goes along by itself. */
const optionsOf = (token?: string) => ({ session: token, timeoutMs: TIMEOUT_MS });
