import { fmtDmTime, fmtFileSize, pictureIn } from './bubbleTexts';

test('times and sizes are told in few signs', () => {
  jest.useFakeTimers({ now: new Date(2026, 2, 8, 12) });
  expect([new Date(2026, 2, 8, 9, 5), new Date(2026, 2, 7, 9, 5)].map((day) => fmtDmTime(+day))).toEqual([
    ...['09:05', '3/7 09:05'],
  ]);
  expect([1023, 1536, 1_048_575, 1_048_576].map(fmtFileSize)).toEqual(['1023B', '2KB', '1024KB', '1.0MB']);
});

test('only pictures are shown as pictures', () => {
  const given = [
    'https://a/b.jpg',
    'data:image/svg+xml;utf8,%3Csvg%3E%E9%9B%A8',
    'data:image/svg+xml;utf8,%',
    'javascript:alert(1)',
    'file:///etc/passwd',
    null,
  ];
  const drawing = 'data:image/svg+xml;base64,PHN2Zz7pm6g=';
  expect(given.map(pictureIn)).toEqual([given[0], drawing, undefined, undefined, undefined, undefined]);
});
