import { useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { isRefused, reasonOf } from '@/core/requests/callServer';
import { page } from '@/core/screen/page';
import { useIsShown } from '@/core/screen/presence/useIsShown';
import { HeaderLine, PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import { FIRST_SMELL_ANSWERS, smellRequestOf } from './smellAnswers';
import { SmellQuestions } from './SmellQuestions';
import { tellNoRecording } from './tellNoRecording';
import { useVoiceSample } from './useVoiceSample';
import { FIRST_VOICE_ANSWERS, voiceRequestOf, VoiceQuestions } from './VoiceQuestions';
import {
  WenDiagnosisApi,
  type ExaminationType,
  type VoiceRecordingSummary,
  type WenDiagnosisResult,
} from './wenDiagnosisApi';
import { WenIntro } from './WenIntro';
import { WEN_KINDS, WEN_RECORD_SECONDS } from './wenKinds';
import { WenRecording } from './WenRecording';
import { WenResult } from './WenResult';

type Phase = { kind: 'intro' | 'questions' | 'measuring' } | { kind: 'result'; result: WenDiagnosisResult };

const TRY_LATER = zh('请稍后重试');

/** Listens to a voice, or asks about a smell, and says what it tells of the organs. */
export function WenDiagnosisScreen() {
  const { type: asked } = useSafeSearchParams<'/wen-diagnosis'>();
  const [type] = useState<ExaminationType>(asked === 'smell' ? 'smell' : 'voice');
  const { palette, t } = useSettings();
  const isShown = useIsShown();
  const [phase, setPhase] = useState<Phase>({ kind: 'intro' });
  const [recording, setRecording] = useState<VoiceRecordingSummary>();
  const [voice, setVoice] = useState(FIRST_VOICE_ANSWERS);
  const [smell, setSmell] = useState(FIRST_SMELL_ANSWERS);

  const askQuestions = () => setPhase({ kind: 'questions' });
  const sample = useVoiceSample({
    seconds: WEN_RECORD_SECONDS,
    onEnd: (summary, isWhole) => {
      setRecording(isWhole ? summary : undefined);
      askQuestions();
    },
  });
  const start = () =>
    type === 'smell'
      ? askQuestions()
      : sample.start().catch((error) => isShown() && tellNoRecording(error, askQuestions));

  const measure = async (measuring: Promise<WenDiagnosisResult | null>) => {
    setPhase({ kind: 'measuring' });
    try {
      const result = await measuring;
      if (result) return setPhase({ kind: 'result', result });
      if (isShown()) showAlert(t('辨证失败'), t(TRY_LATER));
    } catch (error) {
      if (!isShown()) return;
      if (isRefused(error)) showAlert(t('辨证失败'), t(reasonOf(error, TRY_LATER)));
      else showAlert(t('网络异常'), t('请检查网络后重试'));
    }
    askQuestions();
  };
  const analyseVoice = () => measure(WenDiagnosisApi.measureVoice(voiceRequestOf(voice, recording)));
  const analyseSmell = () => {
    const request = smellRequestOf(smell);
    if (request) void measure(WenDiagnosisApi.measureSmell(request));
    else showAlert(t('请选择气味类型'), t('五臭（臊/焦/香/腥/腐）为气味辨证的基础'));
  };
  /** The answers stay; a recording belongs to the measurement that it was made for. */
  const startAgain = () => {
    setRecording(undefined);
    setPhase({ kind: 'intro' });
  };

  return (
    // Each phase begins at its top.
    <Screen key={sample.isRecording ? 'recording' : phase.kind}>
      <WenHeader type={type} />
      <View style={[page.column, styles.fill]}>
        {sample.isRecording ? (
          <WenRecording secondsLeft={sample.secondsLeft} onFinish={sample.finish} />
        ) : phase.kind === 'intro' ? (
          <WenIntro type={type} onStart={start} onAnswersOnly={askQuestions} />
        ) : phase.kind === 'measuring' ? (
          <View role="progressbar" style={styles.measuring}>
            <ActivityIndicator size="large" color={palette.primary} />
            <Text tone="sub">{t('闻诊模型辨证中…')}</Text>
          </View>
        ) : phase.kind === 'result' ? (
          <WenResult result={phase.result} onAgain={startAgain} />
        ) : type === 'voice' ? (
          <VoiceQuestions
            answers={voice}
            recording={recording}
            onChange={setVoice}
            onAnalyse={analyseVoice}
          />
        ) : (
          <SmellQuestions answers={smell} onChange={setSmell} onAnalyse={analyseSmell} />
        )}
        <Text size="note" tone="sub" style={styles.closing}>
          {t('* 本结果基于中医闻诊模型智能分析，仅供养生参考，不构成医疗诊断 *')}
        </Text>
      </View>
    </Screen>
  );
}

function WenHeader({ type }: { type: ExaminationType }) {
  const { t } = useSettings();
  const { title, sub } = WEN_KINDS[type];
  return (
    <>
      <PageHeader title={t(title)} />
      <HeaderLine>{tpl(t, '{sub} · 闻诊模型 V1.0', { sub: t(sub) })}</HeaderLine>
    </>
  );
}

const styles = StyleSheet.create({
  fill: { flexGrow: 1, flexShrink: 1 },
  measuring: { alignItems: 'center', gap: 16, paddingVertical: 96 },
  closing: { textAlign: 'center', marginTop: 'auto', paddingTop: 8 },
});
