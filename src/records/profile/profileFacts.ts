import { plainNumber } from '@/core/form/plainNumber';
import type { FamilyHistory, PastHistory, PersonalHistory } from '@/core/profiles/healthHistory';
import { tpl, type Translate } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

export type HistoryItem = { label: string; value: string };

const BANDS = zh([
  { below: 18.5, name: '偏瘦' },
  { below: 24, name: '正常' },
  { below: 28, name: '超重' },
  { below: Infinity, name: '肥胖' },
]);

/** The body-mass index in words; empty as long as height or weight is unknown. */
export function bmiText(height: string, weight: string, t: Translate): string {
  const [cm, kg] = [height, weight].map((text) => parseFloat(plainNumber(text)));
  if (!(cm > 0 && kg > 0)) return '';
  // In this order halves stay halves: they are rounded up.
  const bmi = (kg * 10_000) / (cm * cm);
  const band = BANDS.find(({ below }) => bmi < below) ?? BANDS[3];
  return tpl(t, '{bmi}（{band}）', { bmi: (Math.round(bmi * 10) / 10).toFixed(1), band: t(band.name) });
}

const UNITS = { cm: /cm|厘米/g, kg: /kg|公斤|千克/g };

/** A measure with its unit, once, however it was typed. */
export const measured = (text: string, unit: keyof typeof UNITS): string =>
  text && `${text.replace(UNITS[unit], '').trim()} ${unit}`;

/** Nothing told is not "none": who helps in an emergency reads it too. */
const line = (
  has: boolean | undefined,
  entries: readonly string[],
  t: Translate,
  between = t('、'),
): string =>
  has ? entries.filter(Boolean).join(between) || t('已填写') : t(has === false ? '无' : '未填写');

const namesOf = (entries: readonly { name: string }[], t: Translate) => entries.map(({ name }) => t(name));

export const summarizePast = (past: PastHistory, t: Translate): HistoryItem[] => [
  {
    label: t('过敏史'),
    value: line(past.hasAllergy, [...past.allergySources.map(t), ...namesOf(past.customAllergies, t)], t),
  },
  {
    label: t('疾病史'),
    value: line(past.hasDisease, [...past.diseaseList.map(t), ...namesOf(past.customDiseases, t)], t),
  },
  {
    label: t('手术史'),
    value: line(past.hasSurgery, [...past.surgeryList.map(t), ...namesOf(past.customSurgeries, t)], t),
  },
  { label: t('用药史'), value: line(past.hasMedication, namesOf(past.medicationList, t), t) },
];

export function summarizePersonal(personal: PersonalHistory, t: Translate): HistoryItem[] {
  const { drinkingYears, drinkingFrequency, drinkingAmount, smokingYears, smokingAmount } = personal;
  const drinking = [drinkingYears, drinkingFrequency, drinkingAmount].map(t);
  const smoking = [smokingYears, smokingAmount].map(t);
  return [
    { label: t('饮酒史'), value: line(personal.hasDrinking, drinking, t, ' · ') },
    { label: t('吸烟史'), value: line(personal.hasSmoking, smoking, t, ' · ') },
  ];
}

export function summarizeFamily(family: FamilyHistory, t: Translate): HistoryItem[] {
  const custom = family.customFamilyDiseases.map(({ relation, name }) =>
    relation ? `${t(relation)}·${t(name)}` : t(name),
  );
  const diseases = [...family.familyDiseaseList.map(t), ...custom];
  return [{ label: t('家族疾病'), value: line(family.hasFamilyDisease, diseases, t) }];
}
