import { fmtDate } from '@/almanac/calendarDays';
import { asClock } from '@/almanac/clock';
import type { PulseDailySlot } from '@/inquiry/pulse/pulseApi';
import { PULSE_SPOT } from '@/inquiry/pulse/pulseRecord';
import { readingsOn } from '../archive/readings';
import type { Kept, ListOptions, OwnRecords } from '../core/records';
import { feltAt, pulsesOf, readPulse, type Pulse } from './pulseReading';

/** The hours of a day, each slot up to the next. */
const SLOTS = [
  { key: 'morning', label: '早', from: 0, to: 11 },
  { key: 'noon', label: '中', from: 11, to: 17 },
  { key: 'evening', label: '晚', from: 17, to: 24 },
] as const;

/** With the whole record, of which the app reads a part. */
type Slot = Omit<PulseDailySlot, 'record'> & { record: Kept<Pulse> | null };

/** A day's pulse in three parts: as it was last measured, else as the ring has felt it, else not at all. */
export function pulseSlots(own: OwnRecords, day: Date, now = new Date()): Slot[] {
  const [since, before] = [0, 24].map((hour) => new Date(day).setHours(hour, 0, 0, 0));
  const measured = pulsesOf(own).list({ since, before });
  const felt = readingsOn(own, 'heartRate', day);
  return SLOTS.map(({ key, label, from, to }) => {
    const isWithin = (at: Date) => at.getHours() >= from && at.getHours() < to;
    const slot = { key, label, window: `${asClock(from * 60)}–${asClock(to * 60)}`, note: '' };
    const taken = measured.filter(({ created_at }) => isWithin(new Date(created_at)));
    if (taken.length)
      return { ...slot, collected: true, record: taken[0], source: 'manual', count: taken.length };

    const reading = felt.findLast(({ at }) => at <= now.getTime() && isWithin(new Date(at)));
    const read = reading && feltAt(own, new Date(reading.at));
    if (read) {
      const at = new Date(reading.at).toISOString();
      const kept = { id: `${fmtDate(day)}-${key}`, created_at: at, updated_at: at };
      const record = { ...readPulse(read, PULSE_SPOT), ...kept };
      return { ...slot, collected: true, record, source: 'ring', count: 1 };
    }
    const isAhead = now < new Date(day.getFullYear(), day.getMonth(), day.getDate(), from);
    const note = isAhead ? '时段还没到' : '没有测量，戒指也没有数据';
    return { ...slot, collected: false, record: null, count: 0, note };
  });
}

/** What was measured of the pulse, the latest first, with what the ring felt on that day. */
export function pulsesWith(own: OwnRecords, day: Date | undefined, options?: ListOptions): Kept<Pulse>[] {
  const felt = day ? pulseSlots(own, day).filter(({ source }) => source === 'ring') : [];
  return [...pulsesOf(own).list(options), ...felt.map(({ record }) => record!)].sort(
    (a, b) => Date.parse(b.created_at) - Date.parse(a.created_at),
  );
}
