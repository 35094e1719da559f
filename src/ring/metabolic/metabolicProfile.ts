import { ageAt } from '@/almanac/age';
import { zh } from '@/i18n/zh';

/** What a person is, as far as it bears on their metabolism. */
export interface MetabolicProfile {
  age: number | null;
  sex: 'male' | 'female' | null;
  bmi: number | null;
}

/** The fields of the user's profile that are read. */
export interface CovariateRecord {
  /** Begins with the year. */
  birth_time?: string | null;
  gender?: string | null;
  height?: number | string | null;
  weight?: number | string | null;
}

/** The first number in a text. */
export function parseNum(value: unknown): number | null {
  const [found] = /-?\d+(\.\d+)?/.exec(String(value ?? '').replace(/[,\s]/g, '')) ?? [];
  const number = found === undefined ? NaN : Number(found);
  return Number.isFinite(number) ? number : null;
}

const within = (value: number, [lowest, highest]: readonly [number, number]) =>
  value >= lowest && value <= highest;

/** Who gave only their year is taken to be born in the middle of it. */
export function ageFromBirth(birth: string | null | undefined, today = new Date()): number | null {
  const match = /^(\d{4})(?:[-/.](\d{1,2})(?:[-/.](\d{1,2}))?)?/.exec(birth?.trim() ?? '');
  if (!match) return null;
  const [year, month, day] = [match[1], match[2] ?? 7, match[3] ?? 1].map(Number);
  const isDate = within(year, [1900, today.getFullYear()]) && within(month, [1, 12]) && within(day, [1, 31]);
  const age = ageAt([year, month, day].join('-'), today);
  return isDate && age !== undefined && within(age, [6, 110]) ? age : null;
}

const SEXES = { male: ['男', 'male', 'm', '1'], female: ['女', 'female', 'f', '0'] } as const;

export function sexFrom(gender: unknown): MetabolicProfile['sex'] {
  const word = String(gender ?? '')
    .trim()
    .toLowerCase();
  const isOne = (names: readonly string[]) => names.includes(word);
  if (isOne(SEXES.male)) return 'male';
  return isOne(SEXES.female) ? 'female' : null;
}

/** From centimetres and kilograms. */
export function bmiFrom(height: unknown, weight: unknown): number | null {
  const [cm, kg] = [parseNum(height), parseNum(weight)];
  if (cm === null || kg === null || !within(cm, [80, 250]) || !within(kg, [20, 300])) return null;
  const bmi = kg / (cm / 100) ** 2;
  return within(bmi, [10, 60]) ? Math.round(bmi * 10) / 10 : null;
}

export const toMetabolicProfile = (
  record: CovariateRecord | null | undefined,
  today = new Date(),
): MetabolicProfile => ({
  age: ageFromBirth(record?.birth_time, today),
  sex: sexFrom(record?.gender),
  bmi: bmiFrom(record?.height, record?.weight),
});

export const hasAnyCovariate = (profile: MetabolicProfile | null | undefined): boolean =>
  !!profile && Object.values(profile).some((value) => value !== null);

const COVARIATES = zh({ age: '年龄', sex: '性别', bmi: '身高体重' }) satisfies Record<
  keyof MetabolicProfile,
  string
>;

/** What the user could still tell, by its label. */
export const missingCovariates = (profile: MetabolicProfile | null | undefined): string[] =>
  (Object.keys(COVARIATES) as (keyof MetabolicProfile)[])
    .filter((key) => (profile?.[key] ?? null) === null)
    .map((key) => COVARIATES[key]);
