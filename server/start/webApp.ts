import { readFile } from 'node:fs/promises';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';
import { appPolicy } from './appPolicy';

/** The bundler puts a hash of the content into these names: they never change. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** The exported web app. A path that is no file is one of its screens. */
export function webApp(folder: string) {
  async function onFound(path: string, c: Context) {
    c.header('cache-control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
    if (!path.endsWith('.html')) return;
    c.header('content-security-policy', appPolicy(await readFile(path, 'utf8'), new URL(c.req.url).host));
  }
  const index = serveStatic({ root: folder, path: 'index.html', onFound });

  const routes = new Hono();
  routes.use(serveStatic({ root: folder, precompressed: true, onFound }));
  routes.get('*', (c, next) => (c.req.header('accept')?.includes('text/html') ? index(c, next) : next()));
  return routes;
}
