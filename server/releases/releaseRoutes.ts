import { mkdirSync } from 'node:fs';
import { join } from 'node:path';
import { Hono } from 'hono';
import { serveFolder } from '../core/serveFolder';
import { blessingPage, downloadPage } from './downloadPage';
import { readRelease, updateManifest, type Edition } from './releases';

const MANIFESTS: Record<string, { edition: Edition; page: string }> = {
  '/version.json': { edition: 'standard', page: '/download.html' },
  '/version-viroza.json': { edition: 'viroza', page: '/versions.html' },
  '/version-mirror-beta.json': { edition: 'viroza', page: '/versions.html' },
};

const PAGES: Record<string, { title: string; editions: Edition[] }> = {
  '/download.html': { title: '下载澄岚', editions: ['standard'] },
  '/versions.html': { title: '澄岚各版本', editions: ['viroza', 'standard', 'auto'] },
};

/** The update manifests, the pages where people fetch the app, and the packages themselves. */
export function releaseRoutes({ dataDir, publicUrl }: { dataDir: string; publicUrl: string }) {
  const folder = join(dataDir, 'packages');
  mkdirSync(folder, { recursive: true });
  const routes = new Hono();

  for (const [path, { edition, page }] of Object.entries(MANIFESTS)) {
    routes.get(path, async (c) => {
      c.header('cache-control', 'no-store');
      return c.json(await updateManifest(folder, edition, publicUrl, page));
    });
  }
  for (const [path, { title, editions }] of Object.entries(PAGES)) {
    routes.get(path, async (c) => {
      const releases = await Promise.all(editions.map((edition) => readRelease(folder, edition)));
      return c.html(downloadPage(title, releases));
    });
  }
  routes.get('/blessing-invite/:code', (c) => c.html(blessingPage(c.req.param('code').slice(0, 40))));

  const headers = { 'content-type': 'application/vnd.android.package-archive', 'cache-control': 'no-cache' };
  routes.use('/packages/*', serveFolder(folder, { under: '/packages', headersOf: () => headers }));
  return routes;
}
