import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { LifePart, Talent } from './lifeModelRecords';

type Part = { key: LifePart; name: string; subtitle: string; color: string; background: string };

export const JING_QI_SHEN_ITEMS: readonly Part[] = [
  { key: 'jing', name: '精', subtitle: zh('能量值 · 物质基础'), color: '#00DF98', background: '#B8E8D9' },
  { key: 'qi', name: '气', subtitle: zh('元气值 · 功能活动'), color: '#FF543A', background: '#FFDBD5' },
  { key: 'shen', name: '神', subtitle: zh('灵性值 · 精神调控'), color: '#8F44FF', background: '#E9DBFF' },
];

type Dimension = { key: Talent; name: string; title: string; color: string; icon: IconName };

export const TALENT_DIMENSIONS: readonly Dimension[] = zh([
  { key: 'tian', name: '天', title: '天·先天禀赋', color: '#7853FD', icon: 'planet' },
  { key: 'di', name: '地', title: '地·地理水土', color: '#22A06B', icon: 'earth' },
  { key: 'ren', name: '人', title: '人·心身人事', color: '#F79009', icon: 'person' },
]);

type SubDimension = { key: string; label: string; weight: number };

/** In percent of their talent. */
export const TALENT_SUB_DIMENSIONS: Record<Talent, readonly SubDimension[]> = zh({
  tian: [
    { key: 'astronomy', label: '天文星象', weight: 10 },
    { key: 'wuyun_liuqi', label: '五运六气', weight: 20 },
    { key: 'jieqi', label: '时令节气', weight: 15 },
    { key: 'climate', label: '气候气象', weight: 10 },
    { key: 'mingli', label: '先天命理', weight: 20 },
    { key: 'genetic', label: '基因数据', weight: 15 },
    { key: 'family_history', label: '家族病史', weight: 10 },
  ],
  di: [
    { key: 'location', label: '地域方位', weight: 25 },
    { key: 'terrain', label: '地势高下', weight: 20 },
    { key: 'water_soil', label: '水文水土', weight: 20 },
    { key: 'habitation', label: '居处场所', weight: 20 },
    { key: 'diet', label: '物产饮食', weight: 15 },
  ],
  ren: [
    { key: 'emotion', label: '七情五志', weight: 25 },
    { key: 'four_exams', label: '望闻问切', weight: 25 },
    { key: 'vital_signs', label: '体征监测·19项', weight: 35 },
    { key: 'meridian', label: '经络穴位', weight: 15 },
  ],
});
