import { PULSE_SPOT, type PulseDiagnosisRecord } from '@/inquiry/pulse/pulseRecord';
import { numberOf } from '@/core/requests/replyFields';
import { gateFor } from '../advice/gate';
import type { Area, Call } from '../core/area';
import { dayAsked } from '../core/dayAsked';
import { pageOf } from '../core/pageOf';
import { speakerOf } from '../core/speaker';
import type { Kept } from '../core/records';
import { refuse } from '../core/refuse';
import { PULSE_IN_ENGLISH } from '../english/pulse';
import { feltAt, pulsesOf, readPulse, type Pulse } from '../examinations/pulseReading';
import { pulseSlots } from '../examinations/pulseSlots';
import { personOf } from '../person/person';

/** Its character stays what it is. */
function pulsesFor(call: Call) {
  const { isSource, say, all } = speakerOf(call, PULSE_IN_ENGLISH);
  const { fitting } = gateFor(personOf(call.own));
  return <P extends Pulse>(pulse: P): P => {
    const fit = { ...pulse, recommendations: fitting(pulse.recommendations ?? [], String) };
    if (isSource || !pulse.zangfu) return all(fit);
    const { primary, secondary, ...zangfu } = pulse.zangfu;
    return all({ ...fit, zangfu: { ...zangfu, primary: say(primary), secondary: say(secondary) } });
  };
}

function toldTo(call: Call) {
  const pulseFor = pulsesFor(call);
  return ({ created_at, updated_at: _, ...kept }: Kept<Pulse>): PulseDiagnosisRecord => ({
    ...pulseFor(kept),
    measuredAt: created_at,
  });
}

export default {
  'POST /measure'(call) {
    const { own, body } = call;
    const position = ['寸', '关', '尺'].find((name) => name === body.position) ?? PULSE_SPOT.position;
    const pressure = numberOf(body.depthPressure) ?? PULSE_SPOT.depthPressure;
    const felt = feltAt(own, new Date()) ?? refuse(409, '最近半小时没有戒指心率，无法判断脉象');
    const depthPressure = Math.min(1, Math.max(0, pressure));
    return toldTo(call)(pulsesOf(own).put(readPulse(felt, { position, depthPressure })));
  },

  'GET /latest': (call) => pulsesOf(call.own).list({ limit: 1 }).map(toldTo(call)).at(0) ?? null,

  'GET /history': (call) => pageOf(pulsesOf(call.own), call.query).list.map(toldTo(call)),

  'GET /records'(call) {
    const page = pageOf(pulsesOf(call.own), call.query);
    return { ...page, list: page.list.map(toldTo(call)) };
  },

  'GET /daily-slots'(call) {
    const slots = pulseSlots(call.own, dayAsked(call));
    const pulseFor = pulsesFor(call);
    return { slots: slots.map((slot) => ({ ...slot, record: slot.record && pulseFor(slot.record) })) };
  },
} satisfies Area;
