import type { IconName } from '@/core/screen/Icon';
import type { CustomTaskInput } from '@/cultivation/customTasks';
import { zh } from '@/i18n/zh';

import { toStr, type PersonaHealth } from './featureRecords';

/** One line of what is good for a temperament. */
export type WellnessRow = { label: string; icon: IconName; text: string; taskType: string };

export function wellnessRowsOf({ food, time, exercise, warning }: PersonaHealth): WellnessRow[] {
  const rows: WellnessRow[] = [
    { label: zh('饮食搭配'), icon: 'restaurant-outline', text: toStr(food), taskType: '饮食调理' },
    { label: zh('生活起居'), icon: 'bed-outline', text: toStr(time, '\n'), taskType: '起居作息' },
    { label: zh('呼吸吐纳'), icon: 'cloud-outline', text: toStr(exercise, '\n'), taskType: '呼吸导引' },
    { label: zh('武术导引'), icon: 'fitness-outline', text: toStr(exercise, '\n'), taskType: '运动功法' },
    { label: zh('预警提示'), icon: 'hand-right-outline', text: toStr(warning, '\n'), taskType: '起居作息' },
  ];
  return rows.filter(({ text }) => text);
}

/** The same as a task for the calendar. */
export const taskOfRow = ({ label, text, taskType }: WellnessRow): CustomTaskInput => ({
  taskName: label,
  taskBrief: text.slice(0, 100),
  taskType,
  practiceTime: '',
  effectLabel: '调理',
  steps: text
    .split(/[；;\n]/)
    .map((step) => step.trim().replace(/^\d+\s*[.、)．]\s*/, ''))
    .filter(Boolean)
    .slice(0, 5)
    .map((step) => step.slice(0, 60)),
});
