import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { markStale } from '@/core/requests/resource';
import { usePages } from '@/core/requests/usePages';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { page } from '@/core/screen/page';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Text } from '@/core/screen/Text';
import { useAuth } from '@/core/session/AuthProvider';
import { useResponsive } from '@/core/theme/responsive';
import { GOLD_LINE } from '@/core/theme/tokens';
import { zh } from '@/i18n/zh';

import { OfficerCertificate } from './certificate/OfficerCertificate';
import { FavoriteCard } from './FavoriteCard';
import { FAVORITE_LISTS, favoritesIn, type FavoriteItem } from './favoritesApi';
import { initialTabOf, TAB_ICONS } from './favoritesTabs';
import { FavoritesTabBar } from './FavoritesTabBar';
import { DigitalAvatarGallery } from './gallery/DigitalAvatarGallery';

const EMPTY = zh({
  chat: {
    title: '还没有收藏的对话内容',
    text: '长按AI回答选择「收藏」，或在对话右上角「···」菜单中收藏整个会话',
  },
  wuxing: { title: '还没有收藏五行气质', text: '在五行气质页点击右上角星标即可收藏' },
});

/** What the user has collected: answers, types, figures and the certificate. */
export function FavoritesScreen() {
  const { t } = useSettings();
  const { gutter } = useResponsive();
  const { session } = useAuth();
  const router = useSafeRouter();
  const given = useSafeSearchParams<'/favorites'>().tab;
  const [tab, setTab] = useState(() => initialTabOf(given));
  const listed = tab === 'chat' || tab === 'wuxing' ? tab : undefined;
  const favorites = usePages(favoritesIn(tab), { enabled: !!listed });

  // Something may have been saved or removed a moment ago.
  useFocusEffect(useCallback(() => void markStale(FAVORITE_LISTS), []));

  const open = ({ id, type }: FavoriteItem) => {
    const params = { id };
    if (type === 'chat') router.push('/favorite-chat', params);
    else if (type === 'message') router.push('/favorite-message', params);
    else router.push('/favorite-wuxing', params);
  };

  return (
    <Screen>
      <PageHeader title={t('我的收藏')} />
      <FavoritesTabBar chosen={tab} onChoose={setTab} />
      {listed ? (
        <PagedList
          key={listed}
          list={favorites}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={{ paddingHorizontal: gutter + 18, paddingTop: 6 }}
          renderItem={({ item }) => <FavoriteCard item={item} onPress={() => open(item)} />}
          empty={
            <Notice icon={TAB_ICONS[listed]} title={t(EMPTY[listed].title)} text={t(EMPTY[listed].text)} />
          }
          closing={!!favorites.data?.length && !favorites.hasMore && <End />}
        />
      ) : (
        <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={page.column}>
          {tab === 'avatar' ? (
            <DigitalAvatarGallery />
          ) : (
            <OfficerCertificate token={session?.access_token ?? null} />
          )}
        </ScrollView>
      )}
    </Screen>
  );
}

function End() {
  const { t } = useSettings();
  const rule = <View style={styles.rule} />;
  return (
    <View style={styles.end}>
      {rule}
      <Text size="note" tone="sub">
        {t('暂无更多收藏记录')}
      </Text>
      {rule}
    </View>
  );
}

const styles = StyleSheet.create({
  end: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
    paddingVertical: 14,
  },
  rule: { width: 36, height: 1, backgroundColor: GOLD_LINE },
});
