import { isRefused, reasonOf } from '@/core/requests/callServer';
import { addCustomTasks, type CustomTaskInput } from '@/cultivation/customTasks';
import { timesAWeek } from '@/cultivation/taskTurns';
import { zh } from '@/i18n/zh';

import type { FamilyPlan } from '../familyApi';

const NAMES = zh(['家庭·季节共修', '家庭·五行调护', '家庭·同步监测']);
const DAILY = zh('全家 · 每日');
const AT_TIMES = zh('全家');

/**
 * Each item keeps the name of its place, so that the same plan added again rewrites its tasks: they are kept as source
 * texts, and told in the reader's language where they are shown.
 */
export const familyPlanToTasks = ({ items = [] }: Pick<FamilyPlan, 'items'>): CustomTaskInput[] =>
  items
    .map((item, index) => {
      const taskBrief = String(item ?? '').trim();
      return {
        taskName: NAMES[index] ?? `家庭·养护${index + 1}`,
        taskBrief,
        taskType: '起居作息',
        practiceTime: timesAWeek(taskBrief) ? AT_TIMES : DAILY,
        effectLabel: zh('共修'),
      };
    })
    .filter(({ taskBrief }) => taskBrief);

export type FamilyPlanAddResult = { ok: boolean; added: number; updated: number; error?: string };

const failed = (error: string): FamilyPlanAddResult => ({ ok: false, added: 0, updated: 0, error });

/** Puts the family's plan into the calendar of practice. A failure is a result, with its words. */
export async function addFamilyPlanToCalendar(plan: FamilyPlan): Promise<FamilyPlanAddResult> {
  const tasks = familyPlanToTasks(plan);
  if (!tasks.length) return failed(zh('暂无可加入的计划内容'));
  try {
    const { added, updated } = await addCustomTasks({
      tasks,
      sourceExcerpt: `家庭养生计划·${plan.name}`,
      mode: 'update',
    });
    return { ok: true, added, updated };
  } catch (error) {
    const otherwise = isRefused(error) ? zh('添加失败，请稍后重试') : zh('网络异常，请稍后重试');
    return failed(reasonOf(error, otherwise));
  }
}
