import { FlatList, StyleSheet, View } from 'react-native';

import { TextBox } from '@/core/form/TextBox';
import { REACH } from '@/core/theme/responsive';
import { useMayShow } from '@/store/account/staffPresence';
import { useStoreSession } from '@/store/account/storeLogin';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import { GhostBtn, SolidBtn } from '@/store/kit/buttons';
import { ConsoleNews, ConsoleText } from '@/store/kit/ConsoleText';
import { Empty } from '@/store/kit/Empty';

import { CustomerRow } from './CustomerRow';
import { findCustomers } from './findCustomers';

type CustomerListProps = {
  customers: VirozaCustomer[];
  activeId?: string;
  search: string;
  onSearch: (search: string) => void;
  /** What came of the last exchange with the store's cloud. */
  hint: string;
  isSyncing: boolean;
  onSync: () => void;
  /** Staff want to see those, too, whom the mirror shows to no stranger. */
  onShowAll: () => void;
  onShowCode: () => void;
  onAdd: () => void;
  onStart: (customer: VirozaCustomer) => void;
  onDetail: (customer: VirozaCustomer) => void;
};

export function CustomerList({
  customers,
  activeId,
  search,
  hint,
  isSyncing,
  ...actions
}: CustomerListProps) {
  const shown = customers.filter(useMayShow());
  const isHiding = shown.length < customers.length;
  return (
    <FlatList
      data={findCustomers(shown, search)}
      keyExtractor={({ id }) => id}
      keyboardShouldPersistTaps="handled"
      contentContainerStyle={styles.content}
      renderItem={({ item }) => (
        <CustomerRow
          customer={item}
          isActive={item.id === activeId}
          onStart={() => actions.onStart(item)}
          onDetail={() => actions.onDetail(item)}
        />
      )}
      ListHeaderComponent={
        <View style={styles.head}>
          <View style={styles.ways}>
            <SolidBtn
              icon="qr-code-outline"
              label="出示授权码"
              onPress={actions.onShowCode}
              style={styles.way}
            />
            <GhostBtn
              tone="gold"
              icon="create-outline"
              label="手动建档"
              onPress={actions.onAdd}
              style={[styles.way, styles.tall]}
            />
          </View>
          <TextBox
            placeholder="搜姓名 / 体质 / 标签"
            value={search}
            onChangeText={actions.onSearch}
            right={
              <GhostBtn
                icon="cloud-download-outline"
                label={isSyncing ? '正在同步…' : '同步云端档案'}
                disabled={isSyncing}
                onPress={actions.onSync}
              />
            }
          />
          {!!hint && (
            <ConsoleNews size="detail" tone="sub">
              {hint}
            </ConsoleNews>
          )}
        </View>
      }
      ListEmptyComponent={
        isHiding ? (
          <Empty icon="lock-closed-outline" text="以前的客户由店员打开" />
        ) : (
          <Nobody search={customers.length > 0 ? search.trim() : ''} />
        )
      }
      ListFooterComponent={
        isHiding ? (
          <GhostBtn icon="people-outline" label="我是店员，显示全部" onPress={actions.onShowAll} />
        ) : undefined
      }
    />
  );
}

function Nobody({ search }: { search: string }) {
  const isLoggedIn = !!useStoreSession();
  if (search) return <Empty icon="search-outline" text={`没有找到「${search}」，换个词试试`} />;
  return (
    <>
      <Empty icon="people-outline" text="还没有客户，先出示授权码或手动建档" />
      {!isLoggedIn && (
        <ConsoleText size="detail" tone="sub" style={styles.elsewhere}>
          门店原有的客户档案，登录门店账号后就能看到
        </ConsoleText>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 22 * REACH, paddingBottom: 24 * REACH },
  head: { gap: 12 * REACH, marginBottom: 16 * REACH },
  ways: { flexDirection: 'row', gap: 12 * REACH },
  way: { flex: 1 },
  elsewhere: { textAlign: 'center' },
  tall: { minHeight: 50 * REACH },
});
