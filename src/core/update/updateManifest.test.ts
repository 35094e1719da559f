import { fmtSize, normalizeManifest, resolveApkUrl } from './updateManifest';

const published = { versionCode: '60', versionName: '1.3.0', apkUrl: 'https://dl/any.apk' };

test('a manifest keeps what it may and drops the rest', () => {
  expect(
    normalizeManifest({
      ...published,
      apks: { 'arm64-v8a': 'https://dl/64.apk', x86: 'http://dl/x86.apk', mips: 'https://dl/mips.apk' },
      pageUrl: 'javascript:alert(1)',
      sizeBytes: 'many',
      force: 'true',
      notes: ['1', 2, '3', '4', '5', '6', '7'],
    }),
  ).toEqual({
    versionCode: 60,
    versionName: '1.3.0',
    apkUrl: 'https://dl/any.apk',
    apks: { 'arm64-v8a': 'https://dl/64.apk' },
    force: false,
    notes: ['1', '3', '4', '5', '6'],
  });
});

test.each([null, [], { ...published, versionCode: 0 }, { ...published, apkUrl: 'http://dl/any.apk' }])(
  '%j is no manifest',
  (value) => expect(normalizeManifest(value)).toBeUndefined(),
);

test('the package follows the processor, then the universal one, then the plain one', () => {
  const manifest = normalizeManifest({
    ...published,
    apks: { 'arm64-v8a': 'https://dl/64.apk', universal: 'https://dl/all.apk' },
  })!;
  expect(resolveApkUrl(manifest, ['arm64-v8a', 'armeabi-v7a'])).toBe('https://dl/64.apk');
  expect(resolveApkUrl(manifest, ['armeabi-v7a'])).toBe('https://dl/all.apk');
  expect(resolveApkUrl({ ...manifest, universalApk: undefined }, ['armeabi-v7a'])).toBe('https://dl/any.apk');
});

test('sizes change their unit at 100 MB', () => {
  expect([undefined, 99 * 1048576, 150 * 1048576].map(fmtSize)).toEqual(['', '99.0 MB', '0.1 GB']);
});
