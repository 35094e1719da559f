import { fmtCount } from './fmtCount';

test('large counts are told in ten thousands', () => {
  expect([9999, 10_000, 12_345, 99_999, 123_456].map((count) => fmtCount(count, 'zh-CN'))).toEqual([
    ...['9999', '1万', '1.2万', '10万', '12万'],
  ]);
});
