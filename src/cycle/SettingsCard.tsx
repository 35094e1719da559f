/*
 * Edits the cycle lengths and the reminder, and hands them over as one settings object when the
 * button is pressed. The day counts are held as text while they are typed, so a field may be empty
 * or out of range for a moment; rounding and clamping to CYCLE_BOUNDS happen on saving.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Switch } from '@/core/screen/Switch';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import { Hint, cycleStyles as parts } from './cycleParts';
import { CYCLE_BOUNDS, type MenstrualSettings } from './cycleRecords';

/**
 * Taken from the bounds, so a new entry there also requires a label and a typed text here before
 * the code compiles.
 */
type Days = keyof typeof CYCLE_BOUNDS;

const LABELS: Record<Days, string> = zh({
  cycleLength: '平均周期长度（天）',
  periodLength: '平均行经天数',
  reminderDays: '提前提醒天数',
});

/** The number that a text names, brought within the bounds; the fallback where it names none. */
export function clampInt(text: string, least: number, most: number, fallback: number): number {
  // Number('') is 0, not NaN, so an empty field is clamped to the least value instead of taking
  // the fallback: within 18 to 60 it gives 18.
  const number = Math.round(Number(text));
  // "61" gives 60 and "27.6" rounds to 28, while "abc" becomes NaN and takes the fallback. An
  // infinite number takes it too.
  return Number.isFinite(number) ? Math.min(most, Math.max(least, number)) : fallback;
}

type SettingsCardProps = {
  initial: MenstrualSettings;
  busy: boolean;
  onSave: (settings: MenstrualSettings) => void;
};

/** Her usual lengths, and whether she wants to be told before a period. */
export function SettingsCard({ initial, busy, onSave }: SettingsCardProps) {
  const { t } = useSettings();
  // The initial settings are read on the first mount alone. Settings that arrive later do not
  // replace what is in the fields unless the card is mounted anew.
  const [typed, setTyped] = useState<Record<Days, string>>({
    cycleLength: String(initial.cycleLength),
    periodLength: String(initial.periodLength),
    reminderDays: String(initial.reminderDays),
  });
  const [reminderEnable, setReminderEnable] = useState(initial.reminderEnable);

  // The usual value of the same field is the fallback for text that is no number.
  const daysIn = (field: Days) => {
    const { least, most, usual } = CYCLE_BOUNDS[field];
    return clampInt(typed[field], least, most, usual);
  };
  // Passes on the clamped numbers but does not write them back into the fields: after typing 61
  // for the cycle length, 60 is sent while the field still reads 61.
  const save = () =>
    onSave({
      cycleLength: daysIn('cycleLength'),
      periodLength: daysIn('periodLength'),
      reminderEnable,
      reminderDays: daysIn('reminderDays'),
    });
  // A plain function rather than a component: a component defined in here would be a new type on
  // each render, and its text box would be mounted again and lose focus while typing.
  const row = (field: Days) => (
    <View style={styles.row}>
      <Text size="body" style={parts.half}>
        {t(LABELS[field])}
      </Text>
      <View style={styles.number}>
        <TextBox
          aria-label={t(LABELS[field])}
          inputMode="numeric"
          value={typed[field]}
          onChangeText={(text) => setTyped({ ...typed, [field]: plainNumber(text) })}
        />
      </View>
    </View>
  );
  return (
    <View style={parts.content}>
      {row('cycleLength')}
      {row('periodLength')}
      <View style={styles.row}>
        <View style={parts.half}>
          <Text size="body">{t('经期来临提醒')}</Text>
          <Hint text={t('开启后，在设定的天数内打开澄岚时提醒你')} />
        </View>
        <Switch label={t('经期来临提醒')} value={reminderEnable} onChange={setReminderEnable} />
      </View>
      {row('reminderDays')}
      <Button label={t('保存设置')} busy={busy} onPress={save} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  number: { width: 84 },
});
