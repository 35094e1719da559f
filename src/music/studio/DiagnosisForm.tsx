import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices, toggled } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { TintedBadge, TintedChip } from '@/core/screen/elementParts';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { zh } from '@/i18n/zh';

import type { HealingCatalog, HealingDiagnosis } from '../healingRecords';
import { diagnoseMusic } from '../musicApi';

const MOST_SYMPTOMS = 6;

type DiagnosisFormProps = {
  catalog: HealingCatalog;
  isDiagnosed: boolean;
  onDiagnosis: (diagnosis: HealingDiagnosis) => void;
};

/** Asks what is amiss today and how one feels, and has the service judge what music answers to it. */
export function DiagnosisForm({ catalog, isDiagnosed, onDiagnosis }: DiagnosisFormProps) {
  const { t } = useSettings();
  const [symptoms, setSymptoms] = useState<string[]>([]);
  const [emotion, setEmotion] = useState('');
  const diagnose = useWrite(async () => onDiagnosis(await diagnoseMusic(symptoms, emotion)), {
    otherwise: zh('辨证失败，请稍后重试'),
    onFailure: (reason) => showAlert(t('辨证失败'), t(reason)),
  });
  const toggle = (symptom: string) => {
    if (symptoms.includes(symptom) || symptoms.length < MOST_SYMPTOMS)
      setSymptoms(toggled(symptoms, symptom));
  };
  const hint = catalog.emotions.find(({ label }) => label === emotion)?.hint;
  return (
    <>
      <View style={styles.part}>
        <Text size={14} weight="700">
          {t('今日不适')}
          <Text size={12} weight="400" tone="sub">
            {`  ${t('可多选')}`}
            {symptoms.length > 0 && tpl(t, ' · 已选 {n} 项', { n: symptoms.length })}
          </Text>
        </Text>
        {catalog.symptomGroups.map(({ organ, element, items }) => (
          <View key={organ} role="group" aria-label={t(organ)} style={styles.group}>
            <View style={styles.tag}>
              <TintedBadge element={element}>{organ}</TintedBadge>
            </View>
            <View style={styles.chips}>
              {items.map((item) => (
                <TintedChip
                  key={item}
                  several
                  label={item}
                  element={element}
                  isChosen={symptoms.includes(item)}
                  onPress={() => toggle(item)}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
      <View style={styles.part}>
        <Text size={14} weight="700">
          {t('当下情绪')}
          <Text size={12} weight="400" tone="sub">{`  ${t('单选')}`}</Text>
        </Text>
        <Choices
          label={t('当下情绪')}
          options={catalog.emotions}
          nameOf={({ label }) => label}
          isChosen={({ label }) => label === emotion}
          onChoose={({ label }) => setEmotion(label === emotion ? '' : label)}
        />
        {!!hint && (
          <Text size={12} tone="sub">
            {hint}
          </Text>
        )}
      </View>
      <Text size={12} tone="sub">
        {t('精气神状态与五行能量将自动取自今日生命指数，参与四源加权辨证')}
      </Text>
      <Button
        kind="quiet"
        icon="pulse-outline"
        label={isDiagnosed ? t('重新辨证') : t('开始辨证')}
        busy={diagnose.isBusy}
        onPress={diagnose.run}
      />
    </>
  );
}

const styles = StyleSheet.create({
  part: { gap: 6 },
  group: { flexDirection: 'row', gap: 8 },
  tag: { width: 34, paddingTop: 12 },
  chips: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', columnGap: 6 },
});
