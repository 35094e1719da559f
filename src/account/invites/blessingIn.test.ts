import { blessingIn } from './blessingIn';

test.each([
  ' BC427D60',
  '「BC427D60」',
  'bc427d60',
  '我的祝福语邀请码「BC427D60」，在注册/登录页填写',
  'My blessing code BC427D60!',
])('%s', (pasted) => expect(blessingIn(pasted)).toBe('BC427D60'));
