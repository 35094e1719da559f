import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Choices, toggled } from '@/core/form/Choices';
import { Labelled } from '@/core/form/Labelled';
import { TextBox } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { Text } from '@/core/screen/Text';
import { inReadersClock } from '@/i18n/timeOfDay';
import { zh } from '@/i18n/zh';

import {
  FREE_SLOTS,
  WORK_END_PRESETS,
  WORK_START_PRESETS,
  WORK_TYPES,
  type FreeSlot,
  type WorkSchedule,
  type WorkType,
} from '../cultivationSettings';

import { CustomTimeWheelModal } from './CustomTimeWheelModal';

const LONGEST_WORK = 30;
const RANGE_START = '09:00';

/** What the wheels are asked for; the end of a free time comes after its start. */
type WheelTarget = { kind: 'workStart' | 'workEnd' | 'rangeStart' } | { kind: 'rangeEnd'; start: string };

const WHEEL_TITLES: Record<WheelTarget['kind'], string> = zh({
  workStart: '选择开始时间',
  workEnd: '选择结束时间',
  rangeStart: '选择空闲开始时间',
  rangeEnd: '选择空闲结束时间',
});

type WorkScheduleFormProps = {
  initial: WorkSchedule;
  confirmLabel: string;
  onConfirm: (schedule: WorkSchedule) => unknown;
};

/** When somebody works and when they are free. */
export function WorkScheduleForm({ initial, confirmLabel, onConfirm }: WorkScheduleFormProps) {
  const { t } = useSettings();
  const [schedule, setSchedule] = useState<WorkSchedule>(() => {
    const { workType, workTypeCustom, workStart, workEnd, freeSlots, freeRanges } = initial;
    return { workType, workTypeCustom, workStart, workEnd, freeSlots, freeRanges };
  });
  const [target, setTarget] = useState<WheelTarget>();
  const change = (changes: Partial<WorkSchedule>) => setSchedule({ ...schedule, ...changes });
  const { workType, workTypeCustom, workStart, workEnd, freeSlots, freeRanges } = schedule;

  const handleWheelConfirm = (time: string) => {
    if (target?.kind === 'rangeStart') return setTarget({ kind: 'rangeEnd', start: time });
    if (target?.kind === 'rangeEnd')
      change({ freeRanges: [...freeRanges, { start: target.start, end: time }] });
    else if (target) change({ [target.kind]: time });
    setTarget(undefined);
  };
  const wheelStart = { workStart, workEnd, rangeStart: RANGE_START, rangeEnd: RANGE_START };

  return (
    <View style={styles.form}>
      <Labelled label={t('职业状态')}>
        <Choices
          options={Object.keys(WORK_TYPES) as WorkType[]}
          nameOf={(key) => t(WORK_TYPES[key].label)}
          isChosen={(key) => key === workType}
          onChoose={(key) => change({ workType: key })}
        />
        {workType === 'custom' && (
          <TextBox
            maxLength={LONGEST_WORK}
            placeholder={t('请输入你的职业状态')}
            value={workTypeCustom}
            onChangeText={(words) => change({ workTypeCustom: words })}
          />
        )}
      </Labelled>
      <Labelled label={t('工作开始时间')}>
        <TimeChoices
          presets={WORK_START_PRESETS}
          value={workStart}
          onChoose={(time) => change({ workStart: time })}
          onOther={() => setTarget({ kind: 'workStart' })}
        />
      </Labelled>
      <Labelled label={t('工作结束时间')}>
        <TimeChoices
          presets={WORK_END_PRESETS}
          value={workEnd}
          onChoose={(time) => change({ workEnd: time })}
          onOther={() => setTarget({ kind: 'workEnd' })}
        />
      </Labelled>
      <Labelled label={t('空闲时段（可多选）')}>
        <Choices
          several
          options={Object.keys(FREE_SLOTS) as FreeSlot[]}
          nameOf={(key) => t(FREE_SLOTS[key].label)}
          isChosen={(key) => freeSlots.includes(key)}
          onChoose={(key) => change({ freeSlots: toggled(freeSlots, key) })}
        />
      </Labelled>
      {freeRanges.map(({ start, end }, index) => (
        <View key={index} style={styles.range}>
          <Text weight="600">{inReadersClock(`${start} - ${end}`)}</Text>
          <IconButton
            icon="close-circle-outline"
            label={`${t('移除')} ${inReadersClock(`${start} - ${end}`)}`}
            onPress={() => change({ freeRanges: freeRanges.filter((_, other) => other !== index) })}
          />
        </View>
      ))}
      <Button
        kind="quiet"
        icon="add"
        label={t('添加自定义时间段')}
        onPress={() => setTarget({ kind: 'rangeStart' })}
      />
      <Text size="note" tone="sub">
        {t('AI 会结合你的健康档案与工作时间，把养生计划安排到合适的空闲时段')}
      </Text>
      <Button label={confirmLabel} onPress={() => onConfirm(schedule)} />
      <CustomTimeWheelModal
        visible={!!target}
        title={t(WHEEL_TITLES[target?.kind ?? 'workStart'])}
        initialValue={wheelStart[target?.kind ?? 'workStart']}
        onCancel={() => setTarget(undefined)}
        onConfirm={handleWheelConfirm}
      />
    </View>
  );
}

type TimeChoicesProps = {
  presets: readonly string[];
  value: string;
  onChoose: (time: string) => void;
  /** Any other time, from the wheels. */
  onOther: () => void;
};

function TimeChoices({ presets, value, onChoose, onOther }: TimeChoicesProps) {
  const { t } = useSettings();
  const other = presets.includes(value) ? t('自定义') : value;
  return (
    <Choices
      options={[...presets, other]}
      nameOf={inReadersClock}
      isChosen={(time) => time === value}
      onChoose={(time) => (time === other ? onOther() : onChoose(time))}
    />
  );
}

const styles = StyleSheet.create({
  form: { gap: 18 },
  range: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 44 },
});
