import { calendarsIn } from './calendars';

test('a festival has the name by which the app knows it, and a date the reader’s language', async () => {
  const day = new Date(2026, 7, 19);
  expect((await calendarsIn('zh-CN', day)).lunar.parts.festival).toBe('七夕');
  const english = await calendarsIn('en-US', day);
  expect(english.lunar.parts.date).toBe('Aug 19 L7');
  expect(Object.values(english).filter(({ text }) => /\p{Script=Han}/u.test(text))).toEqual([]);
});
