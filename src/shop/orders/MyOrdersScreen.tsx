import { useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { usePages } from '@/core/requests/usePages';
import { Button } from '@/core/screen/Button';
import { IconButton } from '@/core/screen/IconButton';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { LineTabs } from '@/core/screen/press/LineTabs';
import { Screen } from '@/core/screen/Screen';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import { ordersIn } from '../shopApi';
import { OrderCard } from './OrderCard';
import { useOrderActions } from './useOrderActions';

const FILTERS = zh([
  { key: 'all', label: '全部' },
  { key: 'pending_pay', label: '待付款' },
  { key: 'paid', label: '待发货' },
  { key: 'shipped', label: '待收货' },
  { key: 'completed', label: '已完成' },
]);

/** What the user has ordered, and what can be done about it. */
export function MyOrdersScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const [filter, setFilter] = useState('all');
  const orders = usePages(ordersIn(filter));
  const actions = useOrderActions();

  return (
    <Screen scrollable>
      <PageHeader
        title={t('我的订单')}
        right={<IconButton icon="storefront-outline" label={t('澄岚优品')} onPress={router.to('/shop')} />}
      />
      <View style={styles.page}>
        <LineTabs
          tabs={FILTERS}
          nameOf={({ label }) => t(label)}
          isChosen={({ key }) => key === filter}
          onChoose={({ key }) => setFilter(key)}
        />
        <PagedList
          list={orders}
          empty={
            <Notice icon="receipt-outline" title={t('暂无订单')}>
              <Button kind="quiet" label={t('去优品逛逛')} onPress={router.to('/shop')} />
            </Notice>
          }
          keyExtractor={({ id }) => id}
          renderItem={({ item }) => (
            <OrderCard order={item} isBusy={actions.busyIds.has(item.id)} actions={actions} />
          )}
          // The cards show what runs.
          extraData={actions.busyIds}
          contentContainerStyle={styles.list}
        />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center' },
  list: { paddingHorizontal: 16, paddingTop: 10, paddingBottom: 60 },
});
