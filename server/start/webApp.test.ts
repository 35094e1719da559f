import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { Hono } from 'hono';
import { startTestServer } from '../testing/startTestServer';
import { onlyAt } from './webApp';

test('every address opens the app as it was built last, but a missing script is missing', async () => {
  const webDir = mkdtempSync(join(tmpdir(), 'web-'));
  mkdirSync(join(webDir, '_expo'));
  const script = `/_expo/entry-${'0a'.repeat(16)}.js`;
  writeFileSync(join(webDir, 'index.html'), '<title>澄岚</title>');
  writeFileSync(join(webDir, script), 'start()');
  const server = await startTestServer({ webDir });
  const get = async (path: string, accept = 'text/html') => {
    const response = await fetch(server.url + path, { headers: { accept } });
    return {
      status: response.status,
      cache: response.headers.get('cache-control'),
      text: await response.text(),
    };
  };

  const page = { status: 200, cache: 'no-cache', text: '<title>澄岚</title>' };
  expect(await get('/')).toEqual(page);
  expect(await get('/share/3f2a?from=chat')).toEqual(page);
  expect(await get(script, '*/*')).toMatchObject({
    text: 'start()',
    cache: expect.stringContaining('immutable'),
  });
  expect(await get('/_expo/gone.js', '*/*')).toMatchObject({ status: 404 });

  rmSync(join(webDir, 'index.html'));
  expect(await get('/')).toEqual(page);
  writeFileSync(join(webDir, 'index.html'), '<title>新的澄岚</title>');
  expect(await get('/')).toMatchObject({ text: '<title>新的澄岚</title>' });
  await server.remove();
  rmSync(webDir, { recursive: true });
});

test('the mirror has an address of its own on the same service', async () => {
  const saying = (text: string) => new Hono().get('/', (c) => c.text(text));
  const app = new Hono().use(onlyAt('https://mirror.example', saying('mirror'))).route('/', saying('phone'));
  const open = async (address: string) => (await app.request(address)).text();
  expect(await open('http://mirror.example/')).toBe('mirror');
  expect(await open('http://health.example/')).toBe('phone');
});
