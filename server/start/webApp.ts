import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';
import { appPolicy, scriptsFor } from './appPolicy';

/** The bundler puts a hash of the content into these names: they never change. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** The exported web app: one page, which shows the screen of every path that is no file. */
export function webApp(folder: string) {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  const scripts = scriptsFor(page);
  const open = (c: Context) =>
    c.html(page, 200, {
      'cache-control': 'no-cache',
      'content-security-policy': appPolicy(scripts, new URL(c.req.url).host),
    });

  const routes = new Hono();
  routes.on('GET', ['/', '/index.html'], open);
  routes.use(
    serveStatic({
      root: folder,
      precompressed: true,
      onFound: (path, c) =>
        c.header('cache-control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
    }),
  );
  routes.get('*', (c, next) => (c.req.header('accept')?.includes('text/html') ? open(c) : next()));
  return routes;
}
