import { detectMemoIntent, isNoteToSelf } from './memoIntent';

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
  ['别忘了晚上吃降压药', true],
  ['帮我记一下，周三去开药，顺便量血压', true],
  ['别忘了家里有降压药，带上过敏药', true],
  ['记一下，我对花生过敏', false],
  ['帮我记住我妈有高血压', false],
  ['记一下，我在吃华法林这个药', false],
])('%s is a note to oneself, and not for the archive: %s', (text, isNote) =>
  expect(isNoteToSelf(text)).toBe(isNote),
);
