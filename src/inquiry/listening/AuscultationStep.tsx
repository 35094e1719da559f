import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Text } from '@/core/screen/Text';
import { withUnit } from '@/i18n/units';
import { zh } from '@/i18n/zh';

import { GlassCard } from '../look/GlassCard';
import { OutlineBtn, PrimaryBtn } from '../look/inquiryButtons';
import type { ExaminationStepProps } from '../wizard/inquiryState';

import { coughSent, type Cough, type SpokenEmotion } from './examinationWords';
import { voiceFindings } from './findingLines';
import { ListeningRing } from './ListeningRing';
import { NOTHING_RECORDED } from './recordingSummary';
import { CollectedLines, StepAnalysing, StepDone, StepFailed, StepHead, StepOutcome } from './StepParts';
import { tellNoRecording } from './tellNoRecording';
import { useStepExamination, type Analyse } from './useStepExamination';
import { useVoiceSample } from './useVoiceSample';
import type { VoiceMeasureRequest, VoiceRecordingSummary } from './wenDiagnosisApi';

const VOICE_RECORD_SECONDS = 8;
const VOICE_EMOTION_OPTIONS = zh(['平静', '疲惫', '急躁'] as const satisfies readonly SpokenEmotion[]);
const COUGH_OPTIONS = zh(['无', '干咳', '痰鸣'] as const satisfies readonly Cough[]);

type AuscultationStepProps = ExaminationStepProps & { analyzeVoice: Analyse<VoiceMeasureRequest> };

/** Listens to a voice for a few seconds and has it read together with two answers. */
export function AuscultationStep({ analyzeVoice, onCollected, onContinue, onSkip }: AuscultationStepProps) {
  const { t, resolvedLanguage } = useSettings();
  const [emotion, setEmotion] = useState<(typeof VOICE_EMOTION_OPTIONS)[number]>('平静');
  const [cough, setCough] = useState<(typeof COUGH_OPTIONS)[number]>('无');
  const recorded = useRef<VoiceRecordingSummary>(NOTHING_RECORDED);
  const { view, examine, startAgain } = useStepExamination({
    analyse: analyzeVoice,
    linesOf: (result) => voiceFindings(result, t),
    onCollected,
  });

  /** Also once more after a failure: the recording stays until there is a new one. */
  const listen = () =>
    examine({
      emotion,
      soreThroat: false,
      nasalCongestion: false,
      respiratoryIssue: false,
      coughType: coughSent(cough),
      recording: recorded.current,
    });
  const sample = useVoiceSample({
    seconds: VOICE_RECORD_SECONDS,
    onEnd: (summary) => {
      recorded.current = summary;
      void listen();
    },
  });
  const record = async () => {
    recorded.current = NOTHING_RECORDED;
    await sample.start().catch((error) => tellNoRecording(error, listen));
  };

  return (
    <>
      <StepHead
        icon="mic-outline"
        title="AI闻诊 · 声音采集识别"
        texts={zh([
          '请对着麦克风自然说话 8 秒，澄岚按音量的大小和起伏给出参考，结果会与已采集的数据一起用于主动问询。',
        ])}
      />
      {sample.isRecording ? (
        <>
          <GlassCard style={styles.recording}>
            <ListeningRing size={84} />
            <Text size="figure" weight="700" role="timer">
              {withUnit(sample.secondsLeft, 's', resolvedLanguage)}
            </Text>
            <Text tone="sub">{t('正在采集声音能量特征…')}</Text>
          </GlassCard>
          <PrimaryBtn label="提前结束并识别" onPress={sample.finish} />
        </>
      ) : view.kind === 'analyzing' ? (
        <StepAnalysing text="正在后台识别声音特征并归集到本次辨证…" />
      ) : view.kind === 'error' ? (
        <StepFailed
          text="声音识别服务暂忙，可重试或跳过闻诊"
          skip="跳过闻诊"
          onRetry={listen}
          onSkip={onSkip}
        />
      ) : view.kind === 'result' ? (
        <>
          <GlassCard>
            <StepDone title="声音识别完成" />
            <StepOutcome result={view.result} scoreName="声音评分" />
            <CollectedLines lines={view.collected.findings} />
          </GlassCard>
          <PrimaryBtn label="结合全部数据，进入主动问询" onPress={onContinue} />
          <OutlineBtn label="重新录制" onPress={startAgain} />
        </>
      ) : (
        <>
          <GlassCard>
            <Labelled label={t('当前声音状态（可选）')}>
              <Choices
                options={VOICE_EMOTION_OPTIONS}
                nameOf={t}
                isChosen={(option) => option === emotion}
                onChoose={setEmotion}
              />
            </Labelled>
            <Labelled label={t('咳嗽情况（可选）')}>
              <Choices
                options={COUGH_OPTIONS}
                nameOf={t}
                isChosen={(option) => option === cough}
                onChoose={setCough}
              />
            </Labelled>
          </GlassCard>
          <PrimaryBtn label="开始录制声音（8秒）" onPress={record} />
          <OutlineBtn label="跳过闻诊，直接进入主动问询" onPress={onSkip} />
        </>
      )}
    </>
  );
}

const styles = StyleSheet.create({ recording: { alignItems: 'center', gap: 8, paddingVertical: 16 } });
