import { useSettings } from '@/core/preferences/SettingsProvider';
import { Field, type FieldProps } from '@/core/form/Field';

import { mobileNumberIn } from './mobileNumber';

// Each tells the keyboard and the password manager what belongs in it.

type NamedFieldProps = Omit<FieldProps, 'label'>;

export function EmailField(props: NamedFieldProps) {
  const { t } = useSettings();
  return (
    <Field
      {...props}
      label={t('邮箱')}
      keyboardType="email-address"
      autoCapitalize="none"
      autoComplete="email"
      textContentType="username"
    />
  );
}

export function NewPasswordField(props: FieldProps) {
  return <Field {...props} secureTextEntry autoComplete="new-password" textContentType="newPassword" />;
}

type PhoneFieldProps = NamedFieldProps & { onChangeText: (phone: string) => void };

export function PhoneField({ onChangeText, ...props }: PhoneFieldProps) {
  const { t } = useSettings();
  return (
    <Field
      {...props}
      onChangeText={(typed) => onChangeText(mobileNumberIn(typed))}
      label={t('手机号')}
      placeholder={t('请输入手机号')}
      keyboardType="phone-pad"
      autoComplete="tel"
      textContentType="telephoneNumber"
    />
  );
}

/** A one-time code. Once one is on its way, the cursor waits for it here. */
export function CodeField({ isAwaited, ...props }: NamedFieldProps & { isAwaited: boolean }) {
  const { t } = useSettings();
  return (
    <Field
      {...props}
      key={isAwaited ? 'awaited' : 'idle'}
      autoFocus={isAwaited}
      label={t('验证码')}
      keyboardType="number-pad"
      autoComplete="one-time-code"
      textContentType="oneTimeCode"
    />
  );
}
