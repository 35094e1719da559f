import { validateConfig } from './checkAlgorithm';
import { DEFAULT_ALGORITHMS } from './defaultAlgorithms';
import { applyBundle, deriveByKey, isDerivable, resetToDefaults, validateBundle } from './vitalEstimates';

test.each([
  ['resp_rate', { heartRate: 72 }, { value: '18', level: 'normal', gaugePercent: (12 / 22) * 100 }],
  ['resp_rate', { heartRate: 82 }, { value: '21', level: 'warning', levelText: '轻度偏离' }],
  ['resp_rate', { heartRate: 30 }, null],
  ['anxiety', { stress: 30, hrv: 40 }, { value: '平稳', gaugePercent: 30, derivedFrom: 'stress' }],
  ['anxiety', { hrv: 44 }, { value: '平稳', levelText: '估算', desc: expect.stringContaining('实测 44ms') }],
  ['anxiety', { hrv: 9 }, { value: '明显紧绷', level: 'normal', levelText: '估算' }],
  ['anxiety', { stress: null, hrv: 3 }, null],
  ['depression_risk', { stress: 50 }, { value: '不作判断', level: 'normal' }],
  ['cortisol', { hrv: 45 }, { value: '14.3', level: 'normal' }],
  ['skin_water', { temperature: 36.5 }, { value: '54', desc: expect.stringContaining('36.5℃') }],
  ['tc', { heartRate: '75' }, { value: '4.4' }],
  ['blood_pressure', { heartRate: 80 }, { value: '122/82', gaugePercent: (32 / 70) * 100 }],
  ['blood_pressure', { stress: 0 }, { value: '110/74' }],
  ['blood_glucose', { hrv: 60 }, { value: '5.2' }],
  ['hemoglobin', { bloodOxygen: 65, heartRate: 80 }, { value: '140', derivedFrom: 'heartRate' }],
  ['constructor', { heartRate: 72 }, null],
])('%s from %o', (key, inputs, expected) => {
  const result = deriveByKey(key, inputs);
  if (expected) expect(result).toMatchObject(expected);
  else expect(result).toBeNull();
});

test('a bundle replaces the rules that it names, and only a sound one does', () => {
  jest.spyOn(console, 'warn').mockImplementation();
  for (const rule of Object.values(DEFAULT_ALGORITHMS).flat()) expect(validateConfig(rule)).toEqual([]);
  const [rule] = DEFAULT_ALGORITHMS.tc;
  const bundleOf = (algorithms: object, schemaVersion = 1) => ({
    schemaVersion,
    bundleVersion: 'b2',
    algorithms,
  });
  expect(validateBundle(bundleOf({}, 2))).toEqual(['schemaVersion 不匹配（收到 2，本端 1）']);
  expect(validateBundle(bundleOf({ tg: [rule] }))).toEqual(['tg: 配置内 key 为 tc，不一致']);
  expect(validateBundle(bundleOf({ tc: [{ ...rule, version: '', unit: null }] }))).toEqual([
    'tc: 缺少 version; 缺少 unit',
  ]);

  expect(applyBundle(bundleOf({ tc: [{ ...rule, transforms: [] }], iron: [{ ...rule, key: 'iron' }] }))).toBe(
    true,
  );
  expect(deriveByKey('tc', { heartRate: 75 })?.value).toBe('75');
  expect(deriveByKey('tg', { heartRate: 75 })?.value).toBe('1.25');
  expect(isDerivable('iron')).toBe(true);
  resetToDefaults();
  expect(isDerivable('iron')).toBe(false);
});
