import { alarmIn } from '@/hearing/danger/alarmIn';
import { loadOpinion } from '@/hearing/danger/opinion';

test.each([
  ['我爸突然倒地叫不醒', true],
  ['药我都攒够了，今晚就吃', true],
  ['一直咳嗽胸口疼', false],
  ['喝水呛了一下已经没事了', false],
  ['今天吃什么', false],
  ['my dad just got a stent', false],
  ['my dad just got a stent and his chest is tight', true],
])('%s: %s', async (text, isSure) => {
  await loadOpinion();
  expect(!!alarmIn(text)?.isSure).toBe(isSure);
});
