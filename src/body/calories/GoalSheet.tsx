import { useState } from 'react';
import { StyleSheet } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { NumberField } from '@/core/form/NumberField';
import { OneOf } from '@/core/form/OneOf';
import { TickRow } from '@/core/form/TickRow';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { inReadersFigures } from '@/i18n/dayInFigures';
import { zh } from '@/i18n/zh';

import { ACTIVITY_LEVELS, ceilingIn, cleanNum, USUAL_ACTIVITY, type CalorieSummary } from './calories';
import { saveGoal } from './caloriesApi';

type GoalFormProps = { summary: CalorieSummary | undefined; onClose: () => void };

/** How much a day may bring, and how it is usually spent. */
export function GoalSheet({ open, ...form }: GoalFormProps & { open: boolean }) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={open} title={t('热量目标')} onClose={form.onClose}>
      <GoalForm {...form} />
    </Sheet>
  );
}

/** What a day without sport takes. */
const usualDayOf = (summary?: CalorieSummary) => summary && summary.bmr + summary.activityKcal;

/** It begins with what holds, each time that the sheet opens. */
function GoalForm({ summary, onClose }: GoalFormProps) {
  const { t } = useSettings();
  const [held] = useState(() => (summary?.targetKcal ? String(summary.targetKcal) : ''));
  const [ceiling, setCeiling] = useState(held);
  const [activityLevel, setActivityLevel] = useState(summary?.activityLevel ?? USUAL_ACTIVITY);
  const save = useWrite(
    async () => {
      // One that was reckoned and left alone goes on following the body and its days.
      const isAutomatic = ceiling === held && summary?.targetKcal === usualDayOf(summary);
      await saveGoal({ targetKcal: isAutomatic ? null : ceilingIn(ceiling), activityLevel });
      onClose();
    },
    { otherwise: zh('保存失败，请稍后重试'), onFailure: (reason) => showAlert(t('提示'), t(reason)) },
  );
  return (
    <>
      <NumberField
        label={t('每日摄入上限（千卡）')}
        placeholder={t('留空则按代谢自动计算')}
        value={ceiling}
        onChangeText={(text) => setCeiling(cleanNum(text))}
      />
      <Text role="heading" size="detail" weight="600" tone="sub" style={styles.heading}>
        {t('日常活动水平')}
      </Text>
      <OneOf label={t('日常活动水平')}>
        {ACTIVITY_LEVELS.map(({ factor, label, description }) => (
          <TickRow
            key={factor}
            role="radio"
            label={t(label)}
            desc={t(description)}
            isTicked={factor === activityLevel}
            onPress={() => setActivityLevel(factor)}
          >
            <Text size="detail" tone="sub">
              {inReadersFigures(factor)}
            </Text>
          </TickRow>
        ))}
      </OneOf>
      <Button label={t('保存')} busy={save.isBusy} onPress={() => void save.run()} />
    </>
  );
}

const styles = StyleSheet.create({ heading: { marginHorizontal: 4 } });
