import type { Wellness6Layer, WellnessLayerTitle } from '../../model/reportDoc';
import { CH } from '../charts/colors';
import type { ReportIconName } from '../charts/icons';

interface LayerPlan {
  cycle: string;
  frequency: string;
  daysPerWeek: number;
  timesPerDay: number;
  color: string;
  icon: ReportIconName;
}

/** How long and how often each layer of the wellness plan is practised, and how the report marks it. */
export const LAYER_PLAN: Readonly<Record<WellnessLayerTitle, LayerPlan>> = {
  饮食搭配: {
    cycle: '4 周为一周期',
    frequency: '每日 2–3 次',
    daysPerWeek: 7,
    timesPerDay: 2,
    color: CH.brand,
    icon: 'diet',
  },
  生活起居: {
    cycle: '4 周为一周期',
    frequency: '每日执行',
    daysPerWeek: 7,
    timesPerDay: 1,
    color: CH.teal,
    icon: 'living',
  },
  情志修养: {
    cycle: '6 周为一周期',
    frequency: '每日 1–2 次',
    daysPerWeek: 7,
    timesPerDay: 1,
    color: CH.gold,
    icon: 'emotion',
  },
  武术导引: {
    cycle: '8 周为一周期',
    frequency: '每周 3–5 次',
    daysPerWeek: 4,
    timesPerDay: 1,
    color: CH.wuxing.木,
    icon: 'exercise',
  },
  外治调理: {
    cycle: '2 周为一周期',
    frequency: '隔日 1 次',
    daysPerWeek: 4,
    timesPerDay: 1,
    color: CH.red,
    icon: 'external',
  },
  呼吸吐纳: {
    cycle: '6 周为一周期',
    frequency: '每日 1–2 次',
    daysPerWeek: 7,
    timesPerDay: 1,
    color: CH.wuxing.水,
    icon: 'breath',
  },
};

export const minutesOf = ({ items }: Wellness6Layer): number =>
  items.reduce((sum, { durationMin }) => sum + durationMin, 0);
