import { Lunar } from 'lunar-typescript';
import { fmtDate } from '@/almanac/calendarDays';
import { clockIn } from '@/cultivation/calendarClock';
import { festivalsOf } from '@/cultivation/calendar/dayLabels';
import type { Call } from '../core/area';
import { noticesOf, tellIfWanted } from '../core/notices';
import { planDaysOn } from './plans';
import { readSettings } from './settings';
import { tellOfEndingCoupons } from '../points/gifts';
import { tellOfRelease } from '../releases/tellOfRelease';

const FROM_CALENDAR = { sender: '日历提醒' };

/** Tells once a day of a solar term or a festival, of what the plan has and of what is new or ends, each if it is wanted. */
export function remindOfDay({ mine }: Call, moment = new Date()): void {
  const { remindFestival, remindPlan, timezone } = readSettings(mine);
  const now = clockIn(timezone, moment);
  const today = fmtDate(now);
  const told = mine.one<{ date: string; planNotice?: string }>('day-notices');
  const last = told.read();
  if (last?.date === today) return;

  tellOfRelease(mine);
  tellOfEndingCoupons(mine, now);
  const notices = noticesOf(mine);
  const lunar = Lunar.fromDate(now);
  // The almanac's other days are no festivals that people keep.
  const ofOld = festivalsOf(lunar).filter((name) => lunar.getFestivals().some((own) => own.startsWith(name)));
  const [festival] = [lunar.getJieQi(), ...ofOld].filter((name) => !!name);
  if (remindFestival && festival) {
    const summary = lunar.getJieQi() ? '今天交节气，起居跟着调一调' : '今天过节，照顾好自己和家人';
    tellIfWanted(mine, 'cultivation/solar', { ...FROM_CALENDAR, title: festival, summary, content: summary });
  }

  // Yesterday's list has had its day.
  if (last?.planNotice && notices.find(last.planNotice)) notices.remove(last.planNotice);
  const tasks = remindPlan ? planDaysOn(mine, now).flatMap((day) => day.tasks) : [];
  const names = tasks.flatMap(({ taskName }) => taskName || []);
  const planNotice = names.length
    ? tellIfWanted(mine, 'cultivation/plan', {
        ...FROM_CALENDAR,
        title: '今天的养生计划',
        summary: '今天要做的已经排好',
        content: names.join('\n'),
      })?.id
    : undefined;
  told.write({ date: today, planNotice });
}
