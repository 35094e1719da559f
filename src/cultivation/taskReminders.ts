import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { replaceReminders, type Reminder, type ReminderKind } from '@/core/notices/deviceReminders';
import type { NoticeTime } from '@/core/notices/systemNotice';
import { isNoticeWanted } from '@/core/notices/wantedNotices';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

import { aheadMs, clockIn } from './calendarClock';
import { fetchCultivationDay, fetchCultivationSettings } from './cultivationApi';
import type { CultivationDay } from './cultivationDay';
import type { CultivationTask } from './cultivationTask';
import { parseStartHour } from './taskTime';

const KIND: ReminderKind = {
  channel: { id: 'task-reminders', name: zh('日程提醒') },
  room: { iPhone: 14, others: 70 },
  goesOn: true,
};

/** So long what is for some days alone rings without the app being opened. */
const DAYS = 7;
const DAY_MINUTES = 1440;

/** Lets the device remind of what somebody put on their calendar, unless they want no reminders. */
export async function syncTaskReminders(now = new Date()): Promise<void> {
  const { remindSchedule = true, timezone } = await fetchCultivationSettings();
  const isAsked = remindSchedule && (await isNoticeWanted('cultivation/goal'));
  await replaceReminders(
    KIND,
    isAsked ? taskReminders(await daysAhead(clockIn(timezone, now)), now, aheadMs(timezone, now)) : [],
  );
}

type DayAhead = CultivationDay & { date: string };

async function daysAhead(now: Date): Promise<DayAhead[]> {
  const read = async (date: string) => ({ ...(await fetchCultivationDay(date)), date });
  const dates = Array.from({ length: DAYS }, (_, day) => addDays(fmtDate(now), day));
  const first = await Promise.all(dates.slice(0, 2).map(read));
  // Where each day is like the one before, two tell of all.
  const differ = first.some((day) => tasksOf(day).some(({ isDaily }) => !isDaily));
  return differ ? [...first, ...(await Promise.all(dates.slice(2).map(read)))] : first;
}

/** What the double-hours bring by themselves does not ring. */
const tasksOf = ({ customTasks, planTasks }: CultivationDay) => [...customTasks, ...planTasks];

/**
 * One for each time of the day at which something waits: what stands on every day has one notice for all of them. `ahead` is
 * how far the calendar's clock is before the device's.
 */
export function taskReminders(days: readonly DayAhead[], now: Date, ahead = 0): Reminder[] {
  const [today] = days;
  const done = new Set(today?.marks.map(({ task_id }) => String(task_id)));
  const daily = new Map<number, string[]>();
  const dated = new Map<number, string[]>();
  const add = (names: Map<number, string[]>, at: number, name: string) =>
    names.set(at, [...new Set([...(names.get(at) ?? []), name])]);

  for (const day of days) {
    for (const task of tasksOf(day)) {
      const minute = minuteOf(task);
      const name = task.taskName || task.taskBrief;
      if (minute === undefined || !name) continue;
      const isDone = done.has(String(task.id));
      const momentOn = (date: string) => parseDate(date).setHours(0, minute) - ahead;
      const isAhead = momentOn(day.date) > now.getTime() && !(day === today && isDone);
      if (!task.isDaily) {
        if (isAhead) add(dated, momentOn(day.date), name);
      } else if (isDone && momentOn(today.date) > now.getTime()) {
        // A notice of every day would ring today, too.
        for (let later = 1; later < DAYS; later += 1) add(dated, momentOn(addDays(today.date, later)), name);
      } else add(daily, (minute - ahead / 60_000 + 2 * DAY_MINUTES) % DAY_MINUTES, name);
    }
  }
  return [
    ...[...daily].map(([minute, names]) =>
      remindOf(names, { hour: Math.floor(minute / 60), minute: minute % 60 }),
    ),
    ...[...dated].map(([time, names]) => remindOf(names, new Date(time))),
  ];
}

const remindOf = (names: readonly string[], time: NoticeTime): Reminder => ({
  about: '',
  notice: {
    title: names[0],
    body: names.slice(1).join('\n') || tg('到时间了'),
    data: { route: '/cultivation' },
    sound: true,
  },
  time,
});

/** Of the day; undefined for what can be done at any time. */
function minuteOf({ practiceTime = '', startHour }: CultivationTask): number | undefined {
  const [, hour, minute] = /(\d{1,2})\s*[:：]\s*(\d{2})/.exec(practiceTime) ?? [];
  const begin = hour ? Number(hour) : (startHour ?? parseStartHour(practiceTime));
  return begin === undefined || begin > 23 ? undefined : begin * 60 + Number(minute ?? 0);
}
