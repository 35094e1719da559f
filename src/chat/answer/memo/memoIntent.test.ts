import { loadOpinion } from '@/hearing/danger/opinion';

import { detectMemoIntent, isNoteToSelf, isTypedNote } from './memoIntent';

beforeEach(loadOpinion);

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
  ['别忘了我长期吃的降压药快没了，要去开', true, true],
  ['记一下，我对花生过敏', true, true],
  ['帮我记一下我的想法可以吗？', true, true],
  ['怎么才能记住要喝水', true, false],
  ['今天练功有个感悟呼吸要慢', true, false],
  ['记一下，我胸口很痛，左手发麻', false, false],
])('%s is a note when spoken: %s, when typed: %s', (text, isSpokenNote, isTyped) => {
  expect([isNoteToSelf(text), isTypedNote(text)]).toEqual([isSpokenNote, isTyped]);
});
