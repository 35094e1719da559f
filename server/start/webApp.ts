import { readFileSync, statSync } from 'node:fs';
import { join } from 'node:path';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context, type MiddlewareHandler } from 'hono';
import { appPolicy, scriptsFor } from './appPolicy';

/** The bundler puts a hash of the content into these names: they never change. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** Gives the page of the app from memory, and the next one as soon as that is built. */
function pageFrom(file: string) {
  const read = () => {
    const builtAt = statSync(file).mtimeMs;
    const page = readFileSync(file, 'utf8');
    return { page, scripts: scriptsFor(page), builtAt };
  };
  let known = read();
  return () => {
    // While the next one is built there may be none.
    const builtAt = statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? known.builtAt;
    if (builtAt !== known.builtAt) known = read();
    return known;
  };
}

/** The exported web app: one page, which shows the screen of every path that is no file. */
export function webApp(folder: string) {
  const present = pageFrom(join(folder, 'index.html'));
  const open = (c: Context) => {
    const { page, scripts } = present();
    return c.html(page, 200, {
      'cache-control': 'no-cache',
      'content-security-policy': appPolicy(scripts, new URL(c.req.url).host),
    });
  };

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

/** Gives these pages to whoever comes by that address, and leaves all others to what follows. */
export function onlyAt(address: string, pages: Hono): MiddlewareHandler {
  const { host } = new URL(address);
  return async (c, next) => (new URL(c.req.url).host === host ? pages.fetch(c.req.raw, c.env) : next());
}
