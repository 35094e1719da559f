import type { CultivationDay } from '@/cultivation/cultivationDay';
import { taskInWords } from '@/cultivation/taskText';
import { compareTaskByTime, taskStartMinutes } from '@/cultivation/taskTime';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tpl, type Translate } from '@/i18n/tpl';

/** Who is a little late still hears of it. */
const LATE_MIN = 60;

/** What is left of a day, as one says it: when, and what. */
export function tasksToHear(day: CultivationDay, now: Date, t: Translate): string {
  const done = new Set(day.marks.map(({ task_id }) => String(task_id)));
  const from = now.getHours() * 60 + now.getMinutes() - LATE_MIN;
  const left = [...day.tasks, ...day.customTasks, ...day.planTasks]
    .filter((task) => !done.has(String(task.id)) && taskStartMinutes(task) >= from)
    .sort(compareTaskByTime);
  if (!left.length) return t('今天没有要做的了，好好歇着。');
  return [
    tpl(t, '今天还有 {n} 件事：', { n: left.length }),
    ...left.map((task) => {
      const what = taskInWords(task, t);
      return `- ${task.practiceTime ? tpl(t, '{when}，{what}', { when: inReadersClock(t(task.practiceTime)), what }) : what}`;
    }),
  ].join('\n');
}
