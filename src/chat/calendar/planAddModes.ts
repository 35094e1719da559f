import type { PlanAddMode } from '@/cultivation/customTasks';
import { zh } from '@/i18n/zh';

/** How chosen tasks join those that are in the calendar, in the order in which it is offered. */
export const PLAN_ADD_MODES = zh({
  append: { label: '追加', description: '保留现有计划，同名任务自动跳过', action: '加入日历计划' },
  update: { label: '更新同名', description: '保留现有计划，同名任务内容更新为新版', action: '更新并加入' },
  replace: { label: '替换计划', description: '清空对话生成的旧计划，替换为本次所选', action: '替换为新计划' },
} as const satisfies Record<PlanAddMode, { label: string; description: string; action: string }>);
