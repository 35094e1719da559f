import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { toggled } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { zh } from '@/i18n/zh';

import type { HealingDiagnosis } from '../healingRecords';
import { diagnoseMusic } from '../musicApi';

const MOST_SYMPTOMS = 6;

/** What is amiss today, how one feels, and what music the service says answers to it. */
export function useDiagnosis() {
  const { t } = useSettings();
  const [symptoms, setSymptoms] = useState<string[]>([]);
  const [emotion, setEmotion] = useState('');
  const [diagnosis, setDiagnosis] = useState<HealingDiagnosis>();
  const diagnose = useWrite(async () => setDiagnosis(await diagnoseMusic(symptoms, emotion)), {
    otherwise: zh('辨证失败，请稍后重试'),
    onFailure: (reason) => showAlert(t('辨证失败'), t(reason)),
  });
  return {
    symptoms,
    toggleSymptom(symptom: string) {
      if (symptoms.includes(symptom) || symptoms.length < MOST_SYMPTOMS)
        setSymptoms(toggled(symptoms, symptom));
    },
    emotion,
    toggleEmotion: (label: string) => setEmotion(label === emotion ? '' : label),
    diagnosis,
    diagnose,
  };
}
