import { useState } from 'react';

import { FormMessage } from '@/account/page/FormMessage';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { ButtonRow } from '@/core/screen/ButtonRow';
import { Dialog } from '@/core/screen/Dialog';
import { Loaded } from '@/core/screen/Loaded';
import { Text } from '@/core/screen/Text';
import { confirmOwner, SAFETY_ACCOUNT, type SafetyAccountInfo } from '@/safety/account/accountSafety';
import { OwnerProof } from '@/safety/account/OwnerProof';

type ParentDialogProps = { open: boolean; onAgree: () => void; onClose: () => void };

/** Out of the child form leads only whoever has the account's password or its phone. */
export function ParentDialog({ open, onAgree, onClose }: ParentDialogProps) {
  const { t } = useSettings();
  const account = useResource(SAFETY_ACCOUNT, { enabled: open });
  return (
    <Dialog isHeld open={open} label={t('请家长确认')} onClose={onClose}>
      <Text role="heading" size="heading" weight="700">
        {t('请家长确认')}
      </Text>
      <Text tone="sub">{t('离开儿童版后，商品和社区会重新出现。')}</Text>
      {open && (
        <Loaded resource={account}>
          {(info) => <Proof account={info} onAgree={onAgree} onClose={onClose} />}
        </Loaded>
      )}
    </Dialog>
  );
}

type ProofProps = Omit<ParentDialogProps, 'open'> & { account: SafetyAccountInfo };

function Proof({ account, onAgree, onClose }: ProofProps) {
  const { t } = useSettings();
  const [proof, setProof] = useState('');
  const check = useWrite(async () => {
    await confirmOwner(account, proof);
    onAgree();
  });
  return (
    <>
      <OwnerProof account={account} value={proof} onChange={setProof} onSend={check.forgetFailure} />
      <FormMessage text={check.failure && t(check.failure)} />
      <ButtonRow>
        <Button kind="quiet" label={t('取消')} onPress={onClose} />
        <Button label={t('确认')} busy={check.isBusy} disabled={!proof} onPress={() => check.run()} />
      </ButtonRow>
    </>
  );
}
