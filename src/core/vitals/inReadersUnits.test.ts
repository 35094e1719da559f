import { inReadersUnits } from './inReadersUnits';

const HOT = '仍在 40℃ 以上现在就去急诊';
const ABROAD = {
  blood: 'mg/dL',
  temperature: 'F',
  t: (text: string) => (text === HOT ? 'Still above 40 °C: go to the ER now' : text),
} as const;

test('what the service tells of measured values stands in the units of its reader', () => {
  const sugar = {
    key: 'blood_glucose',
    value: '5.2',
    unit: 'mmol/L',
    ref: '3.9–6.1 mmol/L',
    level: 'normal',
  };
  const heat = { key: 'temperature', value: 36.5, unit: '°C', trend: '+0.5 °C' };
  const potassium = { key: 'potassium', value: '4.2', unit: 'mmol/L', ref: '3.5–5.3 mmol/L' };
  const missing = { key: 'tc', value: '--', unit: 'mmol/L' };
  expect(inReadersUnits(ABROAD, { items: [sugar, heat, potassium, missing] }).items).toEqual([
    { ...sugar, value: '94', unit: 'mg/dL', ref: '70–110 mg/dL' },
    { ...heat, value: 97.7, unit: '°F', trend: '+0.9 °F' },
    potassium,
    { ...missing, unit: 'mg/dL' },
  ]);
  // A text of the app is found in the reader's language by its own words.
  expect(inReadersUnits(ABROAD, HOT, 'temperature')).toBe('Still above 104 °F: go to the ER now');
  // What was shown once comes out the same.
  const shown = inReadersUnits(ABROAD, sugar);
  expect(inReadersUnits(ABROAD, shown)).toEqual(shown);
  expect(inReadersUnits(ABROAD, '总胆固醇最近是 4.6 mmol/L', 'bloodLipid')).toBe('总胆固醇最近是 178 mg/dL');
});
