import { degradedSources, type InquiryContext } from './inquiryContext';

/** What is known, source by source. Every text may be empty. */
export type InquirySummaryParts = Record<
  | 'baziText'
  | 'personaText'
  | 'constitutionText'
  | 'geneticText'
  | 'familyText'
  | 'wuyunText'
  | 'jieqiText'
  | 'weatherText'
  | 'lifeIndexText'
  | 'jqsText'
  | 'emotionText'
  | 'checkupText'
  | 'deviceText',
  string
> & {
  visionFindings: readonly string[];
  voiceFindings: readonly string[];
  smellFindings: readonly string[];
  skippedVision: boolean;
};

export type Examined = Pick<InquirySummaryParts, 'visionFindings' | 'voiceFindings' | 'smellFindings'>;

/** The service reads it in Chinese, whatever the display language. */
export function summaryPartsOf(context: InquiryContext, examined: Examined): InquirySummaryParts {
  const { profile, spacetime, realtime, devices = [] } = context;
  const { persona, genetic, familyHistory } = profile;
  const { wuyun, jieqi, weather } = spacetime;
  const { lifeIndex, jingQiShen, emotions, checkup } = realtime;
  return {
    baziText: (profile.bazi?.pillars ?? []).map(({ label, ganZhi }) => label + ganZhi).join('、'),
    personaText: persona ? `${persona.code}·${persona.name}（${persona.title}）` : '',
    constitutionText: profile.constitution?.fullName ?? '',
    geneticText: genetic ? `${genetic.geneType}｜${genetic.riskScore}` : '',
    familyText: (familyHistory?.diseases ?? []).map(({ name }) => name).join('、'),
    wuyunText: `${wuyun.year}，主气${wuyun.zhuqi}，客气${wuyun.keqi}`,
    jieqiText: `${jieqi.name}（${jieqi.feature}）`,
    weatherText: degradedSources(context).includes('weather')
      ? ''
      : `${weather.temperature}，湿度${weather.humidity}，AQI ${weather.aqi}`,
    // Whoever was never examined has an index without parts, which says nothing.
    lifeIndexText: jingQiShen.length ? `${lifeIndex.value}（${lifeIndex.level}）` : '',
    jqsText: jingQiShen.map(({ name, value }) => `${name}${value}`).join('、'),
    emotionText: emotions.items.map(({ name, value }) => `${name}${value}%`).join('、'),
    checkupText: checkup?.hasData ? (checkup.summary ?? '') : '',
    deviceText: devices.map(({ name }) => name).join('、'),
    ...examined,
    skippedVision: examined.visionFindings.length === 0,
  };
}

const NOT_TAKEN = '（未采集，按中性处理）';
const VISION_SKIPPED = '用户跳过望诊拍摄（此源缺失，按中性处理）';

const line = (label: string, value: string) => `${label}：${value.trim() || NOT_TAKEN}`;
const numbered = (findings: readonly string[]) =>
  findings.map((finding, index) => `${index + 1}. ${finding}`).join('\n') || NOT_TAKEN;

/** All that is known before the interview, as the one who asks is told of it. */
export const buildInquiryContextSummary = (parts: InquirySummaryParts): string =>
  [
    '【天·先天禀赋】',
    line('八字四柱', parts.baziText),
    line('五行气质', parts.personaText),
    line('体质判定', parts.constitutionText),
    line('基因数据', parts.geneticText),
    line('家族病史', parts.familyText),
    '',
    '【地·时空环境】',
    line('五运六气', parts.wuyunText),
    line('节气时令', parts.jieqiText),
    line('实时气象', parts.weatherText),
    '',
    '【人·实时状态】',
    line('生命指数', parts.lifeIndexText),
    line('精气神', parts.jqsText),
    line('七情五志', parts.emotionText),
    line('微体检实测', parts.checkupText),
    line('已接入设备', parts.deviceText),
    '',
    '【望·望诊识别】',
    parts.skippedVision ? VISION_SKIPPED : numbered(parts.visionFindings),
    '',
    '【闻·声音识别】',
    numbered(parts.voiceFindings),
    '',
    '【闻·气味识别（五臭）】',
    numbered(parts.smellFindings),
  ].join('\n');
