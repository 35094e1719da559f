import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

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

const TIMEOUT_MS = 6000;

/** The user's certificate. Whoever came by an invitation is entitled to one and gets it with the first question. */
export async function ensureOfficerIdentity(): Promise<OfficerIdentity | null> {
  const options = { timeoutMs: TIMEOUT_MS };
  const held = await callServer<OfficerIdentity | null>('/officer/me', options);
  if (held) return held;
  const body = { code: '', source: 'invite_code' };
  const { ok, certificate } = await callServer<OfficerClaim>('/officer/claim', { ...options, body });
  return (ok && certificate) || null;
}

const OFFICER = ownResource(['officer'], ensureOfficerIdentity);

export const useOfficerIdentity = () => useResource(OFFICER);
