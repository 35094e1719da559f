import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a request. A text that a screen can come to stands in `english/refusals`, and reaches each reader in their language. */
export function refuse(status: ContentfulStatusCode, text: string): never {
  throw new HTTPException(status, { message: text });
}

/** The app's screens look for the text under one of these names. */
export const failure = (text: string) => ({ code: 1, success: false, error: text, msg: text, message: text });
