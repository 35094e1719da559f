import { FormMessage } from '@/account/page/FormMessage';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { tpl } from '@/i18n/tpl';

import type { SafetyAccountInfo } from './accountSafety';
import { useCodeTo } from './useCodeTo';

type OwnerProofProps = {
  account: SafetyAccountInfo;
  value: string;
  onChange: (proof: string) => void;
  /** A new code is on its way. */
  onSend: () => void;
};

/** By what an account's owner is known: its password, or where it has none a code to its number. */
export function OwnerProof({ account, value, onChange, onSend }: OwnerProofProps) {
  const { t } = useSettings();
  const code = useCodeTo(undefined, onSend);
  if (account.emailBound) {
    return (
      <Field
        autoFocus
        secureTextEntry
        label={t('当前密码')}
        autoCapitalize="none"
        autoComplete="current-password"
        value={value}
        onChangeText={onChange}
      />
    );
  }
  return (
    <>
      <Field
        label={tpl(t, '原手机号 {v} 收到的验证码', { v: account.phone ?? '' })}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        value={value}
        onChangeText={onChange}
        right={code.button}
      />
      <FormMessage text={code.failure && t(code.failure)} />
    </>
  );
}
