import { API } from '@/core/config/deployment';
import { exchange } from '@/core/requests/exchange';
import { getSupabase } from '@/core/session/authClient';

const TIME_LIMIT_MS = 15_000;

/** The token of the session that the authentication client holds now; rejects while there is no client. */
export async function currentToken(): Promise<string | undefined> {
  const { data } = await getSupabase().auth.getSession();
  return data.session?.access_token;
}

/**
 * Posts to an endpoint whose refusals carry data of their own, so the reply counts whatever its status.
 * Rejects without a connection and when the reply is no JSON record.
 */
export async function postForReply<Reply extends object>(
  path: string,
  body: object,
  token?: string,
): Promise<{ status: number; reply: Reply }> {
  const headers = { ...(token && { 'x-session': token }) };
  const { status, json } = await exchange(API + path, { headers, body, timeoutMs: TIME_LIMIT_MS });
  if (!json) throw new Error(`${path} answered nothing`);
  return { status, reply: json as Reply };
}
