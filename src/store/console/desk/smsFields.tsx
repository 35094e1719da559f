import { Field } from '@/core/form/Field';
import { GhostBtn } from '@/store/kit/buttons';
import { useNow } from '@/store/kit/useNow';

import { secondsToWait, sendCode, type SmsForm, type submit } from './smsForm';
import type { Desk } from './useDesk';

export type SmsFormProps = { form: SmsForm; onForm: (change: Partial<SmsForm>) => void; desk: Desk };

/** Takes a step with what the form holds; the desk says what came of it. */
export const takeStep = (step: typeof submit, { form, onForm, desk }: SmsFormProps) =>
  desk.attempt(async () => {
    const { notice, form: change } = await step(form);
    onForm(change);
    return notice;
  });

type FieldProps = SmsFormProps & { label: string };

export const StorePhoneField = ({ label, form, onForm }: FieldProps) => (
  <Field
    label={label}
    placeholder="11 位手机号"
    inputMode="tel"
    maxLength={11}
    value={form.phone}
    onChangeText={(phone) => onForm({ phone })}
  />
);

/** With the button that sends the code. */
export function StoreCodeField({ label, ...props }: FieldProps) {
  const { form, onForm, desk } = props;
  const seconds = secondsToWait(form, useNow(1000));
  return (
    <Field
      label={label}
      placeholder="6 位验证码"
      inputMode="numeric"
      autoComplete="one-time-code"
      maxLength={6}
      value={form.code}
      onChangeText={(code) => onForm({ code })}
      right={
        <GhostBtn
          label={seconds > 0 ? `${seconds}s` : '获取验证码'}
          disabled={desk.isBusy || seconds > 0}
          onPress={() => takeStep(sendCode, props)}
        />
      }
    />
  );
}
