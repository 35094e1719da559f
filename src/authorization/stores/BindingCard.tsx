import { StyleSheet, View } from 'react-native';

import { fmtDate } from '@/almanac/calendarDays';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import { BC_DURATIONS, expiryText, type LegacyStoreBinding } from '@/store/membership/storeBindings';

import { scopeLabels } from '../grants/grants';
import { Chips } from '../parts/Chips';

type BindingCardProps = {
  binding: LegacyStoreBinding;
  /** Only for one that holds. */
  onPreview?: () => Promise<void>;
  onRevoke?: () => void;
};

export function BindingCard({ binding, onPreview, onRevoke }: BindingCardProps) {
  const { t } = useSettings();
  const { storeId, storeName, scopes, duration, boundAt, status } = binding;
  const day = fmtDate(new Date(boundAt));
  const length = BC_DURATIONS.find(({ key }) => key === duration)?.label ?? duration;
  const state = onRevoke ? t('生效中') : status === 'revoked' ? t('已撤销') : t('已过期');
  return (
    <Pane>
      <View style={styles.head}>
        <Icon name="storefront-outline" size={26} tone="primaryDeep" />
        <View style={styles.words}>
          <Text size="heading" weight="700">
            {storeName}
          </Text>
          <Text size="note" tone="sub">
            {tpl(t, '编号 {id} · 绑定于 {day}', { id: storeId, day })}
          </Text>
        </View>
        <Text size="detail" weight="600" tone={onRevoke ? 'safe' : 'sub'}>
          {state}
        </Text>
      </View>
      <Chips labels={scopeLabels('store', scopes).map(t)} />
      <Text size="detail" tone="sub">
        {tpl(t, '时效：{d}', { d: `${t(length)} · ${expiryText(t, binding)}` })}
      </Text>
      {onPreview && onRevoke && (
        <>
          <Button kind="quiet" icon="eye-outline" label={t('查看门店可见摘要')} onPress={onPreview} />
          <Button kind="danger" label={t('撤销授权')} onPress={onRevoke} />
        </>
      )}
    </Pane>
  );
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
});
