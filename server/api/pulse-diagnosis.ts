import { parseDate } from '@/almanac/calendarDays';
import { PULSE_SPOT, type PulseDiagnosisRecord } from '@/inquiry/pulse/pulseRecord';
import { numberOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { pageOf } from '../core/pageOf';
import type { Kept } from '../core/records';
import { refuse } from '../core/refuse';
import { feltAt, pulsesOf, readPulse, type Pulse } from '../inquiry/pulseReading';
import { pulseSlots } from '../inquiry/pulseSlots';

const told = ({ created_at, updated_at, ...pulse }: Kept<Pulse>): PulseDiagnosisRecord => ({
  ...pulse,
  measuredAt: created_at,
});

export default {
  'POST /measure'({ own, body }) {
    const position = ['寸', '关', '尺'].find((name) => name === body.position) ?? PULSE_SPOT.position;
    const pressure = numberOf(body.depthPressure) ?? PULSE_SPOT.depthPressure;
    const felt = feltAt(own, new Date()) ?? refuse(409, '最近半小时没有戒指心率，无法判断脉象');
    const depthPressure = Math.min(1, Math.max(0, pressure));
    return told(pulsesOf(own).put(readPulse(felt, { position, depthPressure })));
  },

  'GET /latest': ({ own }) => pulsesOf(own).list({ limit: 1 }).map(told).at(0) ?? null,

  'GET /history': ({ own, query }) => pageOf(pulsesOf(own).list(), query).list.map(told),

  'GET /records'({ own, query }) {
    const page = pageOf(pulsesOf(own).list(), query);
    return { ...page, list: page.list.map(told) };
  },

  'GET /daily-slots'({ own, query }) {
    const day = parseDate(query.date ?? '');
    return { slots: pulseSlots(own, Number.isNaN(day.getTime()) ? new Date() : day) };
  },
} satisfies Area;
