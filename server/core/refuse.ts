import { HTTPException } from 'hono/http-exception';
import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Ends a request. The text is shown to the user as it stands. */
export function refuse(status: ContentfulStatusCode, text: string): never {
  throw new HTTPException(status, { message: text });
}

/** The app's screens look for the text under one of these names. */
export const failure = (text: string) => ({ code: 1, success: false, error: text, msg: text, message: text });
