import type { GeoClimate } from '@/store/customers/sky/skyService';
import { placeEffects } from './placeRules';

const PLACES = {
  杭州: { elevation: 19, region: '浙江 · 中国', climate: '亚热带湿润', waterSoil: '平原，水土平和' },
  上海: { elevation: 4, region: '上海 · 中国', climate: '暖温带季风', waterSoil: '平原，水土平和' },
  北京: { elevation: 44, region: '北京 · 中国', climate: '中温带', waterSoil: '平原，水土平和' },
  广州: { elevation: 21, region: '广东 · 中国', climate: '热带·亚热带湿热', waterSoil: '水偏软，湿气偏重' },
  拉萨: { elevation: 3650, region: '西藏 · 中国', climate: '亚热带湿润', waterSoil: '高海拔干燥，水性偏硬' },
  西宁: { elevation: 2261, region: '青海 · 中国', climate: '暖温带季风', waterSoil: '高海拔干燥，水性偏硬' },
  乌海: {
    elevation: 1105,
    region: '内蒙古 · 中国',
    climate: '中温带',
    waterSoil: '山地，水偏硬、昼夜温差大',
  },
} satisfies Record<string, Omit<GeoClimate, 'place' | 'lat' | 'lon'>>;

const effectsIn = (place: keyof typeof PLACES, pattern: string, shenLow = false) =>
  placeEffects({ geo: { place, lat: 0, lon: 0, ...PLACES[place] }, pattern, constitution: '', shenLow });

test.each<[keyof typeof PLACES, string, string[]]>([
  ['杭州', '脾虚湿困证', ['湿度偏高', '海拔与气压', '城市节奏']],
  ['广州', '肝火上炎证', ['湿度偏高', '湿热叠加', '沿海水产', '海拔与气压', '城市节奏']],
  // A cold type has no heat to add to.
  ['广州', '肾阳虚证', ['湿度偏高', '沿海水产', '海拔与气压', '城市节奏']],
  // The latitude says humid and hot, the height says otherwise.
  ['拉萨', '阴虚火旺证', ['气候偏燥', '海拔偏高']],
  ['西宁', '脾虚湿困证', ['气候偏燥', '寒冷期长', '海拔偏高']],
  ['乌海', '脾虚湿困证', ['寒冷期长', '海拔与气压']],
])('in %s, %s meets only what the place has', (place, pattern, factors) => {
  expect(effectsIn(place, pattern).map(({ factor }) => factor)).toEqual(factors);
});

test.each<[claim: string, place: keyof typeof PLACES, tells: string, silent: string]>([
  ['的湿滞底子', '杭州', '脾虚湿困证', '阴虚火旺证'],
  ['你脾运本就不算强', '上海', '脾虚湿困证', '心火亢盛证'],
  ['你本就有阴虚火旺的底子', '拉萨', '阴虚火旺证', '肝火上炎证'],
  ['你阳气本就不足', '北京', '肾阳虚证', '阴虚火旺证'],
  ['你气虚底子', '拉萨', '肺脾气虚证', '肝火上炎证'],
])('says "%s" only of those it is true for', (claim, place, tells, silent) => {
  const textOf = (pattern: string) =>
    effectsIn(place, pattern)
      .map(({ effect }) => effect)
      .join('');
  expect(textOf(tells)).toContain(claim);
  expect(textOf(silent)).not.toContain(claim);
});

test('speaks of a low spirit score only where there is one', () => {
  const city = (shenLow: boolean) => effectsIn('北京', '', shenLow).at(-1)!.effect;
  expect(city(true)).toContain('你本次神分偏低');
  expect(city(false)).toBe('城市节奏快、信息密度高，思虑多则伤脾。');
});
