import { BANDS, bandsFor } from '@/hearing/danger/vitalBands';
import type { PulseReading, RingReading } from '@/store/customers/archive/visit';
import { BANDS_RISK3, P } from '../content/palette';
import type { ColorBand, EcgIndex, RhythmRisk } from './reportDoc';
import { clamp, round1 } from './scale';

export const ansIndex = (hrv: number) => clamp(round1(hrv * 0.95 + 5), 0, 100);
export const nerveBalance = (hr: number, hrv: number) =>
  clamp(round1((hr - 70) / 20 - (hrv - 45) / 30), -10, 10);
export const stressIndex = (hr: number, hrv: number) => clamp(round1(10 - hrv / 10 + (hr - 70) / 25), 0, 10);

interface Verdict {
  holds: (value: number) => boolean;
  judgment: string;
  tone: string;
}

interface Gauge extends Pick<EcgIndex, 'key' | 'label' | 'min' | 'max' | 'unit' | 'source'> {
  bands: readonly ColorBand[];
  ticks: readonly number[];
  /** Null when the ring did not give what it needs. */
  value: (ring: RingReading) => number | null;
  /** The first that holds; the last one always does. */
  verdicts: readonly Verdict[];
  notes: readonly { holds: (value: number) => boolean; note: string }[];
}

const always = () => true;
const from = (low: number) => (value: number) => value >= low;
const upTo = (high: number) => (value: number) => value <= high;
const below = (high: number) => (value: number) => value < high;

const ofBoth = (index: (hr: number, hrv: number) => number) => (ring: RingReading) =>
  ring.hr == null || ring.hrv == null ? null : index(ring.hr, ring.hrv);

