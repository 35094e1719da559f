type Organ = {
  organ: string;
  /** Its note of the five. */
  tone: string;
  syndrome: string;
  emotions: readonly string[];
  recommendations: readonly string[];
};

const ORGANS: readonly Organ[] = [
  {
    organ: '肝',
    tone: '角',
    syndrome: '肝气不舒',
    emotions: ['急躁', '愤怒'],
    recommendations: ['说话前先呼一口长气', '每天伸展两胁 8 次', '十一点前睡'],
  },
  {
    organ: '心',
    tone: '徵',
    syndrome: '心火略旺',
    emotions: ['喜悦', '兴奋'],
    recommendations: ['午间闭目 15 分钟', '下午两点后不喝浓茶和咖啡', '睡前按揉神门 1 分钟'],
  },
  {
    organ: '脾',
    tone: '宫',
    syndrome: '脾气平和',
    emotions: ['平静', '思虑'],
    recommendations: ['三餐定时，吃热的', '饭后慢走 15 分钟', '话说多了就喝两口温水'],
  },
  {
    organ: '肺',
    tone: '商',
    syndrome: '肺气略虚',
    emotions: ['焦虑', '悲伤'],
    recommendations: ['清晨深呼吸 10 次', '少说半小时话，多喝温水', '屋里湿度保持五成'],
  },
  {
    organ: '肾',
    tone: '羽',
    syndrome: '肾气略虚',
    emotions: ['恐惧', '疲惫'],
    recommendations: ['今晚早睡一小时', '温水泡脚 12 分钟', '护住后腰，别受凉'],
  },
];

/** Characters a minute. */
const [SLOW, USUAL, FAST] = [120, 170, 230];

type Measured = { emotion: string; speakingRate?: number; durationSec: number };

export type VoiceResult = ReturnType<typeof readVoice>;

/** Nobody can listen here: this goes by how fast somebody spoke, and by the mood that they named. */
export function readVoice({ emotion, speakingRate = USUAL, durationSec }: Measured) {
  const isCalm = emotion === '平静';
  const byRate = speakingRate > FAST ? '心' : speakingRate < SLOW ? '肾' : '脾';
  const named = isCalm ? undefined : ORGANS.find(({ emotions }) => emotions.includes(emotion));
  const { organ, tone, syndrome, recommendations } = named ?? ORGANS.find((one) => one.organ === byRate)!;
  const healthScore = Math.round(Math.max(55, 90 - Math.abs(speakingRate - USUAL) / 6 - (isCalm ? 0 : 8)));
  const pace = speakingRate > FAST ? '偏快' : speakingRate < SLOW ? '偏慢' : '适中';
  return {
    type: 'voice' as const,
    dominantZangfu: organ,
    syndrome,
    healthScore,
    healthLevel: healthScore >= 80 ? '平稳' : healthScore >= 70 ? '尚可' : '待养',
    confidence: 0.5,
    feature: { wuyinDominant: tone, emotionalTone: emotion, speakingRate },
    evidence: [
      `语速每分钟约 ${speakingRate} 字，${pace}`,
      `当时的心情：${emotion}`,
      `录音 ${durationSec} 秒；本机服务不分析音色`,
    ],
    recommendations,
    fusion: null,
  };
}
