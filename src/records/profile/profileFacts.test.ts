import { readRecord } from '@/core/profiles/healthHistory';

import { bmiText, measured, summarizeFamily, summarizePast, summarizePersonal } from './profileFacts';

const same = (text: string) => text;

test.each([
  ['175', '65', '21.2（正常）'],
  ['170', '69.27', '24.0（正常）'],
  ['160', '47.3', '18.5（偏瘦）'],
  ['160', '48', '18.8（正常）'],
  ['175cm', '65,5', '21.4（正常）'],
  ['', '65', ''],
  ['约175', '65', ''],
  ['175', '0', ''],
])('%s cm and %s kg give "%s"', (height, weight, text) => expect(bmiText(height, weight, same)).toBe(text));

test('a measure has its unit once', () => {
  expect([measured('175厘米', 'cm'), measured('65', 'kg'), measured('', 'kg')]).toEqual([
    '175 cm',
    '65 kg',
    '',
  ]);
});

test('histories are told in a line each', () => {
  const past = readRecord('past', {
    hasAllergy: true,
    hasDisease: true,
    customDiseases: [{ name: '鼻炎' }],
    hasSurgery: false,
  });
  expect(summarizePast(past, same).map(({ value }) => value)).toEqual(['已填写', '鼻炎', '无', '未填写']);
  const personal = readRecord('personal', {
    hasDrinking: true,
    drinkingYears: '1-3年',
    drinkingAmount: '少量',
  });
  expect(summarizePersonal(personal, same)[0].value).toBe('1-3年 · 少量');
  const custom = [{ name: '糖尿病', relation: '父亲' }, { name: '哮喘' }];
  const family = readRecord('family', { hasFamilyDisease: true, customFamilyDiseases: custom });
  expect(summarizeFamily(family, same)[0].value).toBe('父亲·糖尿病、哮喘');
});
