/*
 * Keeps somebody's calorie count: the food they note, the daily ceiling they set, and the balance
 * of a day. noteIntake and setGoal check what was sent before storing it, and calorieSummary works
 * everything out afresh from those records, the build and the workouts. The resting need links the
 * two sides, as it gives both the default ceiling and the lowest ceiling that a frail person may
 * set.
 */
import { entryIn } from '@/almanac/entryIn';
import {
  ACTIVITY_LEVELS,
  MEALS,
  USUAL_ACTIVITY,
  type CalorieGoal,
  type CalorieIntake,
  type CalorieSummary,
  type Meal,
} from '@/body/calories/calories';
import { fmtDate } from '@/almanac/calendarDays';
import { numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import { dayOfKey } from '../core/dayAsked';
import type { OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { gateFor } from '../advice/gate';
import { personOf } from '../person/person';
import { buildOf } from '../archive/bodyRecords';
import { exerciseKcalOn } from '../archive/workouts';

const intakesOf = (own: OwnRecords) => own.many<CalorieIntake>('intakes');
const goalOf = (own: OwnRecords) => own.one<CalorieGoal>('calorie-goal');

/** What a body takes at rest in a day, after Mifflin and St Jeor. */
function restingKcal({ weightKg, heightCm, age, gender }: Build): number {
  // Where the gender is neither 男 nor 女, -78 stands halfway between 5 and -161.
  const own = entryIn({ 男: 5, 女: -161 }, gender) ?? -78;
  // A woman of 60 kg, 165 cm and 30 years comes to 600 + 1031.25 - 150 - 161 = 1320.25.
  return 10 * weightKg + 6.25 * heightCm - 5 * age + own;
}

type Build = { weightKg: number; heightCm: number; age: number; gender: string };

export function calorieSummary(own: OwnRecords, day: string): CalorieSummary {
  const { weightKg, heightCm, age, gender } = buildOf(own);
  // A weight or height of 0 counts as missing, but an age of 0 does not.
  const profileReady = !!weightKg && !!heightCm && age !== undefined;
  const { targetKcal: goal = null, activityLevel = USUAL_ACTIVITY } = goalOf(own).read() ?? {};
  const bmr = profileReady ? Math.round(restingKcal({ weightKg, heightCm, age, gender })) : 0;
  // The factor covers the whole day, rest included, so 1 is taken off to leave what moving adds:
  // 1320 at a factor of 1.2 gives 264.
  const activityKcal = Math.round(bmr * (activityLevel - 1));
  // Workouts raise `burned` but not the target, so they do not enlarge what remains to be eaten.
  const exerciseKcal = Math.round(exerciseKcalOn(own, day));

  const items = intakesOf(own)
    .list({ with: { date: day }, oldestFirst: true })
    .map(({ created_at, updated_at, ...intake }) => intake);
  // Rounds the sum, not the items, to one decimal, which also clears floating-point residue such
  // as 0.1 + 0.2.
  const eaten = (part: 'kcal' | 'protein' | 'fat' | 'carb') =>
    Math.round(items.reduce((sum, item) => sum + item[part], 0) * 10) / 10;
  const intakeKcal = eaten('kcal');
  const targetKcal = goal ?? bmr + activityKcal;
  return {
    profileReady,
    targetKcal,
    intakeKcal,
    burned: bmr + activityKcal + exerciseKcal,
    // Without a ceiling nothing is left of it.
    remaining: targetKcal ? targetKcal - intakeKcal : 0,
    bmr,
    activityKcal,
    exerciseKcal,
    activityLevel,
    gender,
    age: age ?? 0,
    heightCm,
    weightKg,
    protein: eaten('protein'),
    fat: eaten('fat'),
    carb: eaten('carb'),
    items,
  };
}

const MOST_KCAL = 20_000;
const MOST_GRAMS = 5000;

export function noteIntake(own: OwnRecords, told: Fields, at?: number) {
  // Nutrients are clamped rather than refused: unreadable or negative becomes 0, and 6000 becomes
  // 5000.
  const grams = (field: string) => Math.min(MOST_GRAMS, Math.max(0, numberOf(told[field]) ?? 0));
  // Rounded before the check, so 0.4 turns into 0 and is refused like a missing value.
  const kcal = Math.round(numberOf(told.kcal) ?? 0);
  const date = fmtDate(dayOfKey(told.date));
  if (kcal <= 0 || kcal > MOST_KCAL) refuse(400, '请填写有效热量（千卡）');
  // Built in full before anything is stored, so a blank name is refused without leaving a record.
  // An unknown meal is filed as 加餐.
  const intake: CalorieIntake = {
    date,
    meal: MEALS.includes(told.meal as Meal) ? (told.meal as Meal) : '加餐',
    name: textOf(told.name).trim().slice(0, 60) || refuse(400, '请填写食物名称'),
    kcal,
    protein: grams('protein'),
    fat: grams('fat'),
    carb: grams('carb'),
  };
  const { id } = intakesOf(own).put(intake, { at });
  return { id };
}

export const removeIntake = (own: OwnRecords, id: string) => intakesOf(own).remove(id);

/** Whoever must not lose weight or go hungry needs what their body takes in a day. */
function leastKcal(own: OwnRecords): number {
  const { allows } = gateFor(personOf(own));
  if (allows('减重') && allows('断食')) return 0;
  const { weightKg = 0, heightCm = 0, age, gender } = buildOf(own);
  // Without weight or height this is 0 and the fixed minimum decides. A missing age alone is taken
  // as 30.
  const resting = weightKg && heightCm ? restingKcal({ weightKg, heightCm, age: age ?? 30, gender }) : 0;
  // Rounds up to the next 50, so 1612 becomes 1650 and the limit does not fall below the need.
  return Math.max(LEAST_FOR_THE_FRAIL, Math.ceil((resting * USUAL_ACTIVITY) / 50) * 50);
}

const LEAST_FOR_THE_FRAIL = 1600;

export function setGoal(own: OwnRecords, { targetKcal, activityLevel }: Fields) {
  const target = numberOf(targetKcal);
  // Both ends are allowed. A null target skips the limits and leaves the ceiling to be reckoned
  // from the body.
  if (target !== null && (target < 800 || target > 6000)) refuse(400, '每日上限应在 800–6000 千卡之间');
  const least = target === null ? 0 : leastKcal(own);
  if (target !== null && target < least) {
    refuse(400, `照你现在的身体，每日上限不能低于 ${least} 千卡；想改体重，先问医生或营养科`);
  }
  // Compared strictly, so a factor sent as text matches no level and the usual one is stored.
  const level = ACTIVITY_LEVELS.find(({ factor }) => factor === activityLevel);
  goalOf(own).write({
    targetKcal: target && Math.round(target),
    activityLevel: level?.factor ?? USUAL_ACTIVITY,
  });
}
