import { detectMemoIntent, isTypedNote } from './memoIntent';

test.each([
  ['记住了', false, 'note'],
  ['帮我记住明天买药', true, 'note'],
  ['今天练功有个感悟呼吸要慢', true, 'insight'],
  ['我突然想到一个点子', true, 'inspiration'],
  ['这个感悟对吗', false, 'insight'],
  ['帮我记一下我的想法可以吗？', true, 'inspiration'],
  [`感悟${'。'.repeat(78)}`, true, 'insight'],
  [`感悟${'。'.repeat(79)}`, false, 'insight'],
])('%s is meant for oneself: %s, %s', (text, hit, kind) => {
  expect(detectMemoIntent(text)).toEqual({ hit, kind });
});

test.each([
  ['记一下明天复查要空腹', true],
  ['帮我记住明天买药', true],
  ['怎样才能记住要喝水', false],
  ['记一下，我对花生过敏', false],
])('%s, typed, is a note: %s', (text, isNote) => expect(isTypedNote(text)).toBe(isNote));
