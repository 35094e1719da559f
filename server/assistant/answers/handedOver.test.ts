import { analysisRequest } from '@/body/weight/analysisRequest';
import type { BodyRecord } from '@/body/weight/bodyRecord';
import { writtenByApp } from '@/core/navigation/writtenByApp';
import { forgottenRecords } from '../../core/records';
import { answerFor } from '../answerFor';

const RECORDS = [
  { date: '2026-12-20', weight: 82, bmi: 28.4, height: 170 },
  { date: '2026-11-20', weight: 78, bmi: 27, height: 170 },
] as BodyRecord[];

const REPORT = ['Please explain this report to me:', 'Qi deficiency, 62', 'Tired since spring', 'Sum it up.'];

test.each([
  ['zh-CN', analysisRequest(RECORDS), /^最近一次是 82 公斤，BMI 28.4，肥胖。比 2026-11-20 重了 4 公斤。/],
  ['en-US', analysisRequest(RECORDS), /^Weight: 82 kg, BMI 28.4 \(Obese\); 2026-11-20: 78 kg/],
  ['zh-CN', analysisRequest([]), /^还没有体重记录/],
  ['en-US', REPORT.join('\n'), /^Qi deficiency, 62\n\n## /],
])('in %s the figures that a page hands over are read', async (lang, message, expected) =>
  expect((await answerFor({ own: forgottenRecords() }, { text: writtenByApp(message), lang })).text).toMatch(
    expected,
  ),
);
