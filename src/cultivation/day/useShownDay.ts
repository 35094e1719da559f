import { useState } from 'react';

import { parseDate } from '@/almanac/calendarDays';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import type { Screens } from '@/core/navigation/screens';

import { monthOf } from '../calendar/weeks';
import type { CultivationTask } from '../cultivationTask';
import { useCalendarToday } from '../useCalendarToday';

type Shown = {
  date: string;
  /** The month that is leafed through; it need not hold the date. */
  month: string;
  /** The one open card, and the day on which it was opened. */
  opened?: { id: string; date: string };
  /** What the screen was last asked for. */
  asked: string;
};

type Asked = Partial<Screens['/cultivation']>;

const askedOf = ({ date = '', taskId = '' }: Asked) => `${date}|${taskId}`;

/** What a screen that leads here asks for: a task of today, or a day. */
function shownFor(params: Asked, today: string, now: Pick<Shown, 'date' | 'month' | 'opened'>): Shown {
  const asked = askedOf(params);
  const { date, taskId } = params;
  if (taskId) return { date: today, month: monthOf(today), opened: { id: taskId, date: today }, asked };
  // The address can hold anything.
  const isDay = !!date && !Number.isNaN(parseDate(date).getTime());
  return isDay ? { ...now, date, month: monthOf(date), asked } : { ...now, asked };
}

/** The day on the screen and the card that is open on it. */
export function useShownDay() {
  const params = useSafeSearchParams<'/cultivation'>();
  const now = useCalendarToday();
  const [today, setToday] = useState(now);
  const [shown, setShown] = useState(() => shownFor(params, today, { date: today, month: monthOf(today) }));
  if (askedOf(params) !== shown.asked) setShown(shownFor(params, now, shown));

  const { date, month, opened } = shown;
  const select = (next: string) => setShown({ ...shown, date: next, month: monthOf(next) });

  if (now !== today) {
    setToday(now);
    // Who left on the day that was today comes back to the one that is.
    if (date === today) select(now);
  }

  const openId = opened?.date === date ? opened.id : undefined;
  const isOpen = ({ id }: CultivationTask) => String(id) === openId;
  return {
    date,
    month,
    select,
    leafTo: (next: string) => setShown({ ...shown, month: next }),
    isOpen,
    /** The task for which somebody came here. */
    sought: params.taskId,
    toggle: (task: CultivationTask) =>
      setShown({ ...shown, opened: isOpen(task) ? undefined : { id: String(task.id), date } }),
    fold: () => setShown((now) => ({ ...now, opened: undefined })),
  };
}
