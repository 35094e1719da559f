import type { MiddlewareHandler } from 'hono';
import { refusalFor } from '../core/refusalFor';
import type { Uploads } from '../core/uploads';

/** Somebody opens the link in a browser, which tells its language in its own way. */
export const refuseEndedLinks =
  ({ opensBy }: Uploads): MiddlewareHandler =>
  async (c, next) => {
    if (opensBy(c.req.path, c.req.query())) return next();
    const language = c.req.header('x-lang') ?? c.req.header('accept-language')?.split(/[,;]/)[0];
    const { message } = await refusalFor({ header: () => language }, '链接已过期，请回到应用里重新打开。');
    return c.text(message, 410);
  };
