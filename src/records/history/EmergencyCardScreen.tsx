import { Choices } from '@/core/form/Choices';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import type { EmergencyCard, PastHistory } from '@/core/profiles/healthHistory';
import { useHealthRecord } from '@/core/profiles/healthRecords';
import { Pane } from '@/core/screen/Pane';
import { PAINT } from '@/core/theme/paints';
import { PaletteScope } from '@/core/theme/PaletteScope';
import { hexToRgba } from '@/core/theme/skins';
import { listed } from '@/i18n/joined';
import { zh } from '@/i18n/zh';

import { RecordEditor } from './RecordEditor';

const BLOOD_TYPES: readonly string[] = zh(['A型', 'B型', 'AB型', 'O型', '不详']);

const RED = {
  primary: PAINT.vermilion,
  primaryDeep: PAINT.cinnabar,
  primaryLight: hexToRgba(PAINT.vermilion, 0.1),
};
const RED_AT_NIGHT = {
  primary: PAINT.vermilion,
  primaryDeep: PAINT.flamingo,
  primaryLight: hexToRgba(PAINT.vermilion, 0.18),
};

const LONG_FIELDS: readonly { field: keyof EmergencyCard; label: string; placeholder: string }[] = zh([
  {
    field: 'allergyBrief',
    label: '过敏速览',
    placeholder: '如：青霉素、海鲜（已自动引用既往史过敏记录）',
  },
  { field: 'contraindication', label: '用药禁忌（选填）', placeholder: '如：禁用阿司匹林' },
  { field: 'criticalNote', label: '重大疾病提示（选填）', placeholder: '如：高血压三级、装有心脏支架' },
]);

/** What those who help in an emergency have to know. */
export function EmergencyCardScreen() {
  const { palette, isDark, t } = useSettings();
  const card = useHealthRecord('emergency_card');
  const past = useHealthRecord('past');
  const isAllergyOpen = !!card.data && !card.data.record.allergyBrief;
  const quoted = isAllergyOpen && past.data ? allergiesIn(past.data.record, t) : '';
  const colors = { ...palette, ...(isDark ? RED_AT_NIGHT : RED) };
  return (
    <PaletteScope {...(isDark ? { dark: colors } : { light: colors })}>
      <RecordEditor
        kind="emergency_card"
        title={t('急救卡')}
        subtitle={t('紧急情况下的关键信息，请如实填写')}
        saved={zh('急救卡已保存')}
        suggested={quoted ? { allergyBrief: quoted } : undefined}
        refuse={wrongPhone}
      >
        {({ values, change }) => (
          <Pane>
            <Labelled label={t('血型')}>
              <Choices
                options={BLOOD_TYPES}
                nameOf={t}
                isChosen={(type) => type === values.bloodType}
                onChoose={(bloodType) => change({ bloodType })}
              />
            </Labelled>
            <Field
              label={t('紧急联系人')}
              placeholder={t('姓名')}
              maxLength={20}
              value={values.contactName}
              onChangeText={(contactName) => change({ contactName })}
            />
            <Field
              label={t('紧急联系电话')}
              placeholder={t('请输入手机号')}
              inputMode="tel"
              value={values.contactPhone}
              onChangeText={(typed) => change({ contactPhone: phoneIn(typed) })}
            />
            {LONG_FIELDS.map(({ field, label, placeholder }) => (
              <Field
                key={field}
                label={t(label)}
                placeholder={t(placeholder)}
                multiline
                numberOfLines={3}
                maxLength={200}
                value={values[field]}
                onChangeText={(text) => change({ [field]: text })}
              />
            ))}
          </Pane>
        )}
      </RecordEditor>
    </PaletteScope>
  );
}

/** What the user has told of their allergies elsewhere. */
export const allergiesIn = (
  { hasAllergy, allergySources, customAllergies }: PastHistory,
  t: (text: string) => string,
): string =>
  hasAllergy
    ? listed(t, [...allergySources, ...customAllergies.map(({ name }) => name)].filter(Boolean))
    : '';

/** An address book writes blanks, dashes and the country's code. */
const phoneIn = (typed: string) =>
  plainNumber(typed)
    .replace(/[^\d+]/g, '')
    .slice(0, 16);

/** A mobile number of this country has all its digits; a landline, or a number from abroad, may have more or fewer. */
export const wrongPhone = ({ contactPhone }: Pick<EmergencyCard, 'contactPhone'>) =>
  /^(1\d{10}|\+\d{7,15}|[02-9]\d{5,14})?$/.test(contactPhone) ? undefined : zh('请输入有效的手机号');
