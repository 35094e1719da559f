import { EFFECTIVE_VERSION_CODE } from '@/core/config/variant';

import { checkAppUpdate, dismissForSession } from './checkAppUpdate';

const publish = (versionCode: number) => {
  const manifest = { versionCode, versionName: 'next', apkUrl: 'https://dl/any.apk' };
  globalThis.fetch = jest.fn(async () => new Response(JSON.stringify(manifest)));
};

test('a newer version is offered once in a run, and again to someone who asks', async () => {
  publish(EFFECTIVE_VERSION_CODE);
  expect(await checkAppUpdate({ force: true })).toBeUndefined();

  const next = EFFECTIVE_VERSION_CODE + 1;
  publish(next);
  expect(await checkAppUpdate()).toMatchObject({ versionCode: next });
  dismissForSession(next);
  expect(await checkAppUpdate()).toBeUndefined();
  expect(await checkAppUpdate({ force: true })).toMatchObject({ versionCode: next });

  publish(next + 1);
  expect(await checkAppUpdate()).toMatchObject({ versionCode: next + 1 });
});

test('what cannot be read is no "nothing newer"', async () => {
  globalThis.fetch = jest.fn(async () => new Response('', { status: 404 }));
  await expect(checkAppUpdate()).rejects.toThrow('404');
  globalThis.fetch = jest.fn(async () => new Response('{}'));
  await expect(checkAppUpdate()).rejects.toThrow();
});
