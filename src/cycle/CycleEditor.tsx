import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { todayStr } from '@/almanac/calendarDays';
import { DateSheet } from '@/core/form/DateSheet';
import { PickField } from '@/core/form/PickField';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Text } from '@/core/screen/Text';

import type { PeriodDates } from './cycleApi';
import { cycleStyles as parts } from './cycleParts';
import { wrongPeriod } from './cycleRecords';

/** A period that is being entered or corrected; a new one has no id yet, one that runs no end. */
export type MenstrualCycleDraft = { id: string | null; startDate: string; endDate: string };

type CycleEditorProps = {
  draft: MenstrualCycleDraft;
  busy: boolean;
  onCancel: () => void;
  onSave: (dates: PeriodDates) => void;
};

export function CycleEditor({ draft, busy, onCancel, onSave }: CycleEditorProps) {
  const { palette, t } = useSettings();
  const [startDate, setStartDate] = useState(draft.startDate);
  const [endDate, setEndDate] = useState(draft.endDate);
  const [choosing, setChoosing] = useState<'start' | 'end'>();
  const wrong = wrongPeriod(startDate.slice(0, 10), endDate.slice(0, 10), todayStr());
  return (
    <View style={[styles.box, { borderColor: palette.border, backgroundColor: palette.primaryLight }]}>
      <Text role="heading" weight="700">
        {draft.id ? t('编辑经期起止') : t('新增经期记录')}
      </Text>
      <PickField
        label={t('开始日')}
        value={startDate}
        icon="calendar-outline"
        onPress={() => setChoosing('start')}
      />
      <PickField
        label={t('结束日')}
        placeholder={t('未结束可留空')}
        value={endDate}
        icon="calendar-outline"
        error={wrong && t(wrong)}
        onPress={() => setChoosing('end')}
      />
      <DateSheet
        open={choosing !== undefined}
        title={choosing === 'end' ? t('结束日') : t('开始日')}
        date={(choosing === 'end' && endDate) || startDate}
        years={[1900, new Date().getFullYear()]}
        onClose={() => setChoosing(undefined)}
        onChoose={(day) => {
          if (choosing === 'end') setEndDate(day);
          else setStartDate(day);
          setChoosing(undefined);
        }}
      />
      <View style={parts.pair}>
        <View style={parts.half}>
          <Button kind="quiet" label={t('取消')} onPress={onCancel} />
        </View>
        <View style={parts.half}>
          <Button
            label={t('保存')}
            busy={busy}
            disabled={!!wrong}
            onPress={() => onSave({ startDate, endDate: endDate || null })}
          />
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  box: { gap: 12, padding: 14, borderRadius: 18, borderWidth: 1 },
});
