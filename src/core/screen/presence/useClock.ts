import { useState, useSyncExternalStore } from 'react';
import { AppState, type NativeEventSubscription } from 'react-native';

import { fmtDate, parseDate, todayStr } from '@/almanac/calendarDays';

const TICK_MS = 30_000;

const looks = new Set<() => void>();
const lookAll = () => looks.forEach((look) => look());
let tick: ReturnType<typeof setInterval> | undefined;
let returns: NativeEventSubscription | undefined;

function followClock(look: () => void) {
  if (!looks.size) {
    tick = setInterval(lookAll, TICK_MS);
    // While the phone slept no tick came.
    returns = AppState.addEventListener('change', lookAll);
  }
  looks.add(look);
  return () => {
    looks.delete(look);
    if (looks.size) return;
    clearInterval(tick);
    returns?.remove();
  };
}

/** Calls back whenever another day has begun. Gives its undoing. */
export function onNewDay(listener: () => void): () => void {
  let day = todayStr();
  return followClock(() => {
    if (todayStr() === day) return;
    day = todayStr();
    listener();
  });
}

/** Something that the clock decides, looked at twice a minute and whenever the app comes to the front. */
export const useClock = <Read extends number | string>(read: () => Read): Read =>
  useSyncExternalStore(followClock, read);

/** The local time, cut to ten minutes: it moves on with every hour and at midnight too. */
export const useTenMinutes = (): Date => new Date(useClock(tenMinutesStart));

function tenMinutesStart(): number {
  const now = new Date();
  return now.setMinutes(Math.floor(now.getMinutes() / 10) * 10, 0, 0);
}

/** Today's day, such as "2026-03-09", also on a page that stays open over midnight. */
export const useToday = (): string => useClock(todayStr);

export const useThisYear = (): number => Number(useToday().slice(0, 4));

/** The day that a page shows. It is today, whichever that is by now, until somebody goes to another. */
export function useShownDate(): [date: Date, show: (date: Date) => void] {
  const today = useToday();
  const [chosen, setChosen] = useState<Date>();
  const show = (date: Date) => setChosen(fmtDate(date) === todayStr() ? undefined : date);
  return [chosen ?? parseDate(today), show];
}
