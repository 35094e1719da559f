import { saysGoodbye } from './saysGoodbye';

test.each([
  ['好的，谢谢，再见', true],
  ['挂了吧', true],
  ['Thanks, bye!', true],
  ['切ってください', true],
  ['再见到他我就头疼', false],
  ['挂什么科', false],
  ['我想跟大家再见了', false],
  ['My goodbye was hard', false],
])('%s ends a call: %s', (text, isEnd) => expect(saysGoodbye(text)).toBe(isEnd));
