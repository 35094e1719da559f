import { amountsIn, bloodUnitIn, toMmol } from './bloodUnits';

test('each place has its unit, and what a meter shows is kept as the same amount', () => {
  const zones = ['Asia/Shanghai', 'Europe/Berlin', 'Europe/London', 'America/New_York', 'America/Toronto'];
  expect(zones.map(bloodUnitIn)).toEqual(['mmol/L', 'mg/dL', 'mmol/L', 'mg/dL', 'mmol/L']);
  expect(toMmol('bloodSugar', 110, 'mg/dL')).toBeCloseTo(6.1, 1);
  expect(toMmol('bloodSugar', 32, 'mg/dL')).toBeCloseTo(1.8, 1);
  expect(toMmol('tc', 200, 'mg/dL')).toBeCloseTo(5.17, 2);
  expect(amountsIn('mg/dL', '3.9–6.1 mmol/L', 'bloodSugar')).toBe('70–110 mg/dL');
  expect(amountsIn('mg/dL', '< 5.2 mmol/L', 'tc')).toBe('< 200 mg/dL');
  // As other languages write it.
  expect(amountsIn('mg/dL', 'nüchtern 3,9-6,1 mmol/L', 'bloodSugar')).toBe('nüchtern 70-110 mg/dL');
  expect(amountsIn('mmol/L', '3.9–6.1 mmol/L', 'bloodSugar')).toBe('3.9–6.1 mmol/L');
});
