import { addDays, fmtDate, todayStr } from '@/almanac/calendarDays';
import { numberOf, textOf, textsOf } from '@/core/requests/replyFields';
import {
  CYCLE_BOUNDS,
  dayRecordOf,
  FLOW_OPTIONS,
  isBodyTemperature,
  PAIN_LEVELS,
  type MenstrualDayRecord,
  type MenstrualSettings,
  wrongPeriod,
} from '@/cycle/cycleRecords';
import {
  cycleDaysOf,
  cycleHabitsOf,
  cycleOn,
  cyclesOf,
  endOf,
  periodAround,
  periodsOf,
  type PeriodDays,
} from '../archive/cycle';
import { cycleInsight } from '../archive/cycleInsight';
import { gateFor } from '../advice/gate';
import type { Area, Call } from '../core/area';
import { dayOfKey } from '../core/dayAsked';
import { laidOver } from '../core/laidOver';
import { limitAsked } from '../core/pageOf';
import { refuse } from '../core/refuse';
import { speakerOf } from '../core/speaker';
import { cycleNote } from '../metric/cycleMetrics';
import { personOf } from '../person/person';

const MOST_NOTES = 2000;

export default {
  'GET /settings': ({ mine }): MenstrualSettings => ({
    cycleLength: CYCLE_BOUNDS.cycleLength.usual,
    periodLength: CYCLE_BOUNDS.periodLength.usual,
    reminderEnable: false,
    reminderDays: CYCLE_BOUNDS.reminderDays.usual,
    ...cycleHabitsOf(mine).read(),
  }),

  'PUT /settings'({ mine, body }) {
    const within = (field: keyof typeof CYCLE_BOUNDS) => {
      const days = numberOf(body[field]);
      const { least, most } = CYCLE_BOUNDS[field];
      const isThere = days !== null && Number.isInteger(days) && days >= least && days <= most;
      return isThere ? days : refuse(400, `天数应在 ${least} 到 ${most} 之间`);
    };
    const sent = {
      cycleLength: within('cycleLength'),
      periodLength: within('periodLength'),
      reminderEnable: body.reminderEnable === true,
      reminderDays: within('reminderDays'),
    };
    const habits = cycleHabitsOf(mine);
    return habits.merge(laidOver(habits.read(), sent, body.before));
  },

  'GET /cycles': ({ mine, query }) => ({
    cycles: cyclesOf(mine, new Date()).slice(0, limitAsked(query, { usual: 100 })),
  }),

  /** A period begins once: who taps again on one of its days goes on with it. */
  'POST /cycles'({ mine, body }) {
    const period = periodIn(body);
    const known = periodAround(mine, period, new Date());
    if (!known) return periodsOf(mine).put(period);
    if (period.endDate) refuse(409, '这几天已经记过经期');
    return known.endDate === period.startDate ? periodsOf(mine).patch(known.id, { endDate: null }) : known;
  },

  'PUT /cycles/:id'({ mine, params, body }) {
    const period = periodIn(body);
    const others = periodsOf(mine)
      .list()
      .filter(({ id }) => id !== params.id);
    const lastDay = period.endDate ?? period.startDate;
    const isTaken = others.some(
      (other) => other.startDate <= lastDay && period.startDate <= (endOf(other) ?? other.startDate),
    );
    if (isTaken) refuse(409, '这几天已经记过经期');
    return periodsOf(mine).patch(params.id, period);
  },

  'DELETE /cycles/:id': ({ mine, params }) => periodsOf(mine).remove(params.id),

  /** Of a year, where nobody says since when. */
  'GET /records'({ mine, query: { from = addDays(todayStr(), -366), to = '9999' } }) {
    return {
      records: cycleDaysOf(mine).list({ within: { from, until: to }, sortedBy: 'date', oldestFirst: true }),
    };
  },

  'POST /records'({ mine, body }) {
    const record = dayIn(body);
    const days = cycleDaysOf(mine);
    const noted = days.find(record.dayDate);
    const stored = noted && dayRecordOf(record.dayDate, noted);
    return days.put(laidOver<MenstrualDayRecord>(stored, record, body.before), { id: record.dayDate });
  },

  'GET /prediction'(call) {
    const { mine } = call;
    const now = new Date();
    const today = fmtDate(now);
    const cycle = cycleOn(mine, now);
    if (!cycle) return null;
    if (cycle.nextStart >= today) return cycle;
    // A period that is late can still come today at the soonest.
    return {
      ...cycle,
      nextStart: today,
      daysUntilNext: 0,
      lateNote: cycleNote(mine, now, speakerOf(call).say),
    };
  },

  'GET /insight'(call: Call) {
    const insight = cycleInsight(call.mine, new Date(), speakerOf(call).say);
    return (
      insight && { ...insight, advice: gateFor(personOf(call.mine)).fitting(insight.advice ?? [], String) }
    );
  },
} satisfies Area;

const dayOf = (value: unknown): string => fmtDate(dayOfKey(value));

function periodIn({ startDate, endDate }: Call['body']): PeriodDays {
  const period = { startDate: dayOf(startDate), endDate: endDate ? dayOf(endDate) : null };
  const wrong = wrongPeriod(period.startDate, period.endDate, fmtDate(new Date()));
  if (wrong) refuse(400, wrong);
  return period;
}

function dayIn(body: Call['body']): MenstrualDayRecord {
  const temperature = numberOf(body.temperature);
  if (temperature !== null && !isBodyTemperature(temperature)) refuse(400, '体温应在 30~45 之间');
  const pain = numberOf(body.pain) ?? 0;
  if (!(pain in PAIN_LEVELS)) refuse(400, '没有这种痛感');
  return {
    dayDate: dayOf(body.dayDate),
    flow: FLOW_OPTIONS.find(({ value }) => value === body.flow)?.value ?? null,
    pain,
    mood: textOf(body.mood) || null,
    symptoms: textsOf(body.symptoms),
    temperature,
    notes: textOf(body.notes).slice(0, MOST_NOTES),
  };
}
