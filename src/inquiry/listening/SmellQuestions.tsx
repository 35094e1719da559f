import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';

import type { SmellAnswers } from './smellAnswers';
import { SmellFields } from './SmellFields';

type SmellQuestionsProps = {
  answers: SmellAnswers;
  onChange: (answers: SmellAnswers) => void;
  onAnalyse: () => void;
};

export function SmellQuestions({ answers, onChange, onAnalyse }: SmellQuestionsProps) {
  const { t } = useSettings();
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('气味特征采集')}
      </Text>
      <SmellFields
        required
        answers={answers}
        onChange={onChange}
        labels={{
          smellType: t('气味类型（五臭）'),
          source: t('气味来源'),
          intensity: t('气味强度'),
          onset: t('发作特点'),
          symptoms: t('伴随症状（可多选，最多6项）'),
        }}
      />
      <Button label={t('开始辨证分析')} onPress={onAnalyse} />
    </Pane>
  );
}
