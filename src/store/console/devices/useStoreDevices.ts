import { useState } from 'react';

import { probePulseDevice, type PulseProbe } from '@/store/account/storeDevices';
import { currentSession } from '@/store/account/storeLogin';
import type { VisitReadings } from '@/store/customers/archive/visit';

import type { RingVitals } from '../session/inquiryApi';
import type { Guidance } from '../speech/guidance';
import { pulseReading, ringReading, wasRead } from './deviceReadings';
import { useRingVitals } from './useRingVitals';

export type StoreDevices = ReturnType<typeof useStoreDevices>;

const UNASKED = { probe: null as PulseProbe | null, isProbing: false };

/** What reads the customer beside the camera, with what the mirror says to its use. */
export function useStoreDevices(guidance: Guidance) {
  const ring = useRingVitals();
  const [pulse, setPulse] = useState(UNASKED);

  return {
    ring,
    pulse,
    /** What the ring last told; null when that is nothing. */
    vitals: wasRead(ring.vitals) ? ring.vitals : null,

    async probePulse() {
      if (pulse.isProbing) return;
      const asked = { ...pulse, isProbing: true };
      setPulse(asked);
      const probe = await askPulseDevice();
      // Another customer may have come meanwhile.
      setPulse((current) => (current === asked ? { probe, isProbing: false } : current));
    },

    async connectRing() {
      const isFound = await ring.connect();
      guidance.say(isFound ? '戒指连上了，可以取体征。' : '没找到戒指，确认一下戒指在身边、蓝牙已开。');
    },
    async disconnectRing() {
      await ring.disconnect();
      guidance.say('戒指已断开。');
    },
    async measureVitals() {
      guidance.say('正在取心率、血氧与体温，请客户保持不动。');
      guidance.say(lineOf(await ring.measure()));
    },

    readings: (): VisitReadings => ({
      pulse: pulseReading(pulse.probe),
      ring: ringReading(ring, Date.now()),
    }),

    /** Another customer comes: what was read is not theirs. */
    clear() {
      ring.clear();
      setPulse(UNASKED);
    },
  };
}

async function askPulseDevice(): Promise<PulseProbe> {
  const absent = (hint: string): PulseProbe => ({ state: 'offline', hint, vitals: null });
  const login = await currentSession();
  if (!login) return absent('未登录门店账号，无法探测脉诊仪；报告里不出现脉象一节');
  try {
    return await probePulseDevice(login.session);
  } catch (error) {
    const { message } = error as Error;
    return absent(message ? `脉诊仪探测失败：${message}` : '脉诊仪探测失败，按未连接处理');
  }
}

function lineOf({ hr, spo2, temp }: RingVitals): string {
  const read = [hr && `心率 ${hr}`, spo2 && `血氧 ${spo2}%`, temp && `体温 ${temp}℃`].filter(Boolean);
  return read.length ? `取到了：${read.join('，')}。` : '这次没取到有效读数，报告里会标为未采集。';
}
