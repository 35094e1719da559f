import { useState } from 'react';

import { showAlert } from '@/core/dialogs/showAlert';
import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';

import { joinStoreByCode } from '../myStores';
import { showFailure } from '../parts/showFailure';

/** With a code from the store's owner the user joins its staff. */
export function JoinStoreForm() {
  const { t } = useSettings();
  const [typed, setTyped] = useState('');
  const join = async () => {
    const code = typed.trim().toUpperCase();
    if (!/^[0-9A-F]{8}$/.test(code)) {
      return showAlert(t('邀请码格式不对'), t('邀请码是 8 位字母数字，请向店主确认'));
    }
    try {
      await joinStoreByCode(code);
      setTyped('');
      showAlert(t('已加入门店'), t('现在扫码即可登录该门店的镜子。'));
    } catch (error) {
      showFailure(t('加入失败'), error);
    }
  };
  return (
    <Pane>
      <Text role="heading" size="heading" weight="700">
        {t('加入门店')}
      </Text>
      <Text size="detail" tone="sub">
        {t('有店员邀请码就填在这里，加入后即可扫码登录店里同一批镜子。')}
      </Text>
      <Field
        label={t('邀请码')}
        placeholder={t('8 位邀请码')}
        autoCapitalize="characters"
        autoCorrect={false}
        maxLength={8}
        value={typed}
        onChangeText={setTyped}
      />
      <Button kind="quiet" label={t('加入')} onPress={join} />
    </Pane>
  );
}
