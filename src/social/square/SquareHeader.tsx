import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';

import { ensureProfile } from '../feed/feedClient';
import type { ZodererIdentity } from '../feed/feedRecords';
import { myProfileOf, NEWS, newsAreSeen } from '../feed/feedResources';
import { FeedText } from '../look/FeedLook';
import { useQcStyles } from '../look/feedColors';
import { RoundButton } from '../look/RoundButton';

/** The name of the place, the way to one's own page and to what is new. */
export function SquareHeader({ me }: { me: ZodererIdentity }) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const router = useSafeRouter();
  const title = useScreenTitle(t('气场'));
  const { data: news = 0 } = useResource(NEWS);
  const { data: knownId } = useResource(myProfileOf(me));

  const openMyPage = async () => {
    const userId = knownId ?? (await ensureProfile(me.nickname, me.constitution ?? null));
    if (userId) router.push('/zoderer-user', { userId });
  };
  const openNews = () => {
    newsAreSeen();
    router.push('/zoderer-notifications');
  };
  return (
    <View style={qcStyles.header}>
      <View style={styles.title}>
        <FeedText look="headerTitle" {...title}>
          {t('气场')}
        </FeedText>
        <FeedText look="headerSub">{t('同气相求 · 养生共修 · 数据回流')}</FeedText>
      </View>
      <RoundButton icon="person-outline" label={t('我的主页')} onPress={() => void openMyPage()} />
      <RoundButton
        icon="notifications-outline"
        label={news > 0 ? `${t('消息')} ${news}` : t('消息')}
        onPress={openNews}
      >
        {news > 0 && <CountBadge count={news} style={styles.badge} />}
      </RoundButton>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { flex: 1 },
  badge: { position: 'absolute', top: -2, end: -4, pointerEvents: 'none' },
});
