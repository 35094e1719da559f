import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { useSessionToken } from '@/core/session/useSessionToken';
import { trackSignal } from '@/core/telemetry/signals';
import { addCustomTasks, fetchCustomTaskNames } from '@/cultivation/customTasks';
import { tpl } from '@/i18n/tpl';

import { wellnessTask, type WellnessPlanCategory, type WellnessPlanItem } from '../wellness/elementWellness';

import type { TemperamentResult } from './temperamentApi';

const TASK_NAMES = ownResource(['cultivation', 'custom-task-names'], fetchCustomTaskNames);

/** Puts practices of an element's day into the calendar, one after another. */
export function useCalendarItems({ element, elegantName }: TemperamentResult) {
  const { t } = useSettings();
  const token = useSessionToken();
  const { data: kept = [] } = useResource(TASK_NAMES);
  const [addedHere, setAddedHere] = useState<readonly string[]>([]);
  const [adding, setAdding] = useState<string>();
  const isKnown = ({ name }: WellnessPlanItem) => kept.includes(name) || addedHere.includes(name);

  const write = useWrite(
    async (category: WellnessPlanCategory, item: WellnessPlanItem) => {
      const { name } = item;
      await addCustomTasks({
        tasks: [wellnessTask(category, item)],
        sourceExcerpt: tpl(t, '五行气质·{name}（{el}行养生方案）', { name: t(elegantName), el: t(element) }),
      });
      setAddedHere((names) => [...names, name]);
      trackSignal('calendar_add', { source: 'wuxing', taskName: name, element }, token);
      showAlert(
        t('已加入养生日历'),
        tpl(t, '「{name}」已加入每日计划，去养生页可以查看和打卡', { name: t(name) }),
      );
    },
    { onFailure: () => showAlert(t('添加失败'), t('网络有点不稳定，稍后再试试')) },
  );

  const addToCalendar = async (category: WellnessPlanCategory, item: WellnessPlanItem) => {
    if (adding) return;
    if (isKnown(item))
      return showAlert(t('已在日历中'), tpl(t, '「{name}」已在你的养生日历里啦', { name: t(item.name) }));
    setAdding(item.name);
    await write.run(category, item);
    setAdding(undefined);
  };
  return { isKnown, isAdding: ({ name }: WellnessPlanItem) => name === adding, addToCalendar };
}
export type CalendarItems = ReturnType<typeof useCalendarItems>;
