import { Choices } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { Segments } from '@/core/form/Segments';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';

import {
  SMELL_INTENSITY_OPTIONS,
  SMELL_ONSETS,
  SMELL_SOURCES,
  SMELL_SYMPTOM_OPTIONS,
  SMELL_TYPE_OPTIONS,
} from './examinationWords';
import { withSymptom, type SmellAnswers } from './smellAnswers';
import { TwoLineChoices } from './TwoLineChoices';

type SmellQuestionsProps = {
  answers: SmellAnswers;
  onChange: (answers: SmellAnswers) => void;
  onAnalyse: () => void;
};

export function SmellQuestions({ answers, onChange, onAnalyse }: SmellQuestionsProps) {
  const { t } = useSettings();
  const { smellType, source, intensity, onset, symptoms } = answers;
  return (
    <Pane>
      <Text role="heading" size={17} weight="700">
        {t('气味特征采集')}
      </Text>
      <Labelled required label={t('气味类型（五臭）')}>
        <TwoLineChoices
          options={SMELL_TYPE_OPTIONS}
          linesOf={({ key, desc }) => [key, desc]}
          isChosen={({ key }) => key === smellType}
          onChoose={({ key }) => onChange({ ...answers, smellType: key })}
        />
      </Labelled>
      <Labelled label={t('气味来源')}>
        <Choices
          options={SMELL_SOURCES}
          nameOf={t}
          isChosen={(option) => option === source}
          onChoose={(option) => onChange({ ...answers, source: option })}
        />
      </Labelled>
      <Labelled label={t('气味强度')}>
        <Segments
          options={SMELL_INTENSITY_OPTIONS}
          nameOf={({ label }) => t(label)}
          isChosen={({ value }) => value === intensity}
          onChoose={({ value }) => onChange({ ...answers, intensity: value })}
        />
      </Labelled>
      <Labelled label={t('发作特点')}>
        <Choices
          options={SMELL_ONSETS}
          nameOf={t}
          isChosen={(option) => option === onset}
          onChoose={(option) => onChange({ ...answers, onset: option })}
        />
      </Labelled>
      <Labelled label={t('伴随症状（可多选，最多6项）')}>
        <Choices
          several
          options={SMELL_SYMPTOM_OPTIONS}
          nameOf={t}
          isChosen={(option) => symptoms.includes(option)}
          onChoose={(option) => onChange({ ...answers, symptoms: withSymptom(symptoms, option) })}
        />
      </Labelled>
      <Button label={t('开始辨证分析')} onPress={onAnalyse} />
    </Pane>
  );
}
