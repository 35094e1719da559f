import { addDays, fmtDate, parseDate } from '@/almanac/calendarDays';
import { CYCLE_BOUNDS } from '@/cycle/cycleRecords';
import type { Call } from '../core/area';
import { noticesOf } from '../core/notices';
import { speakerOf } from '../core/speaker';
import { cycleHabitsOf, cycleOn } from './cycle';

/** Reminds her once of each coming period, if she wants that. What others can see on her phone does not say of what. */
export function remindOfPeriod(call: Call) {
  const { mine } = call;
  const { reminderEnable, reminderDays = CYCLE_BOUNDS.reminderDays.usual } = cycleHabitsOf(mine).read() ?? {};
  const now = new Date();
  const cycle = reminderEnable ? cycleOn(mine, now) : undefined;
  if (!cycle || cycle.daysUntilNext < 0 || cycle.daysUntilNext > reminderDays) return;

  const begun = addDays(fmtDate(now), 1 - cycle.cycleDay);
  const last = mine.one<{ cycle: string }>('menstrual-reminder');
  if (last.read()?.cycle === begun) return;
  last.write({ cycle: begun });
  const { say } = speakerOf(call);
  const day = parseDate(cycle.nextStart);
  const date = say('{m}月{d}日', { m: day.getMonth() + 1, d: day.getDate() });
  noticesOf(mine).put({
    title: '日历提醒',
    summary: '你在日历里设了一条提醒',
    content: say('预计 {date} 前后来潮，可以提前备好需要的东西。', { date }),
    category: 'archive',
    sender: '生命档案',
    read: false,
  });
}
