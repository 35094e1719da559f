import { useState } from 'react';

import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { addCustomTasks, fetchCustomTaskNames, type CustomTaskInput } from '@/cultivation/customTasks';

import type { WellnessAdviceItem } from './adviceRecords';

export const ADVICE_CALENDAR = ['cultivation'];
const TASK_NAMES = ownResource([...ADVICE_CALENDAR, 'task-names'], fetchCustomTaskNames);

type AdviceCalendar = {
  /** Where the tasks come from. */
  sourceTitle: string;
  taskOf: (item: WellnessAdviceItem) => CustomTaskInput;
};

/** What of an advice stands in the calendar of practice, and the way into it. An item is known by its name. */
export function useAdviceCalendar({ sourceTitle, taskOf }: AdviceCalendar) {
  const known = useResource(TASK_NAMES).data;
  const [added, setAdded] = useState<readonly string[]>([]);

  const isAdded = ({ name }: WellnessAdviceItem) => added.includes(name) || !!known?.includes(name);
  /** Resolves to how many were new to the calendar. */
  const addAdviceItems = async (items: readonly WellnessAdviceItem[]): Promise<number> => {
    const tasks = items.filter((item) => !isAdded(item)).map(taskOf);
    if (!tasks.length) return 0;
    await addCustomTasks({ tasks, sourceExcerpt: sourceTitle });
    setAdded((now) => [...now, ...tasks.map(({ taskName }) => taskName)]);
    return tasks.length;
  };
  return { isAdded, addAdviceItems };
}
