import type { GeoClimate } from '@/store/customers/sky/skyService';
import type { ReportDoc } from '../../model/reportDoc';
import { CH, darken, lighten } from '../charts/colors';
import { iconBadge, type ReportIconName } from '../charts/icons';
import { note } from '../elements';
import { markup, type Insert } from '../markup';
import { dataTable } from '../tables';
import { isShenLow, planChapter } from './basis';
import { isHot, placeEffects } from '../../model/placeRules';

interface RegionDiet {
  provinces: readonly string[];
  food: string;
  advice: string;
  /** For those whom warming food does no good. */
  whenHot?: string;
}

const REGION_DIET: readonly RegionDiet[] = [
  {
    provinces: ['浙江', '江苏', '上海', '安徽', '江西', '福建'],
    food: '稻米为主，水产丰富，口味偏清淡',
    advice: '湿气偏重，宜少生冷、多用姜与陈皮化湿',
    whenHot: '湿气偏重，宜少生冷，用陈皮与薏米化湿',
  },
  {
    provinces: ['广东', '广西', '海南'],
    food: '粥汤文化，蔬果与海产多',
    advice: '湿热并重，宜清利；老火汤需去油',
  },
  {
    provinces: ['四川', '重庆', '湖南', '贵州', '云南'],
    food: '麻辣辛香，腌腊多见',
    advice: '湿重可用辛散，但胃弱者宜减辣减油',
    whenHot: '湿重而有热，宜清淡化湿，减辣减油',
  },
  {
    provinces: ['北京', '天津', '河北', '山西', '内蒙古'],
    food: '麦面为主，牛羊乳食多',
    advice: '气候干燥，宜润；冬季进补不宜过腻',
  },
  {
    provinces: ['山东', '河南', '陕西', '甘肃', '宁夏', '新疆'],
    food: '面食为主，口味偏咸',
    advice: '偏燥，宜多汤水与润燥之品',
  },
  {
    provinces: ['辽宁', '吉林', '黑龙江'],
    food: '米面兼用，腌渍与炖菜多',
    advice: '寒冷期长，宜温补；注意控制盐分',
    whenHot: '寒冷期长，注意保暖，不必温补；控制盐分',
  },
  { provinces: ['湖北'], food: '米面兼用，煨汤多', advice: '四季分明，按季调饮食' },
];

export function geographyBlock({ geo, analysis }: ReportDoc): Insert {
  if (!geo) return note('本次未取得地域数据（档案未填出生地/现居地，或联网失败），本章不展开。');
  const local = REGION_DIET.find(({ provinces }) =>
    provinces.some((name) => (geo.region + geo.place).includes(name)),
  );
  return [
    markup`
      <div class="geo-cards">
        ${card('位置', 'mountain', CH.teal, [
          nameOf(geo),
          `${geo.lat < 0 ? '南纬' : '北纬'} ${Math.abs(geo.lat).toFixed(2)}° / ${geo.lon < 0 ? '西经' : '东经'} ${Math.abs(geo.lon).toFixed(2)}°`,
        ])}
        ${card('海拔 · 气候', 'sun', CH.gold, [`海拔约 ${Math.round(geo.elevation)} m`, geo.climate])}
        ${card('水文水土', 'drop', CH.wuxing.水, [geo.waterSoil])}
        ${local && card('物产饮食', 'diet', CH.wuxing.木, [local.food])}
        ${local && card('饮食宜忌', 'alert', CH.red, [(isHot(analysis) && local.whenHot) || local.advice])}
      </div>`,
    note('地域数据由报告生成时联网取得（地理编码 + 海拔），气候类型按纬度与海拔推断。'),
  ];
}

/** With the last part of the region, usually the country, unless the place names it. */
function nameOf({ place, region }: GeoClimate): string {
  const last = region.split('·').at(-1)!.trim();
  return last && !place.includes(last) ? `${place} · ${last}` : place;
}

const card = (title: string, icon: ReportIconName, color: string, lines: string[]) => markup`
  <div class="geo-card" style="border-color:${lighten(color, 0.72)}">
    <div class="geo-ch" style="color:${darken(color, 0.05)}">${iconBadge(icon, color, 18)}<b>${title}</b></div>
    <div class="geo-cv">${lines.map((line, i) => [i > 0 && markup`<br>`, line])}</div>
  </div>`;

export function geoImpactBlock(doc: ReportDoc): Insert {
  if (!doc.geo) return null;
  const effects = placeEffects({
    geo: doc.geo,
    pattern: doc.analysis.pattern.name,
    constitution: doc.analysis.constitution.name,
    shenLow: isShenLow(doc),
    excluded: doc.excluded,
  });
  return [
    dataTable(
      ['地域因素', '对你当前状态的影响', '应对'],
      effects.map(({ factor, effect, response }) => ({ cells: [factor, effect, response] })),
      [0.85, 2.2, 1.75],
    ),
    note(
      `以上为「地域气候 × 本次证型 / 体质」的规则推演，用于提示关注方向，不构成诊断；具体调理以${planChapter(doc)}方案为准。`,
    ),
  ];
}
