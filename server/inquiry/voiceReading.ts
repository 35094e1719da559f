import { entryIn } from '@/almanac/entryIn';
import { TONE_ORGANS } from '@/inquiry/listening/examinationWords';
import type { VoiceMeasureRequest, WenDiagnosisResult } from '@/inquiry/listening/wenDiagnosisApi';
import { AFTER_LONG, gradeOf, leading, ORGAN_CARE, type FiveOrgan, type Reading } from './wenRules';

/** An organ that a sign speaks for, and how strongly. */
type Pull = Partial<Record<FiveOrgan, number>>;

const EMOTION_PULLS: Readonly<Record<string, Pull>> = {
  急躁: { 肝: 0.4 },
  愤怒: { 肝: 0.45 },
  喜悦: { 心: 0.2 },
  兴奋: { 心: 0.4 },
  思虑: { 脾: 0.4 },
  焦虑: { 肺: 0.2, 心: 0.25 },
  悲伤: { 肺: 0.4 },
  恐惧: { 肾: 0.4 },
  疲惫: { 肾: 0.35, 脾: 0.15 },
};

type Cough = { pull: Pull; syndrome: string; advice: string };

const COUGHS = new Map<string, Cough>(
  Object.entries({
    重浊: { pull: { 肺: 0.4 }, syndrome: '痰湿阻肺', advice: '这几天少吃甜食和奶油，陈皮泡水喝' },
    清脆: { pull: { 肺: 0.35 }, syndrome: '风热犯肺', advice: '多喝温水，少吃煎炸，屋里勤通风' },
    痰鸣: {
      pull: { 肺: 0.35, 脾: 0.25 },
      syndrome: '痰湿阻肺',
      advice: '晚饭吃清淡些；躺平就喘、要垫高才能睡，今天就去医院',
    },
    干咳: { pull: { 肺: 0.4 }, syndrome: '燥邪伤肺', advice: '梨和白萝卜同煮，连汤吃' },
  }),
);

/** Characters a minute. */
const [SLOW, FAST] = [130, 200];
/** Decibels below the loudest. */
const [FAINT, LOUD] = [-40, -18];
/** A recording whose loudest moment stays below this has heard the room and no voice. */
const SILENT = -50;
/** Between its mean and its peak, a lively voice has more than this. */
const LIVELY_DB = 14;

/** What stands for the quality of a voice that no microphone has measured. */
const UNHEARD = { unmeasured: '未测得', unrecorded: '未录音' };

export const isUnheard = (quality: string | null | undefined): boolean =>
  !quality || Object.values(UNHEARD).includes(quality);

const isSilent = ({ peakDb = 0 }: Partial<NonNullable<VoiceMeasureRequest['recording']>> = {}) =>
  peakDb < SILENT;

type VoiceReading = Reading & Pick<WenDiagnosisResult, 'feature'>;

/**
 * Nobody can listen here: this goes by what somebody says of their state, how fast they spoke and how loud it was.
 * What was neither told nor measured stays out of the findings.
 */
