import { alarmIn } from '@/hearing/danger/alarmIn';
import { loadOpinion } from '@/hearing/danger/opinion';
import { EMERGENCY_ANSWERS } from '../../english/emergencies';
import { SIGNS } from '../../urgency/allSigns';
import { EMERGENCIES } from './emergencies';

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

test('whoever writes another language is sent for an ambulance where the table of signs says so', () => {
  const isCalled = (text: string) => /^[^.]*\bcall\b[^.]*\{(?:ambulance|fire)\}/i.test(text);
  const slower = Object.entries(EMERGENCIES).filter(
    ([kind, { sign }]) =>
      SIGNS[sign].soon === '120' && !isCalled(EMERGENCY_ANSWERS[kind as keyof typeof EMERGENCIES]),
  );
  expect(slower).toEqual([]);
});
