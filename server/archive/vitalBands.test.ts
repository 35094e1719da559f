import { GROUNDS } from '@/hearing/unfit/grounds';
import { forgottenRecords } from '../core/records';
import { noteHandReading } from './handReadings';
import { BANDS, type Bands } from '@/hearing/danger/vitalBands';
import { describeVital, type VitalMetric } from './vitalItems';

const typed = (metric: string, observed: object, traits: readonly string[]) =>
  noteHandReading(forgottenRecords(), metric, { ...observed }, traits);
const pressure = (traits: readonly string[], systolic: number, diastolic: number) =>
  typed('bloodPressure', { systolic, diastolic }, traits);
const counted = (metric: string, field: string) => (traits: readonly string[], value: number) =>
  typed(metric, { [field]: value }, traits);
const read = (metric: VitalMetric) => (traits: readonly string[], value: number) => {
  const { item, advice } = describeVital(metric, value, traits);
  return { item, advice: [advice] };
};
const breath = counted('breath', 'respRate');
const blood = counted('hemoglobin', 'hemoglobin');
const sugar = counted('bloodSugar', 'bloodSugar');
const [fever, oxygen, pulse] = (['temperature', 'bloodOxygen', 'heartRate'] as const).map(read);

/** What is told first on the safe side of a limit, and on the other. */
test.each([
  ['blood pressure', pressure([], 179, 109), /^静坐五分钟再量/, pressure([], 180, 80), /急诊.*120/],
  ['the lower one alone', pressure([], 150, 99), /^早晚各量/, pressure([], 150, 110), /急诊.*120/],
  ['in pregnancy', pressure(['怀孕'], 139, 89), /^歇五分钟/, pressure(['怀孕'], 140, 70), /^今天就打电话/],
  ['after birth', pressure(['哺乳或坐月子'], 159, 109), /^今天/, pressure(['怀孕'], 160, 100), /^现在就去/],
  ['shock', pressure([], 80, 50), /^起身放慢/, pressure([], 79, 50), /^躺下.*120/],
  ['breathing', breath([], 9), /^坐起来/, breath([], 8), /^马上打 120/],
  ['breathing fast', breath([], 24), /^坐下缓缓呼气/, breath([], 30), /^坐直，马上打 120/],
  ['a small child’s', breath(['不到六岁', '是孩子'], 39), /^保持/, breath(['是孩子'], 40), /^现在就带孩子/],
  ['hemoglobin', blood([], 80), /^这周去医院/, blood([], 79), /^今天就去医院/],
  ['hemoglobin that kills', blood([], 60), /^今天/, blood([], 59), /^现在就去急诊/],
  ['a man’s', blood(['女'], 129), /^饮食均衡/, blood(['男'], 129), /^查一次铁蛋白/],
  ['low sugar', sugar([], 3.9), /^三餐定时/, sugar([], 3.8), /^马上喝半杯糖水/],
  ['high sugar', sugar([], 16.6), /^明天就去/, sugar([], 16.7), /^现在就去急诊/],
  ['a mother’s sugar', sugar(['怀孕'], 5), /^三餐定时/, sugar(['怀孕', '血糖高'], 5.1), /^这两天就问产检/],
  ['a child’s sugar', sugar(['是孩子'], 6.9), /^换一天/, sugar(['是孩子'], 7), /^今天就带孩子/],
  ['oxygen', oxygen([], 95), /^常开窗/, oxygen([], 84), /^坐直，马上打 120/],
  ['a pulse', pulse([], 120), /^先坐下/, pulse([], 138), /急诊.*120/],
  [
    'a baby’s',
    pulse(['不到一岁', '是孩子'], 160),
    /^保持/,
    pulse(['不到六岁', '是孩子'], 141),
    /今天就去看儿科/,
  ],
  ['a child’s pressure', pressure(['是孩子'], 112, 70), /^少盐/, pressure(['不到六岁'], 112, 70), /^过几天/],
  ['a fever', fever([], 39.9), /^用体温计再量一次，小口/, fever([], 40), /急诊/],
  ['a child’s', fever(['是孩子'], 38.4), /^让孩子小口/, fever(['不到一岁', '是孩子'], 38), /现在就去急诊/],
  ['in chemotherapy', fever(['癌症治疗'], 37.9), /^过一小时/, fever(['癌症治疗'], 38), /^现在就去急诊/],
])('%s', (_, before, expected, from, expectedFrom) => {
  expect(before.advice[0]).toMatch(expected);
  expect(from.advice[0]).toMatch(expectedFrom);
});

test('of several blood fats the worst speaks first, and each that is too high has its say', () => {
  const { item, advice } = typed('bloodLipid', { tc: 5.5, tg: 12, hdl: 1.2 }, []);
  expect(advice).toEqual([expect.stringMatching(/^今天就去医院/), expect.stringMatching(/^少油腻/)]);
  expect(item).toMatchObject({ level: 'abnormal', urgent: advice[0] });
});

test('limits rise, and those of others are for people whom the app knows', () => {
  const known = ['男', '女', '不到六岁', ...GROUNDS.map(({ name }) => name)];
  for (const { all, others = [] } of Object.values<Bands>(BANDS)) {
    expect(known).toEqual(expect.arrayContaining(others.flatMap(([traits]) => traits)));
    for (const bands of [all, ...others.map(([, theirs]) => theirs)]) {
      const limits = bands.map(([below]) => below);
      expect(limits).toEqual([...limits].sort((a, b) => a - b));
      expect(limits.at(-1)).toBe(Infinity);
    }
  }
});
