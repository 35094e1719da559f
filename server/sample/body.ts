import type { CalorieIntake } from '@/body/calories/calories';
import { recordMoment } from '@/body/weight/bodyRecord';
import { estimateCalories, findSport } from '@/body/exercise/sports';
import { fmtDate } from '@/almanac/calendarDays';
import { familyOf, recordsFor } from '../archive/family';
import { noteWeighing } from '../archive/bodyRecords';
import { noteIntake } from '../life/calories';
import { noteWorkout } from '../archive/workouts';
import { daysAgo, type Sample } from '../household/household';
import { PEOPLE } from '../household/people';

const YEAR = 360;
/** In kilograms: a year ago, and now. */
const [THEN, NOW] = [59.2, 56.3];

type Food = Omit<CalorieIntake, 'date' | 'meal'>;

const food = (name: string, kcal: number, protein: number, fat: number, carb: number): Food => ({
  name,
  kcal,
  protein,
  fat,
  carb,
});

const BREAKFASTS = [
  food('小米粥一碗、水煮蛋', 245, 11, 6.5, 36),
  food('燕麦牛奶、核桃两颗', 320, 12, 13, 39),
  food('全麦吐司、无糖豆浆', 265, 13, 6, 40),
];
const LUNCHES = [
  food('米饭、清蒸鲈鱼、炒青菜', 560, 34, 15, 72),
  food('牛肉面（小份）', 520, 28, 14, 70),
  food('糙米饭、番茄炒蛋、豆腐汤', 540, 25, 18, 68),
];
const DINNERS = [food('山药排骨汤、杂粮饭半碗', 430, 24, 16, 47), food('虾仁西兰花、蒸南瓜', 350, 27, 9, 41)];

const eaten = [
  ['早餐', '07:40', BREAKFASTS],
  ['午餐', '12:20', LUNCHES],
  ['晚餐', '18:10', DINNERS],
] as const;

/** What she and her daughter weigh, what she eats, and the sport that her ring has felt too. */
const fill: Sample = ({ records, userId }) => {
  const own = records.of(userId);
  const now = Date.now();
  const week = [3, 2, 4, 3];
  for (let [days, turn] = [YEAR, 0]; days >= 0; days -= week[turn++ % week.length]) {
    const at = new Date(daysAgo(days, '07:10'));
    // Today she may not be up yet.
    if (at.getTime() >= now) continue;
    const course = NOW + ((THEN - NOW) * days) / YEAR;
    const weight = Math.round((course + 0.35 * Math.sin(days)) * 10) / 10;
    const bodyFat = Math.round((weight * 0.62 - 9.4) * 10) / 10;
    noteWeighing(own, { ...recordMoment(at), weight, bodyFat, source: '智能体脂秤' }, at);
  }

  const daughter = familyOf(own)
    .list()
    .find(({ name }) => name === PEOPLE.yihe.name);
  for (const [days, height, weight] of daughter ? GROWING : []) {
    const at = new Date(daysAgo(days, '20:05'));
    noteWeighing(recordsFor(own, daughter!.id), { ...recordMoment(at), height, weight }, at);
  }

  for (let days = 6; days >= 0; days--) {
    for (const [meal, time, foods] of eaten) {
      const at = daysAgo(days, time);
      if (at < now) noteIntake(own, { ...foods[days % foods.length], meal, date: fmtDate(new Date(at)) }, at);
    }
  }

  for (let days = 35; days >= 0; days--) {
    const day = new Date(daysAgo(days, '00:00')).getDay();
    const workout = WORKOUTS[day];
    if (!workout) continue;
    const { key, time, minutes, km, ...felt } = workout;
    const startedAt = daysAgo(days, time);
    const endedAt = startedAt + minutes * 60_000;
    if (endedAt > now) continue;
    const { sport, category } = findSport(key)!;
    const calories = estimateCalories(sport.met, NOW, minutes * 60);
    noteWorkout(own, {
      ...felt,
      sportKey: sport.key,
      sportName: sport.name,
      categoryKey: category.key,
      categoryName: category.name,
      durationSec: minutes * 60,
      distanceKm: km && Math.round((km + 0.3 * Math.sin(days)) * 100) / 100,
      calories,
      startedAt,
      endedAt,
    });
  }
};

const GROWING = [
  [300, 122, 23.1],
  [180, 124.5, 24],
  [60, 126.5, 25.2],
  [9, 127.5, 25.8],
] as const;

const RUN = {
  key: 'outdoor_run',
  time: '18:30',
  minutes: 45,
  km: 5.9,
  steps: 5040,
  avgHeartRate: 112,
  source: '戒指',
};
/** By the day of the week. */
const WORKOUTS = [
  { key: 'yoga', time: '09:00', minutes: 40, km: 0 },
  undefined,
  RUN,
  { key: 'baduanjin', time: '06:50', minutes: 15, km: 0 },
  RUN,
  undefined,
  RUN,
];

export default fill;
