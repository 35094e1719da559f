import { asksForQuiet, callsByName, withoutAddress } from './spokenTo';

test.each([
  ['别说话', true],
  ['不是跟你说', true],
  ['我在打电话', true],
  ['澄岚，安静一会儿吧', true],
  ["I wasn't talking to you", true],
  ['Be quiet, please.', true],
  ['别说话就咳', false],
  ['孩子一安静就睡着', false],
  ['我在打电话的时候耳朵疼', false],
  ['How do I get a quiet night?', false],
])('%s asks for quiet: %s', (text, isWished) => expect(asksForQuiet(text)).toBe(isWished));

test('whoever calls it by name is heard again', () => {
  expect(['橙蓝你在吗', '今天真累'].map(callsByName)).toEqual([true, false]);
  expect(['澄岚，今天几号', '澄岚'].map(withoutAddress)).toEqual(['今天几号', '澄岚']);
});
