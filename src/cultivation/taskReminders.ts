import { addDays, fmtDate } from '@/almanac/calendarDays';
import { replaceReminders, type Reminder, type ReminderKind } from '@/core/notices/deviceReminders';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { fetchCultivationDay, fetchCultivationSettings } from './cultivationApi';
import type { CultivationDay } from './cultivationDay';
import type { CultivationTask } from './cultivationTask';
import { parseStartHour } from './taskTime';

const KIND: ReminderKind = {
  channel: { id: 'task-reminders', name: zh('日程提醒') },
  room: { iPhone: 14, others: 70 },
  goesOn: true,
};

/** The user's own tasks stand on every day, and ring for a week without the app being opened. */
const DAYS = 7;

/** Lets the device remind of what somebody put on their calendar, unless they want no reminders. */
export async function syncTaskReminders(now = new Date()): Promise<void> {
  const { remindSchedule = true } = await fetchCultivationSettings();
  const dates = Array.from({ length: DAYS }, (_, day) => addDays(fmtDate(now), day));
  const known = remindSchedule ? await Promise.all(dates.slice(0, 2).map(fetchCultivationDay)) : [];
  const days = dates.flatMap((date, index) => {
    const day = known[index] ?? (known[1] && { ...known[1], planTasks: [], marks: [] });
    return day ? taskReminders(day, date, now) : [];
  });
  await replaceReminders(KIND, days);
}

/** One for each time of the day at which something waits. What the double-hours bring by themselves does not ring. */
export function taskReminders(
  { customTasks, planTasks, marks }: CultivationDay,
  date: string,
  now: Date,
): Reminder[] {
  const done = new Set(marks.map(({ task_id }) => String(task_id)));
  const namesAt = new Map<number, string[]>();
  for (const task of [...customTasks, ...planTasks]) {
    const time = momentOf(task, date);
    const name = task.taskName || task.taskBrief;
    if (!time || !name || time <= now.getTime() || done.has(String(task.id))) continue;
    namesAt.set(time, [...(namesAt.get(time) ?? []), name]);
  }
  return [...namesAt].map(([time, names]) => ({
    about: '',
    notice: {
      title: names[0],
      body: names.slice(1).join('\n') || tg('到时间了'),
      data: { route: '/cultivation' },
      sound: true,
    },
    time: new Date(time),
  }));
}

/** Undefined for what can be done at any time. */
function momentOf({ practiceTime = '', startHour }: CultivationTask, date: string): number | undefined {
  const [, hour, minute] = /(\d{1,2})\s*[:：]\s*(\d{2})/.exec(practiceTime) ?? [];
  const begin = hour ? Number(hour) : (startHour ?? parseStartHour(practiceTime));
  if (begin === undefined || begin > 23) return undefined;
  const [year, month, day] = date.split('-').map(Number);
  return new Date(year, month - 1, day, begin, Number(minute ?? 0)).getTime();
}
