import { zh } from '@/i18n/zh';

export const MEALS = zh(['早餐', '午餐', '晚餐', '加餐'] as const);
export type Meal = (typeof MEALS)[number];

/** Something eaten or drunk. */
export type CalorieIntake = {
  /** The day to which it belongs, such as "2026-03-08". */
  date: string;
  meal: Meal;
  name: string;
  kcal: number;
  /** In grams. */
  protein: number;
  fat: number;
  carb: number;
};

export type ListedIntake = CalorieIntake & { id: string };

/** What a day gave and took, all in kilocalories where nothing else is said. */
export type CalorieSummary = {
  /** Weight, height and age are known. */
  profileReady: boolean;
  /** The most that the day should bring. */
  targetKcal: number;
  intakeKcal: number;
  burned: number;
  remaining: number;
  bmr: number;
  activityKcal: number;
  exerciseKcal: number;
  activityLevel: number;
  gender: string;
  age: number;
  heightCm?: number;
  weightKg?: number;
  /** Eaten, in grams. */
  protein: number;
  fat: number;
  carb: number;
  items: ListedIntake[];
};

export type CalorieGoal = {
  /** Null leaves it to what the body takes. */
  targetKcal: number | null;
  activityLevel: number;
};

/** What a photo of food shows. */
export type FoodRecognition = {
  items: { name: string; confidence?: number }[];
  totalKcal?: number;
  totalProtein?: number;
  totalFat?: number;
  totalCarb?: number;
  /** The portion that was taken for granted. */
  note?: string;
};

/** How many times the energy at rest a day takes. */
export const ACTIVITY_LEVELS = zh([
  { factor: 1.2, label: '久坐少动', description: '几乎不运动' },
  { factor: 1.375, label: '轻度活动', description: '每周 1-3 次轻运动' },
  { factor: 1.55, label: '中度活动', description: '每周 3-5 次运动' },
  { factor: 1.725, label: '高强度', description: '每周 6-7 次运动' },
]);

export const USUAL_ACTIVITY = 1.375;

type Nutrient = { name: string; share: number; kcalPerGram: number };

/** What the day's energy should be made of. */
export const NUTRIENTS = zh({
  protein: { name: '蛋白质', share: 0.2, kcalPerGram: 4 },
  fat: { name: '脂肪', share: 0.3, kcalPerGram: 9 },
  carb: { name: '碳水', share: 0.5, kcalPerGram: 4 },
}) satisfies Record<string, Nutrient>;

export type NutrientKey = keyof typeof NUTRIENTS;

export const gramsFor = (nutrient: NutrientKey, targetKcal: number): number => {
  const { share, kcalPerGram } = NUTRIENTS[nutrient];
  return Math.round((targetKcal * share) / kcalPerGram);
};

/** Whole percents of what there should be; 0 where that is not known. */
export const percentOf = (amount: number, target: number): number =>
  target > 0 ? Math.min(999, Math.max(0, Math.round((amount / target) * 100))) : 0;

/** The ceiling as it is sent: what is no number leaves it to the service. */
export function ceilingIn(text: string): number | null {
  const kcal = text.trim() === '' ? NaN : Number(text);
  return Number.isFinite(kcal) ? Math.round(Math.min(6000, Math.max(800, kcal))) : null;
}

/** A number while it is typed: one point, and no more than six characters. */
export function cleanNum(text: string): string {
  const digits = text.replace(/[^0-9.]/g, '');
  const last = digits.lastIndexOf('.');
  const isSecond = digits.indexOf('.') !== last;
  return (isSecond ? digits.slice(0, last) + digits.slice(last + 1) : digits).slice(0, 6);
}
