import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { tpl } from '@/i18n/tpl';

import type { clearTasks, ClearTasksScope } from '../cultivationApi';
import type { CultivationDay } from '../cultivationDay';
import { fetchCustomTaskNames } from '../customTasks';
import { fetchPlanList } from '../plan/planApi';

const CLEARABLE = ownResource(['cultivation', 'clearable'], async () => {
  const [names, plans] = await Promise.all([fetchCustomTaskNames(), fetchPlanList()]);
  return { customCount: names.length, planCount: plans.filter(({ status }) => status === 'active').length };
});

/** What a clearing would take away: it reaches beyond the day on the screen, which counts until the rest is known. */
export function useClearable(day: CultivationDay | undefined, { enabled }: { enabled: boolean }) {
  const { customTasks = [], planTasks = [], tasks = [] } = day ?? {};
  const ofDay = { customCount: customTasks.length, planCount: planTasks.length ? 1 : 0 };
  return { ...(useResource(CLEARABLE, { enabled }).data ?? ofDay), baseCount: tasks.length };
}

type Cleared = Awaited<ReturnType<typeof clearTasks>>;

/** What went, in words. */
export function clearedText(
  { removedCustom: tasks, planArchived: plans }: Cleared,
  scope: ClearTasksScope,
  t: (text: string) => string,
): string {
  const gone =
    plans > 0
      ? tpl(t, '已移除 {tasks} 项自定义任务，并停止 {plans} 份 AI 养生计划', { tasks, plans })
      : tpl(t, '已移除 {tasks} 项自定义任务', { tasks });
  return scope === 'everything' ? gone + t('，并隐藏子午流注基础任务（可在加号菜单恢复）') : gone;
}
