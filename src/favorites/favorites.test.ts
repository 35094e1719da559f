import { initialTabOf, shortTabLabel } from './favoritesTabs';
import { followUpOn } from './followUp';
import { fmtFavDate, fmtMsgTime } from './savedDates';

const asIs = (text: string) => text;

test.each([
  ['2026-03-09T00:00', '星期一', '星期一 00:00'],
  ['2026-03-08T23:59', '3月8日', '2026年3月8日 23:59'],
  ['2025-12-31T09:05', '2025年12月31日', '2025年12月31日 09:05'],
  ['soon', '', ''],
])('%s is told on a Wednesday as %s', (time, inList, inConversation) => {
  const wednesday = new Date(2026, 2, 11, 12);
  expect([fmtFavDate(time, asIs, wednesday), fmtMsgTime(time, asIs, wednesday)]).toEqual([
    inList,
    inConversation,
  ]);
});

test('tabs are named in every language, and an unknown one opens the first', () => {
  expect(shortTabLabel('system', 'avatar')).toBe('气质图鉴');
  expect(shortTabLabel('ja-JP', 'wuxing')).toBe('五行');
  expect(shortTabLabel('xx-XX', 'avatar')).toBe('Avatars');
  expect([undefined, 'music', 'certificate'].map(initialTabOf)).toEqual(['chat', 'chat', 'certificate']);
});

test('a long answer is quoted up to its 200th unit, without half a character', () => {
  expect(followUpOn('安'.repeat(200), asIs)).toContain(`「${'安'.repeat(200)}」\n`);
  expect(followUpOn(`${'安'.repeat(199)}🌿好`, asIs)).toContain(`「${'安'.repeat(199)}…」`);
});
