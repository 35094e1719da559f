import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, View } from 'react-native';

import { showAlert } from '@/core/dialogs/showAlert';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';
import {
  isBindingValid,
  loadBindings,
  revokeBinding,
  type LegacyStoreBinding,
} from '@/store/membership/storeBindings';

import { migrateLegacyBindings, reloadGrants } from '../grants/grants';
import { ShieldNote } from '../parts/ShieldNote';
import { buildAuthorizedSummary, refreshSummaries, type AuthorizedSummary } from './authorizedSummary';
import { BindingCard } from './BindingCard';
import { SummarySheet } from './SummarySheet';

/** The stores that were bound on this device, and what each of them sees. */
export function BcAuthorizationScreen() {
  const { t } = useSettings();
  const [bindings, setBindings] = useState<LegacyStoreBinding[]>([]);
  const [preview, setPreview] = useState<AuthorizedSummary>();

  useFocusEffect(
    useCallback(() => {
      let isOpen = true;
      void loadBindings().then((all) => {
        if (isOpen) setBindings(all);
      });
      return () => {
        isOpen = false;
      };
    }, []),
  );

  const showPreview = async (binding: LegacyStoreBinding) => {
    await refreshSummaries();
    setPreview(await buildAuthorizedSummary(binding));
  };
  const revoke = async ({ storeId }: LegacyStoreBinding) => {
    const isKept = await revokeBinding(storeId);
    if (!isKept) return showAlert(t('操作失败'), t('请稍后重试'));
    setBindings(await loadBindings());
    setPreview(undefined);
    // The store reads by the service's copy: that has to end too.
    try {
      await migrateLegacyBindings();
      await reloadGrants();
    } catch {
      showAlert(t('尚未同步'), t('已在本机撤销。联网后打开「授权管理」，门店端即不可见。'));
    }
  };
  const askToRevoke = (binding: LegacyStoreBinding) =>
    showAlert(
      t('撤销授权'),
      tpl(t, '撤销后{store}将立即无法查看您的授权范围数据，确定撤销？', { store: binding.storeName }),
      [
        { text: t('取消'), style: 'cancel' },
        { text: t('撤销'), style: 'destructive', onPress: () => void revoke(binding) },
      ],
    );

  const valid = bindings.filter((binding) => isBindingValid(binding));
  const over = bindings.filter((binding) => !isBindingValid(binding));
  return (
    <Screen>
      <PageHeader title={t('B-C 授权管理')} />
      <ScrollView contentContainerStyle={page.column}>
        <ShieldNote
          title={t('数据主权归您')}
          text={t(
            '门店仅在您授权的范围与时效内可见摘要数据；原始数据始终归您所有，可随时撤销。门店给您的报告，扫码后才会存进您的生命档案。',
          )}
        />
        <View style={page.section}>
          <Text role="heading" size="heading" weight="700">
            {tpl(t, '生效中（{n}）', { n: valid.length })}
          </Text>
          {valid.length === 0 && (
            <Text size="body" tone="sub">
              {t('暂无生效中的门店授权。到店后扫门店码即可按需授权。')}
            </Text>
          )}
          {valid.map((binding) => (
            <BindingCard
              key={binding.storeId}
              binding={binding}
              onPreview={() => showPreview(binding)}
              onRevoke={() => askToRevoke(binding)}
            />
          ))}
        </View>
        {over.length > 0 && (
          <View style={page.section}>
            <Text role="heading" size="heading" weight="700">
              {tpl(t, '已失效（{n}）', { n: over.length })}
            </Text>
            {over.map((binding) => (
              <BindingCard key={binding.storeId} binding={binding} />
            ))}
          </View>
        )}
      </ScrollView>
      <SummarySheet summary={preview} onClose={() => setPreview(undefined)} />
    </Screen>
  );
}
