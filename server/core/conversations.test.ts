import { forgottenRecords } from './records';
import { messagesOf, readMessages } from './conversations';

test('a long conversation can be read from its end, page by page, without what was never heard', () => {
  const own = forgottenRecords();
  for (const content of ['一', '二', '', '三', '四', '五']) {
    messagesOf(own, 'c1').put({ role: 'user', content });
  }
  const page = (first?: { created_at: string }) =>
    readMessages(own, 'c1', { limit: 2, before: first && Date.parse(first.created_at) });
  const last = page();
  const middle = page(last[0]);
  const pages = [page(middle[0]), middle, last];
  expect(pages.map((messages) => messages.map(({ content }) => content).join(''))).toEqual([
    '一',
    '二三',
    '四五',
  ]);
  expect(pages.flat()).toEqual(readMessages(own, 'c1'));
});
