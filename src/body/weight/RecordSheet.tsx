import { useState } from 'react';

import { clockOf, fmtDate, parseDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { DateField } from '@/core/form/DateField';
import { NumberField } from '@/core/form/NumberField';
import { PickField } from '@/core/form/PickField';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { sayKept } from '@/core/screen/layers/sayKept';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { CustomTimeWheelModal } from '@/cultivation/bar/CustomTimeWheelModal';
import { zh } from '@/i18n/zh';

import { cleanNum } from '../calories/calories';
import { calcBMI, recordDay, weightInWords, type BodyKnown, type BodyRecord } from './bodyRecord';
import { addBodyRecord } from './bodyRecordsApi';

type RecordFormProps = {
  latest: BodyRecord | undefined;
  memberName: string;
  body: BodyKnown;
  onClose: () => void;
};

/** Writes down what another scale or a tape has shown. */
export function RecordSheet({ open, ...form }: RecordFormProps & { open: boolean }) {
  const { t } = useSettings();
  return (
    <Sheet isHeld open={open} title={t('记录身体数据')} onClose={form.onClose}>
      <RecordForm {...form} />
    </Sheet>
  );
}

const MEASURES = zh([
  { key: 'weight', label: '体重 (kg)' },
  { key: 'bodyFat', label: '体脂率 (%)' },
  { key: 'waist', label: '腰围 (cm)' },
  { key: 'height', label: '身高 (cm)' },
] as const);

type Measure = (typeof MEASURES)[number]['key'];

const textOf = (value = 0) => (value > 0 ? String(value) : '');

/** It begins anew each time that the sheet opens. */
function RecordForm({ latest, memberName, body, onClose }: RecordFormProps) {
  const { t } = useSettings();
  const [day, setDay] = useState(() => fmtDate(new Date()));
  const [time, setTime] = useState(() => clockOf(new Date()));
  const [isChoosingTime, setIsChoosingTime] = useState(false);
  const [typed, setTyped] = useState<Record<Measure, string>>({
    weight: textOf(latest?.weight),
    bodyFat: textOf(latest?.bodyFat),
    waist: '',
    height: '',
  });
  const weight = Number(typed.weight);
  const height = Number(typed.height);

  const save = useWrite(
    async () => {
      const numberIn = (measure: Measure) => (typed[measure] ? Number(typed[measure]) : undefined);
      await addBodyRecord({
        weight,
        bodyFat: numberIn('bodyFat'),
        waist: numberIn('waist'),
        height: height > 0 ? height : undefined,
        bmi: height > 0 ? calcBMI(weight, height) : 0,
        memberName,
        date: recordDay(parseDate(day)),
        time,
      });
      onClose();
      void sayKept(weightInWords(t, weight, { ...body, height: height || body.height }));
    },
    { otherwise: zh('保存失败，请重试'), onFailure: (reason) => showAlert(t('提示'), t(reason)) },
  );
  return (
    <>
      <Text size="body" tone="sub">
        {t('在这里可以记录你测量的信息')}
      </Text>
      <DateField label={t('记录日期')} value={day} onChange={setDay} />
      <PickField
        label={t('记录时间')}
        value={time}
        icon="time-outline"
        onPress={() => setIsChoosingTime(true)}
      />
      {MEASURES.map(({ key, label }) => (
        <NumberField
          key={key}
          label={t(label)}
          placeholder="--"
          value={typed[key]}
          onChangeText={(text) => setTyped({ ...typed, [key]: cleanNum(text) })}
        />
      ))}
      <Button label={t('确认')} busy={save.isBusy} disabled={!(weight > 0)} onPress={() => void save.run()} />
      <CustomTimeWheelModal
        visible={isChoosingTime}
        title={t('记录时间')}
        initialValue={time}
        onCancel={() => setIsChoosingTime(false)}
        onConfirm={(chosen) => {
          setTime(chosen);
          setIsChoosingTime(false);
        }}
      />
    </>
  );
}