export function readVoice(told: VoiceMeasureRequest): VoiceReading {
  const { emotion, speakingRate, coughType = '' } = told;
  const recording = isSilent(told.recording) ? undefined : told.recording;
  const cough = COUGHS.get(coughType);
  const isFaint = recording?.avgDb !== undefined && recording.avgDb < FAINT;
  const isLoud = recording?.avgDb !== undefined && recording.avgDb > LOUD;
  const isFast = speakingRate !== undefined && speakingRate > FAST;
  const isSlow = speakingRate !== undefined && speakingRate < SLOW;
  const { organ, scores } = leading([
    entryIn(EMOTION_PULLS, emotion),
    cough?.pull,
    told.soreThroat && { 肺: 0.25 },
    told.nasalCongestion && { 肺: 0.2 },
    told.respiratoryIssue && { 肺: 0.2, 肾: 0.1 },
    isFast && { 心: 0.2 },
    isSlow && { 肾: 0.1, 脾: 0.1 },
    isFaint && { 肺: 0.15 },
    isLoud && { 肝: 0.1 },
  ]);

  const discomforts = [
    told.soreThroat && '咽喉嘶哑',
    told.nasalCongestion && '鼻塞',
    told.respiratoryIssue && '呼吸不适',
    coughType && `咳声${coughType}`,
  ].filter((sign) => typeof sign === 'string' && sign !== '');
  const isQuiet = emotion === '平静' && !discomforts.length && !isFast && !isSlow && !isFaint;
  const healthScore = Math.max(
    48,
    (isQuiet ? 90 : 88) -
      (emotion === '平静' || emotion === '喜悦' ? 0 : 7) -
      discomforts.length * 6 -
      (isFast || isSlow ? 4 : 0) -
      (isFaint ? 4 : 0),
  );

  const quality = told.soreThroat ? '嘶哑' : qualityOf(recording);
  const tone = Object.keys(TONE_ORGANS).find((name) => entryIn(TONE_ORGANS, name) === organ);
  return {
    type: 'voice',
    dominantZangfu: organ,
    syndrome: isQuiet ? '气血平和' : organ === '肺' ? lungSyndrome(told, cough) : ORGAN_CARE[organ].syndrome,
    healthScore,
    healthLevel: gradeOf(healthScore),
    confidence: 0.45 + (quality ? 0.15 : 0) + (speakingRate === undefined ? 0 : 0.1),
    zangfuScores: scores,
    feature: {
      energyDistribution: energyOf(scores),
      wuyinDominant: tone,
      voiceQuality: quality ?? (told.recording?.durationSec ? UNHEARD.unmeasured : UNHEARD.unrecorded),
      emotionalTone: emotion,
      ...(speakingRate !== undefined && { speakingRate }),
    },
    evidence: [
      emotion === '平静' ? '当下心情平静，声气没有被情绪牵动' : `当下${emotion}，情志先动${organOf(emotion)}`,
      ...(discomforts.length ? [`自述${discomforts.join('、')}`] : []),
      ...(speakingRate === undefined
        ? []
        : [`语速每分钟约 ${speakingRate} 字，${isFast ? '偏快' : isSlow ? '偏慢' : '适中'}`]),
      loudness(told.recording),
    ],
    recommendations: [
      ...(cough ? [cough.advice] : []),
      ...ORGAN_CARE[organ].care,
      ...(discomforts.length ? [AFTER_LONG.voice] : []),
    ],
  };
}

const organOf = (emotion: string) => {
  const pulls = Object.entries(entryIn(EMOTION_PULLS, emotion) ?? {});
  return pulls.sort(([, one], [, other]) => other - one)[0]?.[0] ?? '心';
};

const lungSyndrome = (told: VoiceMeasureRequest, cough?: Cough) =>
  cough?.syndrome ??
  (told.nasalCongestion ? '风寒束肺' : told.soreThroat ? '肺热伤津' : ORGAN_CARE.肺.syndrome);

/** How a voice carries, as far as its levels tell. */
function qualityOf({ avgDb, peakDb }: Partial<NonNullable<VoiceMeasureRequest['recording']>> = {}) {
  if (avgDb === undefined || peakDb === undefined) return undefined;
  if (avgDb > LOUD) return '洪亮';
  if (avgDb < FAINT) return '低微';
  return peakDb - avgDb > LIVELY_DB ? '抑扬分明' : '平稳';
}

function loudness(recording: VoiceMeasureRequest['recording']): string {
  if (!recording?.durationSec) return '这次没有录音，依据的是自述的状态';
  if (isSilent(recording)) return '录音里没有听到说话声，依据的是自述的状态';
  const { durationSec, avgDb, peakDb } = recording;
  if (avgDb === undefined) return `说话 ${durationSec} 秒，这支麦克风没有给出音量`;
  const loudest = `平均 ${avgDb} 分贝，最响 ${peakDb} 分贝`.replaceAll('-', '−');
  return `说话 ${durationSec} 秒，声音${avgDb > LOUD ? '响亮' : avgDb < FAINT ? '偏轻' : '适中'}（${loudest}）`;
}

/** The organs' weights as shares of a hundred, by their tones. */
function energyOf(scores: Record<FiveOrgan, number>): Record<string, number> {
  const sum = Object.values(scores).reduce((all, score) => all + score, 0);
  return Object.fromEntries(
    Object.entries(TONE_ORGANS).map(([tone, organ]) => [
      tone,
      Math.round((scores[organ as FiveOrgan] / sum) * 1000) / 10,
    ]),
  );
}
