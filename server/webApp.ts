import { existsSync } from 'node:fs';
import { readdir, readFile, rename, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import { promisify } from 'node:util';
import { brotliCompress, constants } from 'node:zlib';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono, type Context } from 'hono';

/** The bundler puts a hash of the content into these names: they never change. */
const HASHED = /[-.][0-9a-f]{32}\./;

/** The exported web app. A path that is no file is one of its screens. */
export function webApp(folder: string) {
  compressScripts(folder).catch((error) => console.warn('[web] 脚本未能压缩：', error));
  const onFound = (path: string, c: Context) =>
    c.header('cache-control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache');
  const index = serveStatic({ root: folder, path: 'index.html', onFound });

  const routes = new Hono();
  routes.use(serveStatic({ root: folder, precompressed: true, onFound }));
  routes.get('*', (c, next) => (c.req.header('accept')?.includes('text/html') ? index(c, next) : next()));
  return routes;
}

/** Once a build: each compressed file lies beside its original. */
async function compressScripts(folder: string) {
  const files = await readdir(folder, { recursive: true });
  const scripts = files.map((file) => join(folder, file)).filter((file) => /\.(js|css)$/.test(file));
  for (const file of scripts.filter((script) => HASHED.test(script) && !existsSync(`${script}.br`))) {
    const small = await promisify(brotliCompress)(await readFile(file), {
      params: { [constants.BROTLI_PARAM_QUALITY]: 6 },
    });
    // Complete under its name or not there at all, also when the server is stopped meanwhile.
    await writeFile(`${file}.part`, small);
    await rename(`${file}.part`, `${file}.br`);
  }
}
