import { fileHandover, messageHandover } from './handover';

const profile = '本人';

test('text and pictures travel together or alone, and nothing does not travel', () => {
  const images = [{ key: 'k', url: 'u', isHuman: false }];
  const attachImages = '[{"key":"k","url":"u","isHuman":false}]';
  expect(messageHandover({ text: ' 睡不好 ', images, profile })).toEqual({
    message: '睡不好',
    isTyped: '1',
    attachImages,
    profile,
  });
  expect(messageHandover({ text: ' ', images, profile })).toEqual({ attachImages, profile });
  expect(messageHandover({ text: '\n ', images: [], profile })).toBeUndefined();
});

test('of a file the assistant reads the beginning', () => {
  const file = { key: 'k', url: 'u', name: '体检.txt', size: 12, mime: 'text/plain', category: 'text' };
  const { attachFileExcerpt } = fileHandover({ ...file, textExcerpt: '字'.repeat(600) }, profile);
  expect(attachFileExcerpt).toBe('字'.repeat(500));
  expect(fileHandover(file, profile).attachFileExcerpt).toBe('');
});
