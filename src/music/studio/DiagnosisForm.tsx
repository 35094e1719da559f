import { StyleSheet, View } from 'react-native';

import { Choices } from '@/core/form/Choices';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { TintedBadge, TintedChip } from '@/core/screen/marks/elementParts';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { HealingCatalog } from '../healingRecords';

import type { useDiagnosis } from './useDiagnosis';

type DiagnosisFormProps = { catalog: HealingCatalog; form: ReturnType<typeof useDiagnosis> };

/** Asks what is amiss today and how one feels, and has the service judge what music answers to it. */
export function DiagnosisForm({ catalog, form }: DiagnosisFormProps) {
  const { t } = useSettings();
  const { symptoms, emotion, diagnosis, diagnose } = form;
  const hint = catalog.emotions.find(({ label }) => label === emotion)?.hint;
  return (
    <>
      <View style={styles.part}>
        <Text size="body" weight="700">
          {t('今日不适')}
          <Text size="note" weight="400" tone="sub">
            {`  ${t('可多选')}`}
            {symptoms.length > 0 && tpl(t, ' · 已选 {n} 项', { n: symptoms.length })}
          </Text>
        </Text>
        {catalog.symptomGroups.map(({ organ, element, items }) => (
          <View key={organ} role="group" aria-label={t(organ)} style={styles.group}>
            <View style={styles.tag}>
              <TintedBadge element={element}>{t(organ)}</TintedBadge>
            </View>
            <View style={styles.chips}>
              {items.map((item) => (
                <TintedChip
                  key={item}
                  several
                  label={item}
                  element={element}
                  isChosen={symptoms.includes(item)}
                  onPress={() => form.toggleSymptom(item)}
                />
              ))}
            </View>
          </View>
        ))}
      </View>
      <View style={styles.part}>
        <Text size="body" weight="700">
          {t('当下情绪')}
          <Text size="note" weight="400" tone="sub">{`  ${t('单选')}`}</Text>
        </Text>
        <Choices
          label={t('当下情绪')}
          options={catalog.emotions}
          nameOf={({ label }) => label}
          isChosen={({ label }) => label === emotion}
          onChoose={({ label }) => form.toggleEmotion(label)}
        />
        {!!hint && (
          <Text size="note" tone="sub">
            {hint}
          </Text>
        )}
      </View>
      <Text size="note" tone="sub">
        {t('精气神状态与五行能量将自动取自今日生命指数，参与四源加权辨证')}
      </Text>
      <Button
        kind="quiet"
        icon="pulse-outline"
        label={diagnosis ? t('重新辨证') : t('开始辨证')}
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
