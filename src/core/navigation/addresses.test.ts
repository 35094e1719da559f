import { isOpenable, isWebAddress } from './addresses';

test.each([
  ['https://example.com/a', true, true],
  [' HTTP://example.com', true, true],
  ['weixin://dl/moments', false, true],
  ['javascript:alert(1)', false, false],
  ['JavaScript:alert(1)', false, false],
  ['java\nscript:alert(1)', false, false],
  ['data:text/html,x', false, false],
  ['vbscript:x', false, false],
  ['file:///etc/passwd', false, false],
  ['blob:https://example.com/x', false, false],
  ['intent://x#Intent;end', false, false],
  ['//example.com', false, false],
  ['', false, false],
])('%j is a web address: %s, and may be opened: %s', (url, isWeb, mayOpen) => {
  expect([isWebAddress(url), isOpenable(url)]).toEqual([isWeb, mayOpen]);
});
