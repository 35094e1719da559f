import { useState } from 'react';

import { CodeField, PhoneField } from '@/account/page/CredentialFields';
import { FormMessage } from '@/account/page/FormMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Loaded } from '@/core/screen/Loaded';

import { DialogTitle } from '../parts/DialogTitle';
import { changePhone, proofOf, SAFETY_ACCOUNT, type SafetyAccountInfo } from './accountSafety';
import { OwnerProof } from './OwnerProof';
import { useCodeTo } from './useCodeTo';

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
    await changePhone({ phone, code, ...proofOf(account, proof) });
    onClose();
  });
  const toNew = useCodeTo(phone, changing.forgetFailure);
  const message = changing.failure ?? toNew.failure;

  return (
    <>
      <OwnerProof account={account} value={proof} onChange={setProof} onSend={changing.forgetFailure} />
      <PhoneField value={phone} onChangeText={setPhone} />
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
