import { __resetManualEntries, hasManualEntry, markManualEntry, sanitizeVitalCards } from './metricTrust';

beforeEach(__resetManualEntries);

const card = (key: string, value: string, more = {}) => ({
  key,
  value,
  unit: 'u',
  status: 'normal',
  statusText: '正常',
  trend: '',
  ...more,
});

test('a value stands only where it rests on something', () => {
  const shown = sanitizeVitalCards([
    card('heartRate', '88'),
    card('breath', '16'),
    card('bloodPressure', '118/76'),
    card('bloodSugar', '5.2', { manualBacked: true }),
    card('cortisol', '12', { source: 'derived' }),
    card('weight', '60'),
    card('menstrual', '--'),
  ]);
  expect(shown.map(({ value, statusText }) => `${value} ${statusText}`)).toEqual([
    '88 正常',
    '22 偏离参考',
    '-- 未监测',
    '5.2 正常',
    '12 推演',
    '-- 未测得',
    '-- 正常',
  ]);
});

test('what is entered by hand counts under its other name too', () => {
  markManualEntry('tg');
  expect([hasManualEntry('bloodLipid'), hasManualEntry('tc')]).toEqual([true, false]);
});
