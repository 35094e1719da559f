import type { FlashListProps, FlashListRef } from '@shopify/flash-list';
import { useRef, useState, type ComponentProps, type ReactNode } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import type { MorePages } from '@/core/requests/usePages';
import type { Resource } from '@/core/requests/useResource';
import { Announced } from '@/core/screen/Announced';

import { Button } from '../Button';
import { Loaded } from '../Loaded';
import { Text } from '../Text';
import { useListPlace } from './useListPlace';
import { WhileShown } from './WhileShown';
import { LongList } from './LongList';

type PagedListProps<T> = Omit<FlashListProps<T>, 'data' | 'refreshing' | 'onRefresh'> & {
  /** From `usePages`; a list that comes whole, from `useResource`, serves as well. */
  list: Resource<readonly T[]> & Partial<MorePages>;
  empty?: ComponentProps<typeof Loaded>['empty'];
  /** The next page waits for a button of this name, instead of coming as the end is reached. */
  moreLabel?: string;
  /** Stands below the last entry once all are there. */
  end?: string;
  /** Closes the page, however long the list is. */
  closing?: ReactNode;
};

/** A list of any length: only what can be seen is drawn. It tells its first load, its failures and its emptiness. */
export function PagedList<T>({ list, empty, moreLabel, end, closing, ...rest }: PagedListProps<T>) {
  const [isPulled, setIsPulled] = useState(false);
  const shown = useRef<FlashListRef<T>>(null);
  useListPlace(shown);
  const pull = () => {
    setIsPulled(true);
    void list.reload().finally(() => setIsPulled(false));
  };
  return (
    <View style={styles.fill}>
      <WhileShown>
        <LongList
          ref={shown}
          showsVerticalScrollIndicator={false}
          ListEmptyComponent={
            <Loaded resource={list} empty={empty}>
              {() => null}
            </Loaded>
          }
          ListFooterComponent={
            <>
              <Foot list={list} moreLabel={moreLabel} end={end} />
              {closing}
            </>
          }
          onEndReachedThreshold={0.5}
          // A browser tells only the beginning and the end of a scroll otherwise.
          scrollEventThrottle={16}
          {...rest}
          data={list.data ?? []}
          refreshing={isPulled}
          onRefresh={pull}
          onEndReached={() => {
            if (!moreLabel && !list.hasMoreFailed) list.loadMore?.();
          }}
        />
      </WhileShown>
    </View>
  );
}

function Foot<T>({ list, moreLabel, end }: Pick<PagedListProps<T>, 'list' | 'moreLabel' | 'end'>) {
  const { t } = useSettings();
  if (!list.data?.length) return null;
  if (list.hasMoreFailed) {
    return (
      <View style={styles.foot}>
        <Announced size="detail" tone="sub">
          {t('加载失败')}
        </Announced>
        <Button kind="quiet" icon="refresh" label={t('重试')} onPress={() => list.loadMore?.()} />
      </View>
    );
  }
  if (moreLabel && list.hasMore) {
    return (
      <View style={styles.foot}>
        <Button kind="quiet" label={moreLabel} busy={list.isLoadingMore} onPress={() => list.loadMore?.()} />
      </View>
    );
  }
  if (list.hasMore) return <ActivityIndicator style={styles.foot} />;
  return end ? (
    <Text size="note" tone="sub" style={[styles.foot, styles.end]}>
      {end}
    </Text>
  ) : null;
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  foot: { alignItems: 'center', gap: 10, paddingVertical: 18 },
  end: { textAlign: 'center' },
});
