import { wrongSetting } from './settings';

test.each([
  [{}, undefined],
  [{ PUBLIC_URL: '', PORT: '0', PROXY: '127.0.0.1, ::1', MODEL_URL: 'http://10.0.0.2:11434/v1' }, undefined],
  [{ PUBLIC_URL: 'health.example' }, 'PUBLIC_URL'],
  [{ MESSAGES_URL: 'sms.example:443' }, 'MESSAGES_URL'],
  [{ PORT: '80a' }, 'PORT'],
  [{ PROXY: '10.0.0.0/8' }, 'PROXY'],
  [{ ANDROID_CERTIFICATE: 'SHA256: 0A:1B' }, 'ANDROID_CERTIFICATE'],
  [{ APPLE_TEAM: 'app.chenglan' }, 'APPLE_TEAM'],
])('of %j it names %s', (settings, name) =>
  expect(wrongSetting(settings as never)?.split(' ')[0]).toBe(name),
);
