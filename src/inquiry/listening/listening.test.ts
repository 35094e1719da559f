import { smellFindings, voiceFindings } from './findingLines';
import { summarise } from './recordingSummary';
import { FIRST_SMELL_ANSWERS, smellRequestOf, withSymptom } from './smellAnswers';
import type { WenDiagnosisResult } from './wenDiagnosisApi';

const zhCN = (text: string) => text;

test.each([
  [[], 120, { durationSec: 1 }],
  [[-40, -38.5, -37], 8040, { durationSec: 8, avgDb: -38.5, peakDb: -37 }],
  [[-38.5, -38], 8000, { durationSec: 8, avgDb: -38.2, peakDb: -38 }],
])('levels %p over %p ms', (levels, elapsed, summary) => {
  expect(summarise(levels, elapsed)).toEqual(summary);
});

test('a result without findings gives no lines, and a score of nothing is still a score', () => {
  expect(voiceFindings({} as WenDiagnosisResult, zhCN)).toEqual([]);
  const scored = { healthScore: 0, evidence: ['一', '二', '三'] } as unknown as WenDiagnosisResult;
  expect(voiceFindings(scored, zhCN)).toEqual([
    '闻诊·声音：评分0（未分级），置信度0%',
    '闻诊·声音依据：一',
    '闻诊·声音依据：二',
  ]);
});

test('a smell is told as it was chosen', () => {
  expect(smellRequestOf(FIRST_SMELL_ANSWERS)).toBeUndefined();
  const told = smellRequestOf({ ...FIRST_SMELL_ANSWERS, smellType: '腐' })!;
  expect(smellFindings({} as WenDiagnosisResult, told, zhCN)).toEqual([
    '闻诊·气味：腐气（腐败 / 酸腐·口气·新发·强度明显）',
  ]);
  const six = ['口气酸腐', '口气臭秽', '口气腥臭', '汗出腥膻', '汗出腐臭', '痰浊腥臭'] as const;
  expect(withSymptom(six, '二便臭秽')).toEqual(six);
  expect(withSymptom(six, '口气臭秽')).toHaveLength(5);
});
