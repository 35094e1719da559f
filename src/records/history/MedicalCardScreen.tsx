import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Pane } from '@/core/screen/Pane';
import { zh } from '@/i18n/zh';

import { RecordEditor } from './RecordEditor';

const INSURANCE_TYPES: readonly string[] = zh(['职工医保', '居民医保', '新农合', '商业保险', '自费']);

/** What is asked for at a hospital's counter. */
export function MedicalCardScreen() {
  const { t } = useSettings();
  return (
    <RecordEditor
      kind="medical_card"
      title={t('就医卡')}
      subtitle={t('医保信息与就诊偏好，看病时快速出示')}
      saved={zh('就医卡已保存')}
    >
      {({ values, change }) => (
        <Pane>
          <Labelled label={t('医保类型')}>
            <Choices
              options={INSURANCE_TYPES}
              nameOf={t}
              isChosen={(type) => type === values.insuranceType}
              onChoose={(insuranceType) => change({ insuranceType })}
            />
          </Labelled>
          <Field
            label={t('医保卡号 / 就诊卡号')}
            placeholder={t('请输入卡号')}
            inputMode="numeric"
            maxLength={30}
            value={values.cardNo}
            onChangeText={(cardNo) => change({ cardNo })}
          />
          <Field
            label={t('常去医院')}
            placeholder={t('如：协和中医医院')}
            maxLength={40}
            value={values.hospital}
            onChangeText={(hospital) => change({ hospital })}
          />
          <Field
            label={t('商业保险（选填）')}
            placeholder={t('如：平安e生保 / 保单号')}
            maxLength={60}
            value={values.commercial}
            onChangeText={(commercial) => change({ commercial })}
          />
          <Field
            label={t('备注（选填）')}
            placeholder={t('如：异地就医已备案、慢病定点医院等')}
            multiline
            numberOfLines={3}
            maxLength={200}
            value={values.note}
            onChangeText={(note) => change({ note })}
          />
        </Pane>
      )}
    </RecordEditor>
  );
}
