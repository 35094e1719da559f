import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { Choices, toggled } from '@/core/form/Choices';
import { TickRow } from '@/core/form/TickRow';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Button } from '@/core/screen/Button';
import { Icon } from '@/core/screen/Icon';
import { page } from '@/core/screen/page';
import { Pane } from '@/core/screen/Pane';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import type { ScannedStore } from './scannedStore';
import { BC_DURATIONS, BC_SCOPES, saveBinding, type BcDuration, type BcScope } from './storeBindings';

/** What a store may see of its customer, and how long. */
export function BindingForm({ store }: { store: ScannedStore }) {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [scopes, setScopes] = useState<BcScope[]>(['wuxing', 'wangzhen']);
  const [duration, setDuration] = useState<BcDuration>('30d');
  const [hasAgreed, setHasAgreed] = useState(false);
  const { store_id: storeId, store_name: storeName } = store;

  const confirm = async () => {
    const isKept = await saveBinding({ storeId, storeName, scopes, duration });
    if (!isKept) return showAlert(t('绑定失败'), t('请稍后重试'));
    const text = tpl(
      t,
      '{store}可以读取您勾选的摘要数据；现在没有网络的话，下次联网打开「真我 → 授权管理」后生效。可随时在那里撤销',
      {
        store: storeName,
      },
    );
    showAlert(t('绑定成功'), text, [
      { text: t('好的'), onPress: () => router.replace('/authorization-center') },
    ]);
  };

  return (
    <>
      <Pane>
        <View style={styles.store}>
          <Icon name="storefront-outline" size={28} tone="primaryDeep" />
          <View style={styles.words}>
            <Text size="heading" weight="700">
              {storeName}
            </Text>
            <Text size="detail" tone="sub">
              {tpl(t, '门店编号：{id}', { id: storeId })}
            </Text>
          </View>
        </View>
      </Pane>
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('授权范围（逐项勾选）')}
        </Text>
        <Text size="detail" tone="sub">
          {t('门店仅在您勾选的范围与时效内可见摘要数据；您的原始数据始终归您所有。')}
        </Text>
        {BC_SCOPES.map(({ key, label, desc, ...scope }) => (
          <TickRow
            key={key}
            label={t(label)}
            desc={t(desc)}
            isTicked={scopes.includes(key)}
            onPress={() => setScopes(toggled(scopes, key))}
          >
            {'isSensitive' in scope && (
              <Text size="note" weight="600" tone="warning">
                {t('默认不授权')}
              </Text>
            )}
          </TickRow>
        ))}
      </View>
      <View style={page.section}>
        <Text role="heading" size="heading" weight="700">
          {t('授权时效')}
        </Text>
        <Choices
          label={t('授权时效')}
          options={BC_DURATIONS}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === duration}
          onChoose={({ key }) => setDuration(key)}
        />
      </View>
      <View style={styles.store}>
        <Icon name="shield-checkmark-outline" size={22} tone="safe" />
        <Text size="detail" tone="sub" style={styles.words}>
          {t(
            '绑定后门店可见您授权范围的摘要（如五行气质、最近望诊结论）。门店给您的报告，扫码后才会存进您的生命档案。您可以随时撤销，撤销后门店立即看不到。',
          )}
        </Text>
      </View>
      <TickRow
        label={t('我同意门店按以上范围查看，并知道可以随时撤销')}
        isTicked={hasAgreed}
        onPress={() => setHasAgreed(!hasAgreed)}
      />
      <Button label={t('确认绑定')} disabled={!scopes.length || !hasAgreed} onPress={confirm} />
    </>
  );
}

const styles = StyleSheet.create({
  store: { flexDirection: 'row', alignItems: 'center', gap: 14 },
  words: { flex: 1 },
});
