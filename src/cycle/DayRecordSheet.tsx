import { useState } from 'react';
import { View } from 'react-native';

import { Choices, toggled } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { NumberField } from '@/core/form/NumberField';
import { useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Sheet, SheetContent, SheetFoot } from '@/core/screen/Sheet';
import { useReadersUnits } from '@/core/vitals/useReadersUnits';

import { NotDone, cycleStyles as parts } from './cycleParts';
import {
  BASAL_TEMP,
  dayRecordOf,
  FLOW_OPTIONS,
  isBodyTemperature,
  MOOD_OPTIONS,
  PAIN_LEVELS,
  SYMPTOM_OPTIONS,
  type DayRecord,
  type MenstrualDayRecord,
} from './cycleRecords';

type DayRecordFormProps = {
  day: string;
  existing: MenstrualDayRecord | undefined;
  busy: boolean;
  onClose: () => void;
  /** Resolves to whether it is kept. */
  onSave: (edits: { before: DayRecord; after: DayRecord }) => Promise<boolean>;
};

/** What she notes of one day. */
export function DayRecordSheet({ open, ...form }: DayRecordFormProps & { open: boolean }) {
  return (
    <Sheet hasFoot isHeld open={open} title={form.day} onClose={form.onClose}>
      <DayRecordForm key={form.day} {...form} />
    </Sheet>
  );
}

/** Each time that the sheet opens it begins with what is known of the day. */
function DayRecordForm({ day, existing, busy, onClose, onSave }: DayRecordFormProps) {
  const { t } = useSettings();
  const { values: noted, edits, change: note } = useForm(dayRecordOf(day, existing));
  const { figure, kept, unit } = useReadersUnits();
  const known = existing?.temperature ?? null;
  const shown = known === null ? '' : `${figure(known, BASAL_TEMP)}`;
  const [typed, setTyped] = useState(shown);
  const [hasFailed, setHasFailed] = useState(false);
  const temperature = typed === shown ? known : typed.trim() ? kept(Number(typed), BASAL_TEMP) : null;
  const isWrong = temperature !== null && !isBodyTemperature(temperature);

  const save = async () => {
    setHasFailed(false);
    setHasFailed(!(await onSave({ ...edits, after: { ...noted, temperature } })));
  };

  return (
    <>
      <SheetContent>
        <Labelled label={t('经量')}>
          <Choices
            options={FLOW_OPTIONS}
            nameOf={({ label }) => t(label)}
            isChosen={({ value }) => value === noted.flow}
            onChoose={({ value }) => note({ flow: value === noted.flow ? null : value })}
          />
        </Labelled>
        <Labelled label={t('痛经')}>
          <Choices
            options={PAIN_LEVELS}
            nameOf={t}
            isChosen={(level) => level === PAIN_LEVELS[noted.pain]}
            onChoose={(level) => note({ pain: PAIN_LEVELS.indexOf(level) })}
          />
        </Labelled>
        <Labelled label={t('情绪')}>
          <Choices
            options={MOOD_OPTIONS}
            nameOf={t}
            isChosen={(mood) => mood === noted.mood}
            onChoose={(mood) => note({ mood: mood === noted.mood ? null : mood })}
          />
        </Labelled>
        <Labelled label={t('症状（可多选）')}>
          <Choices
            several
            options={SYMPTOM_OPTIONS}
            nameOf={t}
            isChosen={(symptom) => noted.symptoms.includes(symptom)}
            onChoose={(symptom) => note({ symptoms: toggled(noted.symptoms, symptom) })}
          />
        </Labelled>
        <NumberField
          label={unit(t('基础体温（℃）'), BASAL_TEMP)}
          placeholder={`${figure(36.5, BASAL_TEMP)}`}
          value={typed}
          onChangeText={setTyped}
          error={
            isWrong
              ? t('请填写 30~45 之间的体温数值').replace(
                  /\d+/g,
                  (limit) => `${figure(Number(limit), BASAL_TEMP)}`,
                )
              : undefined
          }
        />
        <Field
          multiline
          label={t('备注')}
          placeholder={t('记录今天身体与情绪的变化')}
          value={noted.notes}
          onChangeText={(notes) => note({ notes })}
        />
      </SheetContent>
      <SheetFoot>
        {hasFailed && <NotDone />}
        <View style={parts.pair}>
          <View style={parts.half}>
            <Button kind="quiet" label={t('取消')} onPress={onClose} />
          </View>
          <View style={parts.half}>
            <Button label={t('保存记录')} busy={busy} disabled={isWrong} onPress={save} />
          </View>
        </View>
      </SheetFoot>
    </>
  );
}
