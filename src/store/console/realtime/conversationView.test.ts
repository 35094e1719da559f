import { afterChange, BEFORE } from './conversationView';

test('a growing line stays in its place, and the last four stay at all', () => {
  const said = [
    ['user', '睡不着', true],
    ['user', '还多梦', true],
    ['assistant', '早点', false],
    ['assistant', '早点睡。', false],
    ['assistant', '早点睡。', true],
    ['user', '好', true],
    ['assistant', '晚安。', true],
  ] as const;
  const { captions } = said.reduce(
    (view, [role, text, final]) => afterChange(view, { type: 'caption', role, text, final }),
    BEFORE,
  );
  expect(captions.map(({ text }) => text)).toEqual(['还多梦', '早点睡。', '好', '晚安。']);
});
