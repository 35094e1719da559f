import { doubleHourOf, type DoubleHour } from '@/almanac/doubleHours';
import { weightedLife } from '@/store/report/model/metrics';

/** How a person is, each from 0 to 100. */
export type LifeState = { jing: number; qi: number; shen: number };

const BARS = {
  jing: { label: '精', color: '#00DF98', bgColor: '#B8E8D9' },
  qi: { label: '气', color: '#FF543A', bgColor: '#FFDBD5' },
  shen: { label: '神', color: '#8F44FF', bgColor: '#DBC2FF' },
};

/** What each double-hour is good for. */
export const HOUR_ADVICE: Record<DoubleHour['name'], string> = {
  子时: '宜安睡养胆，莫再熬夜',
  丑时: '宜熟睡，让肝血归藏',
  寅时: '宜深睡，注意肩颈保暖',
  卯时: '宜起身饮一杯温水',
  辰时: '宜吃一份温热的早餐',
  巳时: '宜专注做事，间或起身走动',
  午时: '宜小憩片刻，静心少言',
  未时: '宜多饮水，少食油腻',
  申时: '宜舒展肩背，补充水分',
  酉时: '宜清淡晚餐，缓步散行',
  戌时: '宜放下工作，与家人闲谈',
  亥时: '宜泡脚静坐，准备入睡',
};

const LEVELS = [
  { from: 85, level: '充盈', state: '精气神充盈' },
  { from: 70, level: '平稳', state: '精气神平稳' },
  { from: 55, level: '稍弱', state: '精气神稍弱' },
  { from: 0, level: '待养', state: '精气神需要休养' },
];

export const levelOf = (value: number) =>
  LEVELS.find(({ from }) => value >= from) ?? LEVELS[LEVELS.length - 1];

export function describeLifeState(state: LifeState, now: Date) {
  const value = weightedLife(state);
  const { level, state: words } = levelOf(value);
  const { name, meridian } = doubleHourOf(now.getHours());
  const bars = Object.entries(BARS).map(([key, bar]) => {
    const score = state[key as keyof LifeState];
    return [key, { ...bar, value: score, level: levelOf(score).level }];
  });
  return {
    lifeIndex: { value, level },
    jingQiShen: Object.fromEntries(bars),
    // The app takes this sentence apart to translate it.
    stateText: `${name}${meridian}当令，${words}。${HOUR_ADVICE[name]}`,
  };
}
