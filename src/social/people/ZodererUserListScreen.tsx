import { StyleSheet, View } from 'react-native';

import { useSafeRouter, useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { PagedList } from '@/core/screen/lists/PagedList';
import { Notice } from '@/core/screen/Notice';
import { PageHeader } from '@/core/screen/PageHeader';
import { Screen } from '@/core/screen/Screen';
import { Touch } from '@/core/screen/Touch';
import { useResponsive } from '@/core/theme/responsive';
import { zh } from '@/i18n/zh';

import type { ZodererAuthor } from '../feed/feedRecords';
import { followsOf } from '../feed/feedResources';
import type { FollowKind } from '../feed/people';
import { FeedLook, FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { useQcStyles } from '../look/feedColors';

const TITLES: Record<FollowKind, string> = zh({ following: '关注', followers: '粉丝', mutual: '互关' });

export const followKindIn = (kind?: string): FollowKind =>
  kind && Object.hasOwn(TITLES, kind) ? (kind as FollowKind) : 'following';

/** Whom a member follows, who follows them, or both. */
export function ZodererUserListScreen() {
  const { t } = useSettings();
  const router = useSafeRouter();
  const { gutter } = useResponsive();
  const { userId = '', ...params } = useSafeSearchParams<'/zoderer-user-list'>();
  const kind = followKindIn(params.kind);
  const people = useResource(followsOf(userId, kind), { enabled: !!userId });
  return (
    <FeedLook>
      <Screen>
        <PageHeader title={t(TITLES[kind])} />
        <PagedList
          // Without a member there is nobody to ask for.
          list={userId ? people : { ...people, data: [] }}
          empty={<Notice icon="people-outline" title={t('还没有同修，去气场广场看看')} />}
          keyExtractor={({ id }) => id}
          contentContainerStyle={{ paddingHorizontal: gutter + 16, paddingTop: 8 }}
          renderItem={({ item }) => (
            <PersonRow person={item} onPress={router.to('/zoderer-user', { userId: item.id })} />
          )}
        />
      </Screen>
    </FeedLook>
  );
}

function PersonRow({ person, onPress }: { person: ZodererAuthor; onPress: () => void }) {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const { nickname, constitution } = person;
  return (
    <Touch onPress={onPress} style={[qcStyles.card, styles.row]}>
      <NameDisc name={nickname} isPeer size={44} />
      <View style={styles.who}>
        <FeedText look="nickname" numberOfLines={1}>
          {nickname}
        </FeedText>
        {!!constitution && (
          <FeedText look="actionText" numberOfLines={1}>{`${t('五行气质')} · ${t(constitution)}`}</FeedText>
        )}
      </View>
      <Icon name="chevron-forward" size={17} tone="dim" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  who: { flex: 1, minWidth: 0, gap: 2 },
});