const GAUGES: readonly Gauge[] = [
  {
    key: 'ans',
    label: '自主神经恢复指数',
    min: 0,
    max: 100,
    unit: '',
    source: '推算',
    bands: [
      { to: 17, color: P.gaugeSoft },
      { to: 27, color: P.gaugeLight },
      { to: 44, color: P.gaugeGreen },
      { to: 62, color: P.orange },
      { to: 100, color: P.red },
    ],
    ticks: [0, 17, 27, 44, 62, 100],
    value: ({ hrv }) => (hrv == null ? null : ansIndex(hrv)),
    verdicts: [
      { holds: from(70), judgment: '优秀', tone: P.gaugeGreen },
      { holds: from(50), judgment: '良好', tone: P.gaugeGreen },
      { holds: from(30), judgment: '正常', tone: P.gaugeGreen },
      { holds: from(20), judgment: '一般', tone: P.teal },
      { holds: always, judgment: '偏低', tone: P.orange },
    ],
    notes: [
      {
        holds: below(30),
        note: '心率变异性偏低，说明交感神经长期占优、恢复能力不足，常见于持续熬夜、压力未缓解的人群。建议先保证入睡时间与睡眠时长，再配合腹式呼吸与散步逐步提升储备。',
      },
      {
        holds: always,
        note: '心率变异性处于一般水平，大多数人都在这里，恢复的能力还有提升空间。建议保持规律作息、饮食有节，加上适度的散步或慢跑。',
      },
    ],
  },
  {
    key: 'bal',
    label: '神经系统平衡度',
    min: -10,
    max: 10,
    unit: '',
    source: '推算',
    bands: [
      { to: 15, color: P.red },
      { to: 30, color: P.orange },
      { to: 70, color: P.gaugeGreen },
      { to: 85, color: P.orange },
      { to: 100, color: P.red },
    ],
    ticks: [-10, -7, -4, 0, 4, 7, 10],
    value: ofBoth(nerveBalance),
    verdicts: [
      { holds: below(-2), judgment: '偏抑制', tone: P.gaugeLight },
      { holds: upTo(0.5), judgment: '平衡', tone: P.gaugeGreen },
      { holds: upTo(2), judgment: '轻度活跃', tone: P.teal },
      { holds: upTo(5), judgment: '明显活跃', tone: P.orange },
      { holds: always, judgment: '过度活跃', tone: P.red },
    ],
    notes: [
      {
        holds: below(-2),
        note: '副交感神经相对占优，身体处于修复倾向，但清醒时段的反应力与专注度可能偏弱。建议白天增加光照与活动量，把静态休息留到夜间。',
      },
      {
        holds: upTo(0.5),
        note: '交感与副交感大致均衡，是较为理想的日常表现。',
      },
      {
        holds: always,
        note: '交感神经占优，人偏警醒，白天常见。若同时觉得累，说明绷得久了：把节奏放慢，每小时歇几分钟。',
      },
    ],
  },
  {
    key: 'stress',
    label: '压力指数',
    min: 0,
    max: 10,
    unit: '',
    source: '推算',
    bands: [
      { to: 20, color: P.gaugeGreen },
      { to: 40, color: P.gaugeLight },
      { to: 60, color: P.orange },
      { to: 80, color: P.red },
      { to: 100, color: '#d34543' },
    ],
    ticks: [0, 2, 4, 6, 8, 10],
    value: ofBoth(stressIndex),
    verdicts: [
      { holds: below(2), judgment: '较低', tone: P.gaugeGreen },
      { holds: below(4), judgment: '一般', tone: P.gaugeLight },
      { holds: below(6), judgment: '偏高', tone: P.orange },
      { holds: below(8), judgment: '高', tone: P.red },
      { holds: always, judgment: '很高', tone: P.red },
    ],
    notes: [
      { holds: below(2), note: '压力指数较低，多半是放松的状态。要是心慌、脉跳得不齐，这周去做心电图。' },
      { holds: below(4), note: '心脏负荷处于常规范围，日常活动基本无碍，注意不要长期连轴转即可。' },
      {
        holds: always,
        note: '心脏负荷偏高，提示近期交感张力持续偏强。建议每天留出 20 分钟不被打扰的静止时间，并减少晚间咖啡因与屏幕刺激，让心率在夜间真正降下来。',
      },
    ],
  },
  {
    key: 'hr',
    label: '平均心率',
    min: 0,
    max: 200,
    unit: 'bpm',
    source: '实测',
    bands: [
      { to: 30, color: P.gaugeLight },
      { to: 50, color: P.gaugeGreen },
      { to: 100, color: P.orange },
    ],
    ticks: [0, 60, 100, 200],
    value: ({ hr }) => hr,
    verdicts: [
      { holds: below(60), judgment: '偏慢', tone: P.orange },
      { holds: upTo(100), judgment: '正常', tone: P.gaugeGreen },
      { holds: upTo(120), judgment: '偏快', tone: P.orange },
      { holds: always, judgment: '过快', tone: P.orange },
    ],
    notes: [
      {
        holds: below(60),
        note: '静息心率偏慢。常年锻炼的人可属正常；若伴乏力、头晕，今天就查心电图；眼前发黑或胸闷，马上就医。',
      },
      {
        holds: upTo(100),
        note: '平均心率在 60–100 次/分的常见范围内。这里只看快慢，不能代替心电图。',
      },
      {
        holds: always,
        note: '静息心率偏快。坐下歇十分钟再测：仍超过 100，这周查心电图；超过 120，今天就去。胸闷、气喘或快晕倒，马上打 120。',
      },
    ],
  },
];

const isIrregular = ({ rhythm }: PulseReading) =>
  ['不齐', '结', '代', '促'].some((word) => rhythm.includes(word));

/** The ring counts beats; whether they are regular, the pulse tells. */
const IRREGULAR_NOTE =
  '这里只看心率快慢。本次脉诊提示脉律不齐，心律是否正常要以标准十二导联心电图为准，请尽快做一次。';

const SPEEDS = { 过低: '偏慢', 偏低: '偏慢', 正常: '正常', 偏高: '偏快', 过高: '过快' } as const;

