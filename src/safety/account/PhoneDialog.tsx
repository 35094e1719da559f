import { useState } from 'react';

import { CodeField, PhoneField } from '@/account/page/CredentialFields';
import { FormMessage } from '@/account/page/FormMessage';
import { CodeButton } from '@/account/signin/CodeButton';
import { useCountdown } from '@/account/signin/useCountdown';
import { plainNumber } from '@/core/form/plainNumber';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';

import { DialogTitle } from '../parts/DialogTitle';
import { changePhone, sendPhoneCode } from './accountSafety';

const SECONDS_BETWEEN_CODES = 60;

type PhoneDialogProps = { open: boolean; onClose: () => void };

/** Asks for the number with which the user wants to sign in from now on, and for the code that is sent to it. */
export function PhoneDialog({ open, onClose }: PhoneDialogProps) {
  const { t } = useSettings();
  return (
    <Dialog isHeld open={open} label={t('更换手机号')} onClose={onClose}>
      <DialogTitle title={t('更换手机号')} onClose={onClose} />
      {open && <NewPhone onClose={onClose} />}
    </Dialog>
  );
}

function NewPhone({ onClose }: Pick<PhoneDialogProps, 'onClose'>) {
  const { t } = useSettings();
  const [phone, setPhone] = useState('');
  const [code, setCode] = useState('');
  const [sentTo, setSentTo] = useState<string>();
  const [secondsLeft, startCountdown] = useCountdown();
  const sending = useWrite(async () => {
    await sendPhoneCode(phone);
    setSentTo(phone);
    startCountdown(SECONDS_BETWEEN_CODES);
  });
  const changing = useWrite(async () => {
    await changePhone(phone, code);
    onClose();
  });
  const message = changing.failure ?? sending.failure;

  return (
    <>
      <PhoneField
        autoFocus
        value={phone}
        onChangeText={(typed) => setPhone(plainNumber(typed).replace(/\D/g, '').slice(0, 11))}
        right={
          <CodeButton
            label={t(sentTo ? '重新发送' : '获取验证码')}
            secondsLeft={sentTo === phone ? secondsLeft : 0}
            isBusy={sending.isBusy}
            onPress={() => {
              changing.forgetFailure();
              void sending.run();
            }}
          />
        }
      />
      <CodeField
        isAwaited={sentTo !== undefined}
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
          disabled={!phone || !code}
          onPress={() => changing.run()}
        />
      </ButtonRow>
    </>
  );
}
