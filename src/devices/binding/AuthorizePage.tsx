import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { Field } from '@/core/form/Field';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon, type IconName } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { TextLink } from '@/core/screen/TextLink';
import { tpl } from '@/i18n/tpl';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';
import { BindFailure, BindPage } from './BindPage';

type AuthorizePageProps = {
  device: DeviceCatalogEntry;
  account: string;
  onType: (text: string) => void;
  failure: string | null;
  onSubmit: () => void;
  onCancel: () => void;
};

/** Says what another maker's app would share, and asks for the account there. */
export function AuthorizePage(props: AuthorizePageProps) {
  const { device, account, onType, failure, onSubmit, onCancel } = props;
  const { palette, t } = useSettings();
  const [isWrong, setIsWrong] = useState(false);
  const { accountHint } = device;
  const hint = accountHint ? t(accountHint) : t('第三方账号');
  const handleAuthorize = () => {
    const isEnough = account.trim().length >= 3;
    setIsWrong(!isEnough);
    if (isEnough) onSubmit();
  };
  const foot = (
    <>
      <Button label={t('授权并绑定')} onPress={handleAuthorize} />
      <TextLink label={t('取消授权')} onPress={onCancel} />
    </>
  );
  return (
    <BindPage foot={foot}>
      <View style={styles.parties}>
        <Party icon={device.icon} name={t(device.name)} />
        <Icon name="swap-horizontal" size={24} tone="dim" />
        <Party icon="leaf" name={t('澄岚')} />
      </View>
      <Text role="heading" size="heading" weight="700">
        {t('澄岚 请求获得以下权限')}
      </Text>
      <View style={[styles.card, { backgroundColor: palette.card, borderColor: palette.border }]}>
        {device.scopes?.map((scope) => (
          <View key={scope} style={styles.scope}>
            <Icon name="checkmark-circle" size={18} tone="safe" />
            <Text size="body">{t(scope)}</Text>
          </View>
        ))}
        <Text size="note" tone="sub">
          {t('仅读取以上授权范围内的数据，不会获取其他信息')}
        </Text>
      </View>
      <View style={styles.field}>
        <Field
          label={`${hint} *`}
          placeholder={tpl(t, '请输入{hint}', { hint })}
          hint={t('澄岚不会存储你的第三方账号密码，仅保存授权凭证')}
          autoCapitalize="none"
          maxLength={60}
          value={account}
          onChangeText={onType}
          onSubmitEditing={handleAuthorize}
          error={
            isWrong
              ? tpl(t, '请输入正确的{hint}', { hint: accountHint ? t(accountHint) : t('账号') })
              : undefined
          }
        />
      </View>
      <BindFailure text={failure} />
    </BindPage>
  );
}

function Party({ icon, name }: { icon: IconName; name: string }) {
  const { palette } = useSettings();
  return (
    <View style={styles.party}>
      <View style={[styles.badge, { backgroundColor: palette.primaryLight }]}>
        <Icon name={icon} size={28} tone="primaryDeep" />
      </View>
      <Text size="detail" weight="600">
        {name}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  parties: { flexDirection: 'row', alignItems: 'center', gap: 20 },
  party: { alignItems: 'center', gap: 6, minWidth: 84 },
  badge: { width: 60, height: 60, borderRadius: 20, alignItems: 'center', justifyContent: 'center' },
  card: { alignSelf: 'stretch', gap: 10, padding: 16, borderRadius: 18, borderWidth: 1 },
  scope: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  field: { alignSelf: 'stretch' },
});
