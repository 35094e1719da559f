/** How a person is, each from 0 to 100. */
export type LifeState = { jing: number; qi: number; shen: number };

const BARS = {
  jing: { label: '精', color: '#00DF98' },
  qi: { label: '气', color: '#FF543A' },
  shen: { label: '神', color: '#8F44FF' },
};

/** From the hour before midnight on, two hours each. */
const DOUBLE_HOURS = [
  { name: '子时', organ: '胆经', advice: '宜安睡养胆，莫再熬夜' },
  { name: '丑时', organ: '肝经', advice: '宜熟睡，让肝血归藏' },
  { name: '寅时', organ: '肺经', advice: '宜深睡，注意肩颈保暖' },
  { name: '卯时', organ: '大肠经', advice: '宜起身饮一杯温水' },
  { name: '辰时', organ: '胃经', advice: '宜吃一份温热的早餐' },
  { name: '巳时', organ: '脾经', advice: '宜专注做事，间或起身走动' },
  { name: '午时', organ: '心经', advice: '宜小憩片刻，静心少言' },
  { name: '未时', organ: '小肠经', advice: '宜多饮水，少食油腻' },
  { name: '申时', organ: '膀胱经', advice: '宜舒展肩背，补充水分' },
  { name: '酉时', organ: '肾经', advice: '宜清淡晚餐，缓步散行' },
  { name: '戌时', organ: '心包经', advice: '宜放下工作，与家人闲谈' },
  { name: '亥时', organ: '三焦经', advice: '宜泡脚静坐，准备入睡' },
];

const LEVELS = [
  { from: 85, level: '充盈', state: '精气神充盈' },
  { from: 70, level: '平稳', state: '精气神平稳' },
  { from: 55, level: '稍弱', state: '精气神稍弱' },
  { from: 0, level: '待养', state: '精气神需要休养' },
];

const levelOf = (value: number) => LEVELS.find(({ from }) => value >= from) ?? LEVELS[LEVELS.length - 1];

export function describeLifeState(state: LifeState, now: Date) {
  const value = Math.round((state.jing + state.qi + state.shen) / 3);
  const { level, state: words } = levelOf(value);
  const { name, organ, advice } = DOUBLE_HOURS[Math.floor(((now.getHours() + 1) % 24) / 2)];
  const bars = Object.entries(BARS).map(([key, bar]) => {
    const score = state[key as keyof LifeState];
    return [key, { ...bar, value: score, level: levelOf(score).level }];
  });
  return {
    lifeIndex: { value, level },
    jingQiShen: Object.fromEntries(bars),
    // The app takes this sentence apart to translate it.
    stateText: `${name}${organ}当令，${words}。${advice}`,
  };
}
