import { sanitizeReport, type VitalReportItem } from './checkupReport';
import { headlineOf, spokenReport } from './spokenReport';

const item = (key: string, value: string, level: VitalReportItem['level'] = 'normal'): VitalReportItem => ({
  key,
  name: key,
  icon: 'heart',
  value,
  unit: 'u',
  level,
  levelText: level === 'normal' ? '正常' : '偏高',
});

test('estimates rest on what was measured, and nothing else is shown or counted', () => {
  const { sections, summary } = sanitizeReport({
    measuredAt: '2026-03-08T01:30:00Z',
    summary: { totalCount: 99, abnormalCount: 99 },
    sections: [
      {
        key: 'heart',
        title: '心',
        note: '说明',
        items: [item('heart_rate', '88 bpm', 'warning'), item('blood_pressure', '180/120', 'abnormal')],
      },
      { key: 'mind', title: '神', note: '说明', items: [item('anxiety', '平稳'), item('weight', '60')] },
      { key: 'lab', title: '检验', note: '说明', items: [item('cortisol', '12')] },
    ],
  });
  expect(sections!.flatMap(({ items }) => items!).map(({ value, levelText }) => [value, levelText])).toEqual([
    ['88 bpm', '偏高'],
    ['126/84', '统计估算'],
    ['--', '未测得'],
    ['--', '未测得'],
    ['--', '未监测'],
  ]);
  expect(sections!.map(({ note }) => note)).toEqual(['说明', '说明', undefined]);
  expect(summary).toEqual({ totalCount: 1, abnormalCount: 1 });
});

test('what the service kept of the readings goes before what the items say', () => {
  const { sections } = sanitizeReport({
    measuredAt: '',
    summary: { observedRaw: { stress: 30 }, totalCount: 0, abnormalCount: 0 },
    sections: [{ key: 'mind', title: '神', items: [item('stress', '90'), item('anxiety', '--')] }],
  });
  expect(sections![0].items![1]).toMatchObject({ value: '平稳', gauge: { percent: 30 } });
});

test('every item has its card, each reading one warning, and whoever cannot look hears first what cannot wait', () => {
  const report = sanitizeReport({
    measuredAt: '',
    summary: { observedRaw: { hrv: 44, heartRate: 138 }, totalCount: 0, abnormalCount: 0 },
    sections: [
      {
        key: 'heart',
        title: '心肺',
        items: [
          item('hrv', '44'),
          { ...item('spo2', '84', 'abnormal'), unit: '%', urgent: '马上打 120' },
          item('heart_rate', '138', 'abnormal'),
          item('resp_rate', '--'),
        ],
      },
      {
        key: 'mind',
        title: '心神',
        items: [item('emotion', '--'), item('anxiety', '--'), item('cortisol', '--')],
      },
    ],
  });
  expect(report.sections![1].items!.map(({ key, levelText }) => [key, levelText])).toEqual([
    ['emotion', '估算'],
    ['anxiety', '估算'],
    ['cortisol', '统计估算'],
  ]);
  expect(report.summary).toMatchObject({ totalCount: 4, abnormalCount: 2 });
  const [first, headline, ...others] = spokenReport(report, (text) => text).split('\n');
  expect(first).toBe('spo2 84%。马上打 120。');
  expect(headline).toBe('spo2偏高、heart_rate偏高');
  expect(others).toEqual(['heart_rate 138 u，偏高', expect.stringContaining('不用于医学诊断')]);
});

test('what only the estimates show is one warning for the reading behind them', () => {
  const report = sanitizeReport({
    measuredAt: '',
    summary: { observedRaw: { stress: 55 }, totalCount: 0, abnormalCount: 0 },
    sections: [
      {
        key: 'mind',
        title: '心神',
        items: [item('stress', '55'), item('emotion', '--'), item('anxiety', '--')],
      },
    ],
  });
  expect(report.summary).toMatchObject({ totalCount: 3, abnormalCount: 1 });
  expect(spokenReport(report, (text) => text)).toContain('emotion 轻度波动，需关注');
  expect(headlineOf(report, (text) => text)).toBe('由stress推算的 2 项需要留意');
  const items = [item('stress', '70', 'warning'), ...report.sections![0].items!.slice(1)];
  const high = { ...report, sections: [{ ...report.sections![0], items }] };
  expect(headlineOf(high, (text) => text)).toBe('stress偏高，由它推算的 2 项随之偏高');
});
