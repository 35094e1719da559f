import { entryIn } from '@/almanac/entryIn';
import { pulseFindings, type PulseDiagnosisRecord } from '@/inquiry/pulse/pulseRecord';
import { pulseModel } from '@/reckoning/engine/pulseModel';
import { BANDS, bandsFor } from '@/hearing/danger/vitalBands';
import { latestReading } from '../archive/readings';
import type { OwnRecords } from '../core/records';
import { personOf } from '../person/person';
import { traitsOf } from '../person/traitsOf';

/** As it is kept; its time and its id are those of the record. */
export type Pulse = Omit<PulseDiagnosisRecord, 'id' | 'measuredAt'>;

export const pulsesOf = (own: OwnRecords) => own.many<Pulse>('pulse-diagnoses');

/** A ring that is worn reads the heart at least this often. */
const FRESH_MS = 30 * 60_000;

type Felt = {
  heartRate: number;
  /** From 1 to 100. */ stress?: number;
  /** Whose heart it is. */ traits: readonly string[];
};

/** What the ring has felt at a moment; undefined when it was not worn. */
export function feltAt(own: OwnRecords, at: Date): Felt | undefined {
  const valueOf = (metric: string) => {
    const reading = latestReading(own, metric, at);
    return reading && at.getTime() - reading.at <= FRESH_MS ? Math.round(reading.value) : undefined;
  };
  const heartRate = valueOf('heartRate');
  return heartRate
    ? { heartRate, stress: valueOf('stress'), traits: traitsOf(personOf(own, at)) }
    : undefined;
}

type Meaning = { conclusion: string; advice: readonly string[] };

const MEANINGS: Record<string, Meaning> = {
  平: {
    conclusion: '脉来从容和缓，一息四五至，节律整齐，胃气充盈，属平和之象。',
    advice: ['三餐定时，七分饱，护住这份胃气', '晚上十一点前睡，白天散步半小时'],
  },
  缓: {
    conclusion: '脉来略快而势仍和缓，多见于饭后、走动之后，气血正在行开。',
    advice: ['静坐一刻钟后再测一次，更能看出平时的脉', '今天少喝浓茶和咖啡'],
  },
  数: {
    conclusion: '脉来偏快，心经有热，也可能是刚活动过或心里有事。',
    advice: ['先喝几口温水，慢慢呼气十次，一刻钟后再测', '这两天少吃辛辣油炸，晚饭清淡些'],
  },
  迟: {
    conclusion: '脉来偏慢，阳气推动不足，手脚容易凉；常年锻炼的人脉也慢。',
    advice: ['晚上用温水泡脚十五分钟', '少吃生冷，早餐加一碗热粥'],
  },
};

const WHEN_TENSE = {
  combined: { syndrome: '脉带弦意', detail: '脉形偏紧，肝气有些拘着，多与紧张、少眠有关' },
  advice: '把呼气放长，揉按太冲穴左右各一分钟',
};
const TENSE = 0.6;
const DISCLAIMER = '本结果仅供参考，不构成医疗诊断；持续不适请及时就医';

type Finger = { position: string; depthPressure: number };

/** Nobody can feel a pulse here: this goes by what the ring has read and by how hard the finger pressed. */
export function readPulse({ heartRate, stress, traits }: Felt, { position, depthPressure }: Finger): Pulse {
  const tension = stress === undefined ? 0.5 : Math.round(30 + stress * 0.55) / 100;
  const findings = pulseFindings(pulseModel({ rate: heartRate, tension, depth: depthPressure }));
  const { conclusion, advice } = entryIn(MEANINGS, findings.primaryPulse) ?? MEANINGS.平;
  const isTense = tension > TENSE;
  const [, is, say, isPressing] = bandsFor(BANDS.heartRate, traits).find(([below]) => heartRate < below)!;
  // A heart that asks for help is no matter of taste: the same words as for any measured value.
  if (isPressing)
    return {
      ...findings,
      position,
      combinedSyndrome: null,
      conclusion: is === '过低' ? '脉搏太慢了，先顾身体，脉象放一放。' : '脉搏太快了，先顾身体，脉象放一放。',
      recommendations: [say, DISCLAIMER],
    };
  return {
    ...findings,
    position,
    combinedSyndrome: isTense ? WHEN_TENSE.combined : null,
    conclusion,
    recommendations: [
      ...(is === '正常' ? [] : [say]),
      ...advice,
      ...(isTense ? [WHEN_TENSE.advice] : []),
      DISCLAIMER,
    ],
  };
}
