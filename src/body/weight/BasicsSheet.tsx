import { View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { DateField } from '@/core/form/DateField';
import { Labelled } from '@/core/form/Labelled';
import { NumberField } from '@/core/form/NumberField';
import { Segments } from '@/core/form/Segments';
import { useForm } from '@/core/form/useForm';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { wrongMeasure } from '@/core/profiles/wrongMeasure';
import type { Resource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { sayKept } from '@/core/screen/layers/sayKept';
import { Loaded } from '@/core/screen/Loaded';
import { Sheet } from '@/core/screen/Sheet';
import { Text } from '@/core/screen/Text';
import { zh } from '@/i18n/zh';

import type { BodyRecord } from './bodyRecord';
import { saveBodyBasics, type BodyBasics } from './bodyRecordsApi';

type BasicsSheetProps = {
  open: boolean;
  basics: Resource<BodyBasics>;
  /** Proposed where the profile has no weight yet. */
  latest: BodyRecord | undefined;
  onClose: () => void;
};

/** What index and energy are reckoned with. */
export function BasicsSheet({ open, basics, latest, onClose }: BasicsSheetProps) {
  const { t } = useSettings();
  const weighed = latest && latest.weight > 0 ? String(latest.weight) : '';
  return (
    <Sheet isHeld open={open} title={t('编辑基础信息')} onClose={onClose}>
      <Text size="body" tone="sub">
        {t('身高体重用于计算 BMI 与健康建议，同步至生命档案')}
      </Text>
      <Loaded resource={basics}>
        {(record) => <BasicsForm record={record} weighed={weighed} onClose={onClose} />}
      </Loaded>
    </Sheet>
  );
}

const GENDERS = zh(['男', '女', '其他']);

type BasicsFormProps = { record: BodyBasics; weighed: string; onClose: () => void };

function BasicsForm({ record, weighed, onClose }: BasicsFormProps) {
  const { t } = useSettings();
  const { values, change } = useForm({ ...record, weight: record.weight || weighed });
  const tell = (reason: string) => showAlert(t('提示'), t(reason));
  const save = useWrite(
    async () => {
      // An empty field is left as it is.
      const told = Object.entries(values).filter(
        ([field, text]) => text && text !== record[field as keyof BodyBasics],
      );
      if (told.length) await saveBodyBasics(Object.fromEntries(told));
      onClose();
      void sayKept(values.height && `${values.height} cm`, values.weight && `${values.weight} kg`);
    },
    { otherwise: zh('保存失败，请重试'), onFailure: tell },
  );
  const submit = () => {
    const wrong = wrongMeasure('height', values.height ?? '') ?? wrongMeasure('weight', values.weight ?? '');
    if (wrong) tell(wrong);
    else void save.run();
  };
  return (
    <>
      <NumberField
        label={t('身高 (cm)')}
        placeholder="170"
        value={values.height}
        onChangeText={(height) => change({ height })}
      />
      <NumberField
        label={t('体重 (kg)')}
        placeholder="65.5"
        value={values.weight}
        onChangeText={(weight) => change({ weight })}
      />
      <Labelled label={t('性别')}>
        <Segments
          options={GENDERS}
          nameOf={t}
          isChosen={(gender) => gender === values.gender}
          onChoose={(gender) => change({ gender })}
        />
      </Labelled>
      <DateField
        label={t('出生日期')}
        placeholder="1990-01-01"
        value={values.birthTime ?? ''}
        onChange={(birthTime) => change({ birthTime })}
      />
      <View testID="save-basic-info-btn">
        <Button label={t('保存')} busy={save.isBusy} onPress={submit} />
      </View>
    </>
  );
}
