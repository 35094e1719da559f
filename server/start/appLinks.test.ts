/*
 * Checks both files that tie links to the app, and that each is missing while its setting is
 * unset.
 */
import { appLinks } from './appLinks';

/**
 * Settings are passed in place of process.env, and Hono answers the request without a running
 * server.
 */
const get = (settings: object, file: string) => appLinks(settings).request(`/.well-known/${file}`);

test('phones learn who has signed the app, where that is told', async () => {
  // One setting holds two fingerprints, parted by a comma and a space, and both must arrive as
  // separate entries.
  const android = await get({ ANDROID_CERTIFICATE: 'AA:01, BB:02' }, 'assetlinks.json');
  expect(await android.json()).toContainEqual({
    relation: ['delegate_permission/common.handle_all_urls'],
    target: {
      namespace: 'android_app',
      package_name: 'app.chenglan',
      sha256_cert_fingerprints: ['AA:01', 'BB:02'],
    },
  });
  const apple = await get({ APPLE_TEAM: 'ABCDE12345' }, 'apple-app-site-association');
  // The file's name has no extension, so the type has to come from the answer itself.
  expect(apple.headers.get('content-type')).toContain('application/json');
  expect((await apple.json()).applinks.details[0]).toMatchObject({
    appIDs: expect.arrayContaining(['ABCDE12345.app.chenglan']),
    components: expect.arrayContaining([{ '/': '/share*' }]),
  });
  expect((await get({}, 'assetlinks.json')).status).toBe(404);
  expect((await get({}, 'apple-app-site-association')).status).toBe(404);
});
