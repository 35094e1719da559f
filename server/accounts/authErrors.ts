import { HTTPException } from 'hono/http-exception';

/** The client reads `code` only from a reply that names this version of the protocol. */
const headers = { 'x-supabase-api-version': '2024-01-01' };

export const authError = (status: number, code: string, message: string) =>
  Response.json({ code, message }, { status, headers });

/** Ends a request. The app turns the service's English texts into its own. */
export function fail(status: 400 | 403 | 422 | 429, code: string, message: string): never {
  throw new HTTPException(status, { res: authError(status, code, message) });
}
