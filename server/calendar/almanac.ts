import type { Lunar } from 'lunar-typescript';

/**
 * What the almanac says of a day and people can use. It also has days for burials and days against seeing a doctor:
 * nobody who looks after their health shall read that.
 */
const EVERYDAY = new Set(
  (
    '出行 会亲友 沐浴 理发 扫舍 整手足甲 裁衣 入学 习艺 栽种 牧养 祭祀 祈福 嫁娶 纳采 订盟 归宁 移徙 入宅 安床 ' +
    '修造 动土 安门 作灶 挂匾 开市 交易 立券 纳财 置产 赴任 雇佣 词讼 伐木 捕捉 取渔'
  ).split(' '),
);

const inUse = (items: readonly string[], otherwise: string): string[] => {
  const known = items.filter((item) => EVERYDAY.has(item));
  return known.length ? known : [otherwise];
};

export const goodFor = (day: Lunar): string[] => inUse(day.getDayYi(), '静养');
export const badFor = (day: Lunar): string[] => inUse(day.getDayJi(), '熬夜');
