import { ScrollView, StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { Labelled } from '@/core/form/Labelled';
import { NumberField } from '@/core/form/NumberField';
import { Segments } from '@/core/form/Segments';
import { REACH } from '@/core/theme/responsive';
import { bmiOf, type VirozaCustomer } from '@/store/customers/archive/customer';
import { SolidBtn } from '@/store/kit/buttons';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';

import { ActionBar } from '../ActionBar';
import { BirthFields } from './BirthFields';
import { ChartPreview } from './ChartPreview';
import { newCustomer, readMeasure, type IntakeForm } from './intakeForm';
import { PlaceFields } from './PlaceFields';

type IntakePanelProps = {
  form: IntakeForm;
  /** The store has a record of them already. */
  isKnown?: boolean;
  onForm: (form: IntakeForm) => void;
  onCommit: (customer: VirozaCustomer) => void;
};

/** A customer without the phone app: staff enter or correct them while the chart takes shape below. */
export function IntakePanel({ form, isKnown = false, onForm, onCommit }: IntakePanelProps) {
  const { record } = form;
  const change = (fields: Partial<VirozaCustomer>) => onForm({ ...form, record: { ...record, ...fields } });
  const commit = () => {
    const result = newCustomer(form, new Date());
    if (Array.isArray(result)) showAlert(...result);
    else if (result.birth) onCommit(result);
    else askForBirth(() => onCommit(result), { isKnown });
  };
  return (
    <>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        {!isKnown && (
          <ConsoleText size="detail" tone="sub">
            {
              '没有澄岚 APP 也能建档：本地排八字、判五行体质，结合当下节气给调养方向；客户日后装上 APP，打开这份档案再出示授权码，称呼一致就会合并，不一致时由店员核对。登录了门店账号时，档案会同步到门店云端，店里每台镜子都能看到。'
            }
          </ConsoleText>
        )}
        <View style={styles.pair}>
          <View style={styles.half}>
            <Field
              label="姓名"
              placeholder="客户称呼"
              autoFocus={!isKnown}
              maxLength={40}
              value={record.name}
              onChangeText={(name) => change({ name })}
            />
          </View>
          <View style={styles.half}>
            <Labelled label="性别">
              <Segments
                options={GENDERS}
                isChosen={(gender) => gender === record.gender}
                onChoose={(gender) => change({ gender })}
              />
            </Labelled>
          </View>
        </View>
        <BirthFields entry={form.birth} onEntry={(birth) => onForm({ ...form, birth })} />
        <PlaceFields record={record} onChange={change} />
        <BodyFields form={form} onForm={onForm} />
        <Field
          label="手机号（可选，便于联系）"
          placeholder="13800000000"
          inputMode="tel"
          maxLength={20}
          value={record.phone ?? ''}
          onChangeText={(phone) => change({ phone })}
        />
        <ChartPreview entry={form.birth} />
        <ConsoleText size="note" tone="dim">
          未登录门店账号时，档案只存在本镜面设备；登录后会自动同步到门店云端，客户健康数据仍归客户本人。
        </ConsoleText>
      </ScrollView>
      <ActionBar>
        <SolidBtn
          icon="checkmark"
          label={isKnown ? '保存' : '建档并接待'}
          onPress={commit}
          style={styles.half}
        />
      </ActionBar>
    </>
  );
}

const askForBirth = (onWithout: () => void, { isKnown }: { isKnown: boolean }) =>
  showAlert('还没有填生辰', '不填也可以，但不排八字，报告里没有先天体质。', [
    { text: '去填写', style: 'cancel' },
    { text: isKnown ? '不填，直接保存' : '不填，直接建档', onPress: onWithout },
  ]);

const GENDERS = ['女', '男'] as const;

const BODY = {
  height: { label: '身高 cm（可选）', placeholder: '165' },
  weight: { label: '体重 kg（可选）', placeholder: '58' },
};

function BodyFields({ form, onForm }: Pick<IntakePanelProps, 'form' | 'onForm'>) {
  const measures = { height: readMeasure(form, 'height'), weight: readMeasure(form, 'weight') };
  const isOff = (['height', 'weight'] as const).some((field) => form[field] && !measures[field]);
  return (
    <>
      <View style={styles.pair}>
        {(['height', 'weight'] as const).map((field) => (
          <View key={field} style={styles.half}>
            <NumberField
              {...BODY[field]}
              value={form[field]}
              onChangeText={(text) => onForm({ ...form, [field]: text.replace(/[^\d.]/g, '').slice(0, 5) })}
            />
          </View>
        ))}
        <View style={styles.bmi}>
          <ConsoleText size="detail" tone="sub">
            BMI
          </ConsoleText>
          <ConsoleText size="title" weight="700" tone="gold" style={styles.bmiValue}>
            {bmiOf(measures)?.toFixed(1) ?? '—'}
          </ConsoleText>
        </View>
      </View>
      {isOff && (
        <ConsoleNews size="detail" tone="red">
          身高填 40–250 cm、体重填 2–300 kg，超出范围按未填处理
        </ConsoleNews>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { gap: 16 * REACH, paddingHorizontal: 22 * REACH, paddingBottom: 24 * REACH },
  pair: { flexDirection: 'row', gap: 12 * REACH },
  half: { flex: 1 },
  bmi: { minWidth: 64 * REACH, gap: 6 * REACH, alignItems: 'center' },
  bmiValue: { lineHeight: 50 * REACH },
});