/** A child's heart beats faster than the scale's, and so does a mother's. */
function ofOtherHeart(rate: number, traits: readonly string[]) {
  const bands = bandsFor(BANDS.heartRate, traits);
  if (bands === BANDS.heartRate.all) return undefined;
  const [, is, say] = bands.find(([limit]) => rate < limit)!;
  const isUsual = is === '正常';
  return {
    judgment: SPEEDS[is],
    tone: isUsual ? P.gaugeGreen : P.orange,
    note: isUsual ? '平均心率在孩子或孕期的常见范围内。这里只看快慢，不能代替心电图。' : `${say}。`,
  };
}

/** The gauges that the ring's reading allows. `traits`: whose heart it is. */
export function buildEcg(
  ring: RingReading | null,
  pulse: PulseReading | null = null,
  traits: readonly string[] = [],
): EcgIndex[] {
  if (!ring) return [];
  const isHeartDoubtful = pulse !== null && isIrregular(pulse);
  return GAUGES.flatMap(({ value: valueOf, ticks, verdicts, notes, ...gauge }) => {
    const value = valueOf(ring);
    if (value == null) return [];
    const found = {
      ...verdicts.find(({ holds }) => holds(value))!,
      ...notes.find(({ holds }) => holds(value))!,
      ...(gauge.key === 'hr' && ofOtherHeart(value, traits)),
    };
    const { judgment, tone } = found;
    const note = gauge.key === 'hr' && isHeartDoubtful ? IRREGULAR_NOTE : found.note;
    return [{ ...gauge, value, ticks: ticks.map((at) => ({ at, text: String(at) })), judgment, tone, note }];
  });
}

const isRegular = ({ rhythm }: PulseReading) => /齐|整|匀/.test(rhythm);

/** Only a doctor can tell why a grown-up's heart beats so slowly or so fast; a child's beats faster anyway. */
const isRateForDoctors = (rate: number, isAdult: boolean) => isAdult && (rate < 50 || rate >= 100);

/** What a pulse that isn't irregular says of rhythm risks. */
function evenPulse(pulse: PulseReading, isAdult: boolean): Pick<RhythmRisk, 'level' | 'note'> | undefined {
  if (isRateForDoctors(pulse.rate, isAdult)) {
    return {
      level: '建议做心电图',
      note: `当前脉率 ${pulse.rate} 次/分，${pulse.rate < 50 ? '偏慢' : '偏快'}，脉诊说不清原因。建议近日做一次标准十二导联心电图；若伴胸闷、气短、头晕，马上就医。`,
    };
  }
  if (isRegular(pulse)) return undefined;
  return { level: '未测', note: '本次没有测到脉律，不能判断。想知道心律是否正常，可做一次心电图。' };
}

export function buildRhythms(pulse: PulseReading | null, { isAdult = true } = {}): RhythmRisk[] {
  if (!pulse) return [];
  const irregular = isIrregular(pulse);
  const seen = `当前脉率 ${pulse.rate} 次/分、脉律${pulse.rhythm}`;
  const uneven = pulse.rhythm.includes('不齐') ? seen : `${seen}，脉律不齐`;
  const unrated = irregular ? undefined : evenPulse(pulse, isAdult);
  return [
    {
      key: 'af',
      label: '房颤风险',
      // A pulse alone rules nothing out.
      level: irregular ? '中风险' : '低风险',
      bands: BANDS_RISK3,
      source: '推算',
      note: irregular
        ? `${uneven}，提示心房电活动稳定性下降，建议尽快做一次标准十二导联心电确认。`
        : `${seen}。阵发的房颤这一刻可能测不到，心慌时请再测或查心电图；仍需关注年龄、血压、饮酒等长期危险因素。`,
      ...unrated,
    },
    {
      key: 'ec',
      label: '房早室早风险',
      level: irregular ? '中风险' : '低风险',
      bands: BANDS_RISK3,
      source: '推算',
      note: irregular
        ? '脉律可见歇止，提示可能存在期前收缩。建议记录发作时段与诱因（熬夜、浓茶、情绪），必要时做动态心电。'
        : '偶发早搏或无明显早搏，多为生理性（如疲劳、情绪、咖啡因等），一般不增加短期风险。',
      ...unrated,
    },
  ];
}
