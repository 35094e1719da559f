import { fileHandover, messageHandover, voiceHandover } from './handover';

const profile = '本人';

test('text and pictures travel together or alone, and nothing does not travel', () => {
  const images = [{ key: 'k', url: 'u', isHuman: false }];
  const attachImages = '[{"key":"k","url":"u","isHuman":false}]';
  expect(messageHandover({ text: ' 睡不好 ', images, profile })).toEqual({
    message: '睡不好',
    attachImages,
    profile,
  });
  expect(messageHandover({ text: ' ', images, profile })).toEqual({ attachImages, profile });
  expect(messageHandover({ text: '\n ', images: [], profile })).toBeUndefined();
});

test('a length that the server did not measure is our own', () => {
  const heard = { text: '睡不好', duration: 0, audioKey: 'k', audioUrl: 'u' };
  expect(voiceHandover({ heard, secs: 3.4004, profile }).voiceDuration).toBe('3400');
  expect(voiceHandover({ heard: { ...heard, duration: 3300 }, secs: 3.4, profile }).voiceDuration).toBe(
    '3300',
  );
});

test('what the server does not say of a file is told by the file itself', () => {
  const picked = { uri: 'file:///a', name: '体检.pdf', size: 12, mimeType: 'application/pdf' };
  const hand = (uploaded: object, from: object) =>
    fileHandover({
      uploaded: { key: 'k', ...uploaded },
      picked: { uri: '', ...from },
      unnamed: '未命名文件',
      profile,
    });
  expect(hand({ textExcerpt: '字'.repeat(600) }, picked)).toMatchObject({
    attachFileName: '体检.pdf',
    attachFileSize: 12,
    attachFileMime: 'application/pdf',
    attachFileExcerpt: '字'.repeat(500),
  });
  expect(hand({ name: '', size: 0 }, {})).toMatchObject({ attachFileName: '未命名文件', attachFileSize: 0 });
});
