import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Field } from '@/core/form/Field';

import { createMyStore } from '../myStores';
import { showFailure } from './showFailure';

type NewStoreFormProps = { onCreated: (store: Awaited<ReturnType<typeof createMyStore>>) => void };

export function NewStoreForm({ onCreated }: NewStoreFormProps) {
  const { t } = useSettings();
  const [name, setName] = useState('');
  const create = async () => {
    if (!name.trim()) return showAlert(t('请填写门店名称'), t('门店名称是必填项'));
    try {
      onCreated(await createMyStore(name.trim()));
      setName('');
    } catch (error) {
      showFailure(t('创建门店失败'), error);
    }
  };
  return (
    <>
      <Field
        label={t('门店名称')}
        placeholder={t('如：澄岚堂 · 静安店')}
        maxLength={40}
        value={name}
        onChangeText={setName}
      />
      <Button label={t('创建')} onPress={create} />
    </>
  );
}
