import { serveStatic } from '@hono/node-server/serve-static';
import type { MiddlewareHandler } from 'hono';

type Options = {
  under: string;
  headersOf: (path: string, query: Record<string, string | undefined>) => Record<string, string>;
};

/** The files of a folder, at their paths below `under`. */
export const serveFolder = (folder: string, { under, headersOf }: Options): MiddlewareHandler =>
  serveStatic({
    root: folder,
    rewriteRequestPath: (path) => path.slice(under.length),
    onFound(path, c) {
      for (const [name, value] of Object.entries(headersOf(path, c.req.query()))) c.header(name, value);
    },
  });
