import type { IconName } from '@/core/screen/Icon';
import type { WenDiagnosisResult } from '@/inquiry/listening/wenDiagnosisApi';
import type { WwqDimensionCard } from '@/inquiry/dimension/wwqCard';
import type { DataOrigin, WwqDiagnosticReport } from '@/inquiry/dimension/wwqReport';
import { PULSE_28 } from '@/reckoning/engine/pulseModel';
import { INSPECTED, type InspectedPart } from '../inspection/inspection';
import type { Kept, ListOptions, OwnRecords } from '../core/records';
import type { Pulse } from './pulseReading';
import { pulsesWith } from './pulseSlots';
import { isUnheard } from '../inquiry/voiceReading';
import { wenDiagnoses } from '../inquiry/wenRecords';
import { lookingsAt, type Looking } from './lookings';
import { pair, type Pair } from './pairs';
import { syndromeNamed } from './syndromes';

type Finding = NonNullable<WwqDiagnosticReport['findings']>[number];

/** One examination, as far as the archive's page of its dimension speaks of it. */
export type Examined = {
  id: string;
  at: number;
  /** A score; of a photo, which has none, 1. */
  value: number;
  current: Pair;
  status: Pair;
  /** As the records name it. */
  syndrome: string;
  confidence: number;
  /** How most of it was obtained. */
  origin: DataOrigin;
  findings: readonly Finding[];
  /** What nobody has measured or told. */
  missing: readonly string[];
  /** How the rules rank the pulses, the likeliest first. */
  ranks?: NonNullable<WwqDimensionCard['radar28']>;
};

export type Dimension = {
  title: Pair;
  icon: IconName;
  /** Words by which it is recognised in what was said elsewhere. */
  words: readonly string[];
  /** What its trend shows: the mean of the scores, or how many photos there are. */
  metric: Pair;
  isCounted: boolean;
  range: Pair;
  /** The latest first; with what a device noted by itself on a day that is looked at. */
  examined: (own: OwnRecords, wanted: ListOptions & { day?: Date }) => Examined[];
  /** What only another examination can tell. */
  limits: Pair;
  retest: Pair;
  classic: { title: string; text: string };
};

const SCORED = {
  metric: pair('健康评分'),
  isCounted: false,
  range: pair('85 分以上为优'),
};

const found = (
  dimension: string,
  origin: DataOrigin,
  label: Pair,
  value: Pair,
  reference?: string,
): Finding => ({ dimension, label, origin, value, reference });

function pulseExamined(pulse: Kept<Pulse>): Examined {
  const { heartRate, primaryPulse, depth, position, syndrome, healthScore, healthLevel } = pulse;
  const name = pair(`${primaryPulse}脉`);
  return {
    id: pulse.id,
    at: Date.parse(pulse.created_at),
    value: healthScore,
    current: name,
    status: pair(healthLevel),
    syndrome,
    confidence: pulse.primaryConfidence,
    origin: 'measured',
    findings: [
      found('数', 'measured', pair('心率'), pair(`${heartRate} 次/分`), '60–90'),
      found('位', 'self-reported', pair('取脉的位置'), pair(`${position}部，${depth}取`)),
      found('形', 'derived', pair('脉形'), name),
    ],
    missing: ['脉力', '节律'],
    ranks: rankPulses(pulse),
  };
}

const RANKED = 8;
/** With which the reckoning starts for every pulse. */
const LEAST_PULSE_WEIGHT = 0.05;

/** What no rule speaks for stays at the least. */
function rankPulses({ topPulses }: Pulse) {
  const scores = new Map(topPulses?.map(({ name, score }) => [name, score]));
  const others = PULSE_28.filter((name) => !scores.has(name));
  return [...scores.keys(), ...others].slice(0, RANKED).map((name) => ({
    name: `${name}脉`,
    nameEn: name,
    value: Math.round((scores.get(name) ?? LEAST_PULSE_WEIGHT) * 100),
  }));
}

function wenExamined(result: WenDiagnosisResult): Examined {
  const { feature, syndrome, dominantZangfu, healthScore, healthLevel, confidence } = result;
  const told = (dimension: string, label: Pair, value: unknown, unit = ''): Finding[] =>
    value === undefined || value === null || value === ''
      ? []
      : [found(dimension, 'self-reported', label, pair(`${value}${unit}`))];
  const isVoice = result.type === 'voice';
  const quality = isUnheard(feature?.voiceQuality) ? undefined : feature?.voiceQuality;
  return {
    id: result.id,
    at: Date.parse(result.measuredAt),
    value: healthScore,
    current: syndromeNamed(syndrome).statement,
    status: pair(healthLevel),
    syndrome,
    confidence,
    origin: 'self-reported',
    findings: [
      ...(isVoice
        ? [
            ...told('情绪', pair('当时的心情'), feature?.emotionalTone),
            ...told('语速', pair('说话的快慢'), feature?.speakingRate, ' 字/分'),
            ...(quality ? [found('音色', 'measured', pair('声音'), pair(quality))] : []),
          ]
        : [
            ...told('五臭', pair('气味'), feature?.smellType),
            ...told('来源', pair('从哪里来'), feature?.source),
            ...told('起病', pair('多久了'), feature?.onset),
          ]),
      found('辨证结论', 'derived', pair('主导脏腑'), pair(dominantZangfu)),
    ],
    missing: isVoice ? (quality ? ['音高'] : ['音高', '音强']) : [],
  };
}

