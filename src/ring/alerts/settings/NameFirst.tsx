import { useState } from 'react';

import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { changeProfile, PROFILE } from '@/core/profiles/profileApi';
import { useWrite } from '@/core/requests/useWrite';
import { Button } from '@/core/screen/Button';
import { Dialog } from '@/core/screen/Dialog';
import { Text } from '@/core/screen/Text';

const LONGEST = 20;

type NameFirstProps = { open: boolean; onClose: () => void; onNamed: () => void };

/** Asks how the user is called: an alert of somebody without a name frightens, and helps nobody. */
export function NameFirst({ open, onClose, onNamed }: NameFirstProps) {
  const { t } = useSettings();
  const [name, setName] = useState('');
  const save = useWrite(
    async () => {
      await changeProfile({ nickname: name.trim() });
      onNamed();
    },
    { stale: [PROFILE] },
  );
  return (
    <Dialog open={open} label={t('家人怎么称呼您？')} isHeld onClose={onClose}>
      <Text role="heading" size="heading" weight="700">
        {t('家人怎么称呼您？')}
      </Text>
      <Text>{t('预警会带上这个名字，家人一看就知道是谁需要帮助。')}</Text>
      <Field
        label={t('名号')}
        value={name}
        maxLength={LONGEST}
        onChangeText={setName}
        error={save.failure && t(save.failure)}
      />
      <Button label={t('保存')} disabled={!name.trim()} busy={save.isBusy} onPress={() => void save.run()} />
      <Button kind="quiet" label={t('取消')} onPress={onClose} />
    </Dialog>
  );
}
