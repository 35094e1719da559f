import { useRef, useState, type RefObject } from 'react';

import { CodeField, PhoneField } from '@/account/page/CredentialFields';
import { FormMessage } from '@/account/page/FormMessage';
import { CodeButton } from '@/account/signin/CodeButton';
import { useCountdown } from '@/account/signin/useCountdown';
import { comeBackTo } from '@/core/form/comeBackTo';
import { Field } from '@/core/form/Field';
import type { FieldHandle } from '@/core/form/TextBox';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Loaded } from '@/core/screen/Loaded';
import { tpl } from '@/i18n/tpl';

import { DialogTitle } from '../parts/DialogTitle';
import { changePhone, SAFETY_ACCOUNT, sendPhoneCode, type SafetyAccountInfo } from './accountSafety';

const SECONDS_BETWEEN_CODES = 60;

type PhoneDialogProps = { open: boolean; onClose: () => void };

/**
 * Asks for the number with which the user wants to sign in from now on, and for the code that is sent to it. The account's
 * owner is known by its password, or by a code to the number of before.
 */
export function PhoneDialog({ open, onClose }: PhoneDialogProps) {
  const { t } = useSettings();
  const account = useResource(SAFETY_ACCOUNT, { enabled: open });
  return (
    <Dialog isHeld open={open} label={t('更换手机号')} onClose={onClose}>
      <DialogTitle title={t('更换手机号')} onClose={onClose} />
      {open && <Loaded resource={account}>{(info) => <NewPhone account={info} onClose={onClose} />}</Loaded>}
    </Dialog>
  );
}

type NewPhoneProps = { account: SafetyAccountInfo; onClose: () => void };

function NewPhone({ account, onClose }: NewPhoneProps) {
  const { t } = useSettings();
  const [proof, setProof] = useState('');
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const changing = useWrite(async () => {
    await changePhone({ phone, code, [account.emailBound ? 'password' : 'currentCode']: proof });
    onClose();
  });
  const proofField = useRef<FieldHandle>(null);
  const phoneField = useRef<FieldHandle>(null);
  const toCurrent = useCodeTo(undefined, { field: proofField, onPress: changing.forgetFailure });
  const toNew = useCodeTo(phone, { field: phoneField, onPress: changing.forgetFailure });
  const message = changing.failure ?? toNew.failure ?? toCurrent.failure;

  return (
    <>
      {account.emailBound ? (
        <Field
          autoFocus
          secureTextEntry
          label={t('当前密码')}
          autoCapitalize="none"
          autoComplete="current-password"
          value={proof}
          onChangeText={setProof}
        />
      ) : (
        <Field
          ref={proofField}
          label={tpl(t, '原手机号 {v} 收到的验证码', { v: account.phone ?? '' })}
          keyboardType="number-pad"
          autoComplete="one-time-code"
          value={proof}
          onChangeText={setProof}
          right={toCurrent.button}
        />
      )}
      <PhoneField ref={phoneField} value={phone} onChangeText={setPhone} />
      <CodeField
        right={toNew.button}
        isAwaited={toNew.isSent}
        placeholder={t('请输入验证码')}
        value={code}
        onChangeText={setCode}
        onSubmitEditing={() => changing.run()}
      />
      <FormMessage text={message && t(message)} />
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button
          label={t('确认修改')}
          busy={changing.isBusy}
          disabled={!proof || !phone || !code}
          onPress={() => changing.run()}
        />
      </ButtonRow>
    </>
  );
}

type AskingOptions = {
  /** Whoever is refused a code goes on there. */
  field: RefObject<FieldHandle | null>;
  onPress: () => void;
};

/** The button that sends a code to a number, or without one to the account's own. */
function useCodeTo(phone: string | undefined, { field, onPress }: AskingOptions) {
  const { t } = useSettings();
  const [sent, setSent] = useState<{ to?: string }>();
  const [secondsLeft, startCountdown] = useCountdown();
  const { run, isBusy, failure } = useWrite(
    async () => {
      await sendPhoneCode(phone);
      setSent({ to: phone });
      startCountdown(SECONDS_BETWEEN_CODES);
    },
    { onFailure: () => comeBackTo(field.current) },
  );
  const button = (
    <CodeButton
      label={t(sent ? '重新发送' : '获取验证码')}
      secondsLeft={sent?.to === phone ? secondsLeft : 0}
      isBusy={isBusy}
      onPress={() => {
        onPress();
        void run();
      }}
    />
  );
  return { button, isSent: sent !== undefined, failure };
}
