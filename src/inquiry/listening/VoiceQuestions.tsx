import { StyleSheet, View } from 'react-native';

import { Choices, toggled } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import {
  COUGHS,
  coughSent,
  DISCOMFORTS,
  EMOTIONS,
  SPEAKING_RATES,
  type Cough,
  type Discomfort,
  type SpokenEmotion,
} from './examinationWords';
import type { VoiceMeasureRequest, VoiceRecordingSummary } from './wenDiagnosisApi';

/** What somebody says of their state beside the recording. */
export type VoiceAnswers = {
  emotion: SpokenEmotion;
  rate: (typeof SPEAKING_RATES)[number]['key'];
  discomforts: readonly Discomfort[];
  cough: Cough;
};

export const FIRST_VOICE_ANSWERS: VoiceAnswers = {
  emotion: '平静',
  rate: 'normal',
  discomforts: [],
  cough: '无',
};

export const voiceRequestOf = (
  { emotion, rate, discomforts, cough }: VoiceAnswers,
  recording?: VoiceRecordingSummary,
): VoiceMeasureRequest => ({
  emotion,
  speakingRate: SPEAKING_RATES.find(({ key }) => key === rate)!.value,
  soreThroat: discomforts.includes('soreThroat'),
  nasalCongestion: discomforts.includes('nasalCongestion'),
  respiratoryIssue: discomforts.includes('respiratoryIssue'),
  coughType: coughSent(cough),
  ...(recording && { recording }),
});

type VoiceQuestionsProps = {
  answers: VoiceAnswers;
  recording?: VoiceRecordingSummary;
  onChange: (answers: VoiceAnswers) => void;
  onAnalyse: () => void;
};

export function VoiceQuestions({ answers, recording, onChange, onAnalyse }: VoiceQuestionsProps) {
  const { t } = useSettings();
  const { emotion, rate, discomforts, cough } = answers;
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('状态问答')}
      </Text>
      {recording && (
        <View style={styles.recorded}>
          <Icon name="checkmark-circle" size={18} tone="safe" />
          <Text size="body" style={styles.fill}>
            {tpl(t, '已采集 {sec}s 语音能量样本', { sec: recording.durationSec })}
          </Text>
        </View>
      )}
      <Labelled label={t('当前情绪状态')}>
        <Choices
          options={EMOTIONS}
          nameOf={t}
          isChosen={(option) => option === emotion}
          onChoose={(option) => onChange({ ...answers, emotion: option })}
        />
      </Labelled>
      <Labelled label={t('语速自评')}>
        <Segments
          options={SPEAKING_RATES}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === rate}
          onChoose={({ key }) => onChange({ ...answers, rate: key })}
        />
      </Labelled>
      <Labelled label={t('身体不适（可多选）')}>
        <Choices
          several
          options={DISCOMFORTS}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => discomforts.includes(key)}
          onChoose={({ key }) => onChange({ ...answers, discomforts: toggled(discomforts, key) })}
        />
      </Labelled>
      <Labelled label={t('咳嗽情况')}>
        <Choices
          options={COUGHS}
          nameOf={t}
          isChosen={(option) => option === cough}
          onChoose={(option) => onChange({ ...answers, cough: option })}
        />
      </Labelled>
      <Button label={t('开始辨证分析')} onPress={onAnalyse} />
    </Pane>
  );
}

const styles = StyleSheet.create({
  recorded: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  fill: { flex: 1 },
});