function lookingExamined(looking: Kept<Looking>): Examined {
  return {
    id: looking.id,
    at: Date.parse(looking.created_at),
    value: 1,
    current: pair('已拍照'),
    status: pair('按档案体质列出征象，待你核对'),
    syndrome: looking.syndrome ?? '',
    confidence: looking.confidence / 100,
    origin: 'derived',
    findings: [
      found('采集方式', 'measured', pair('照片'), pair('手机相机拍摄')),
      ...looking.findings.map((text) =>
        found('征象', 'derived', pair('你的体质常见'), pair(text, '对着镜子，和照片核一核')),
      ),
    ],
    missing: ['照片里的颜色与纹理'],
  };
}

const looking = (
  part: InspectedPart,
  title: Pair,
  icon: IconName,
  words: readonly string[],
  classic: Dimension['classic'],
): Dimension => ({
  title,
  icon,
  words,
  metric: pair('拍照次数'),
  isCounted: true,
  range: pair('每周一次为宜'),
  examined: (own, wanted) => lookingsAt(own, part, wanted).map(lookingExamined),
  limits: pair(`${INSPECTED[part].label}只是望诊的一面，要和声音、问答、脉象合起来看。`),
  retest: pair('一周后在同样的光线下再拍一张'),
  classic,
});

/** The dimensions of the four examinations, by the keys of the archive. */
export const DIMENSIONS: ReadonlyMap<string, Dimension> = new Map<string, Dimension>([
  [
    'qise',
    looking('face', pair('气色'), 'happy-outline', ['气色', '面色', '脸色', '黑眼圈', '唇色', '痘'], {
      title: '《灵枢·邪气脏腑病形》',
      text: '十二经脉，三百六十五络，其血气皆上于面而走空窍。',
    }),
  ],
  [
    'shexiang',
    looking('tongue', pair('舌象'), 'water-outline', ['舌', '口干', '口苦', '口黏', '齿痕'], {
      title: '《临症验舌法》',
      text: '凡内外杂症，亦无一不呈其形、着其色于舌。',
    }),
  ],
  [
    'yanxiang',
    looking('eye', pair('眼象'), 'eye-outline', ['眼', '视力', '流泪'], {
      title: '《灵枢·大惑论》',
      text: '五脏六腑之精气，皆上注于目而为之精。',
    }),
  ],
  [
    'shouxiang',
    looking('hand', pair('手象'), 'hand-left-outline', ['手脚', '手心', '手凉', '手冷', '指甲', '掌'], {
      title: '《灵枢·论疾诊尺》',
      text: '掌中热者，腹中热；掌中寒者，腹中寒。',
    }),
  ],
  [
    'taitai',
    looking('posture', pair('体态'), 'body-outline', ['体态', '站姿', '肩', '背', '腰', '膝'], {
      title: '《素问·脉要精微论》',
      text: '腰者，肾之府，转摇不能，肾将惫矣。',
    }),
  ],
  [
    'shengyin',
    {
      ...SCORED,
      title: pair('声音'),
      icon: 'mic-outline',
      words: ['声音', '嗓', '咳', '气短', '说话', '痰'],
      examined: (own, wanted) => wenDiagnoses(own, 'voice', wanted).map(wenExamined),
      limits: pair('声音随心情和疲劳变化，要和面色、问答、脉象合起来看。'),
      retest: pair('三天后在安静的地方再录一次'),
      classic: { title: '《素问·阴阳应象大论》', text: '视喘息，听音声，而知所苦。' },
    },
  ],
  [
    'qiwei',
    {
      ...SCORED,
      title: pair('气味'),
      icon: 'flower-outline',
      words: ['气味', '口气', '口臭', '汗味', '体味'],
      examined: (own, wanted) => wenDiagnoses(own, 'smell', wanted).map(wenExamined),
      limits: pair('气味是你自己的描述，要和舌象、饮食、大便情况合起来看。'),
      retest: pair('调养一周后再记一次'),
      classic: { title: '《素问·金匮真言论》', text: '五脏各有其臭：肝臊，心焦，脾香，肺腥，肾腐。' },
    },
  ],
  [
    'maixiang',
    {
      ...SCORED,
      title: pair('脉象'),
      icon: 'pulse-outline',
      words: ['脉', '心慌', '心悸', '心跳', '胸闷', '心率'],
      examined: (own, { day, ...wanted }) => pulsesWith(own, day, wanted).map(pulseExamined),
      limits: pair('单凭脉象不能下结论，要和面色、声音、问答合起来看。'),
      retest: pair('明天同一时段，静坐五分钟后再测'),
      classic: { title: '《素问·脉要精微论》', text: '诊法常以平旦，阴气未动，阳气未散，饮食未进。' },
    },
  ],
]);
