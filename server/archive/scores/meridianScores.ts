import { DOUBLE_HOURS, doubleHourIndex } from '@/almanac/doubleHours';
import type { FiveElement } from '@/almanac/fiveElements';
import type { OwnRecords } from '../../core/records';
import { currentType } from '../constitution';
import { latestWen } from '../../inquiry/wenRecords';
import { lifeScores } from './lifeScores';

/** In the order of the double-hours. */
const MERIDIANS: readonly { organ: string; element: FiveElement }[] = [
  { organ: '胆', element: '木' },
  { organ: '肝', element: '木' },
  { organ: '肺', element: '金' },
  { organ: '大肠', element: '金' },
  { organ: '胃', element: '土' },
  { organ: '脾', element: '土' },
  { organ: '心', element: '火' },
  { organ: '小肠', element: '火' },
  { organ: '膀胱', element: '水' },
  { organ: '肾', element: '水' },
  { organ: '心包', element: '火' },
  { organ: '三焦', element: '火' },
];

/** What the flow adds to a meridian so many double-hours away from its own. */
const FLOW = [12, 6, 2, 0, -2, -4, -6];
/** What it adds that an examination by ear or nose has found its organ to lead. */
const LEADING = 5;
const HIGH = 85;
const LOW = 62;

/** The energy of the twelve meridians at a moment; undefined for whoever was never examined. */
export function meridianScores(own: OwnRecords, moment: Date, scores = lifeScores(own)) {
  const state = scores.on(moment);
  if (!state) return undefined;
  const element = currentType(own)?.element;
  const leading = latestWen(own)?.dominantZangfu;
  const current = doubleHourIndex(moment.getHours());
  return MERIDIANS.map((meridian, index) => {
    const apart = Math.abs(index - current);
    const value = Math.round(
      state.qi +
        FLOW[Math.min(apart, MERIDIANS.length - apart)] +
        (meridian.element === element ? 4 : 0) +
        (meridian.organ === leading ? LEADING : 0),
    );
    const energy = Math.min(Math.max(value, 0), 100);
    const status: 'high' | 'normal' | 'low' = energy >= HIGH ? 'high' : energy < LOW ? 'low' : 'normal';
    return {
      name: DOUBLE_HOURS[index].meridian,
      ...meridian,
      energy,
      status,
      isCurrent: index === current,
    };
  });
}
