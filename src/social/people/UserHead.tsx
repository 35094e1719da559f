import { LinearGradient } from 'expo-linear-gradient';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { VARIANT } from '@/core/config/variant';
import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { UserAvatar } from '@/core/profiles/UserAvatar';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { useScreenTitle } from '@/core/screen/presence/useScreenTitle';
import { Touch } from '@/core/screen/Touch';
import { WHITE } from '@/core/theme/tokens';
import { TYPE } from '@/core/theme/type';
import { zh } from '@/i18n/zh';

import type { ZodererAuthor } from '../feed/feedRecords';
import { statsOf } from '../feed/feedResources';
import { FeedText } from '../look/FeedLook';
import { MenuSheet } from '../look/MenuSheet';
import { NameDisc } from '../look/NameDisc';
import { feedStyles, useQcStyles } from '../look/feedColors';
import { QC_SKIES, TO_VIOLET } from '../look/qc';
import { RoundButton } from '../look/RoundButton';
import { isSimulatedProfile, NO_PERSON } from '../messages/simulatedPeers';

import { fmtCount } from './fmtCount';
import { FollowButton } from './FollowButton';
import { useSilencing } from './useSilencing';

type UserHeadProps = {
  userId: string;
  /** Missing until it is known. */
  isMe?: boolean;
  author?: ZodererAuthor;
  /** How many works are on the page already. */
  loaded: number | undefined;
};

/** Who somebody is in the community, and the ways to them. */
export function UserHead({ userId, isMe, author, loaded }: UserHeadProps) {
  const styles = useStyles();
  const qcStyles = useQcStyles();
  const { t, resolvedLanguage, isDark } = useSettings();
  const router = useSafeRouter();
  const { top } = useSafeAreaInsets();
  const { data: stats } = useResource(statsOf(userId, !!isMe), { enabled: isMe !== undefined });
  const name = author?.nickname ?? (isMe ? t('澄岚道友') : t('澄岚同修'));
  const title = useScreenTitle(name);
  const peerId = author?.id || userId;
  const { item: silencing } = useSilencing({ id: peerId, name });
  const [isMenuOpen, setIsMenuOpen] = useState(false);
  const works = stats?.postCount || loaded;
  return (
    <View>
      <LinearGradient
        colors={QC_SKIES[isDark ? 'night' : 'day']}
        start={{ x: 0, y: 0 }}
        end={{ x: 1, y: 1 }}
        style={[styles.cover, { paddingTop: top + 12 }]}
      >
        <RoundButton icon="chevron-back" label={t('返回')} onPress={() => router.back()} />
        <View style={styles.doors}>
          <RoundButton
            icon="search-outline"
            label={t('打开对话')}
            onPress={router.to('/zoderer-chat', { peerId, peerName: name })}
          />
          {isMe === false && VARIANT !== 'viroza' && (
            <RoundButton icon="ellipsis-horizontal" label={t('更多')} onPress={() => setIsMenuOpen(true)} />
          )}
        </View>
      </LinearGradient>
      <View style={styles.person}>
        {author?.avatarUrl ? (
          <UserAvatar uri={author.avatarUrl} name={name} size={84} style={styles.ring} />
        ) : (
          <LinearGradient colors={TO_VIOLET} style={[styles.disc, styles.ring]}>
            <NameDisc name={name} size={78} style={styles.clear} tint={WHITE} />
          </LinearGradient>
        )}
        <View style={styles.names}>
          <FeedText look="headerTitle" {...title} numberOfLines={1}>
            {name}
          </FeedText>
          {isSimulatedProfile(userId) && <FeedText look="nickname">{t(NO_PERSON)}</FeedText>}
          {!!author?.chenglanId && (
            <FeedText look="actionText" selectable>
              {`${t('澄岚号')}: ${author.chenglanId}`}
            </FeedText>
          )}
        </View>
      </View>
      {!!author?.constitution && (
        <View style={[qcStyles.metaRow, styles.line]}>
          <Icon name="planet-outline" size={15} tone="primaryDeep" />
          <FeedText look="actionText">{`${t('五行气质')} · ${t(author.constitution)}`}</FeedText>
        </View>
      )}
      <View style={styles.counts}>
        <Count label={t('获赞')} count={stats?.likesGot} />
        {FOLLOWS.map(({ kind, label }) => (
          <Count
            key={kind}
            label={t(label)}
            count={stats?.[kind]}
            onPress={router.to('/zoderer-user-list', { userId, kind })}
          />
        ))}
      </View>
      {isMe === false && (
        <View style={styles.buttons}>
          <FollowButton profileId={userId} />
          <Touch
            testID="user-dm-btn"
            onPress={router.to('/zoderer-chat', { peerId: userId, peerName: name })}
            style={styles.message}
          >
            <Icon name="paper-plane-outline" size={17} tone="text" />
            <FeedText look="nickname">{t('发私信')}</FeedText>
          </Touch>
        </View>
      )}
      <View style={styles.works}>
        <FeedText look="nickname" role="heading">
          {[t('作品'), works !== undefined && fmtCount(works, resolvedLanguage)].filter(Boolean).join(' ')}
        </FeedText>
        <View style={styles.rule} />
      </View>
      <MenuSheet open={isMenuOpen} title={name} items={[silencing]} onClose={() => setIsMenuOpen(false)} />
    </View>
  );
}

const FOLLOWS = [
  { kind: 'mutual', label: zh('互关') },
  { kind: 'following', label: zh('关注') },
  { kind: 'followers', label: zh('粉丝') },
] as const;

function Count({ label, count, onPress }: { label: string; count?: number; onPress?: () => void }) {
  const styles = useStyles();
  const { resolvedLanguage } = useSettings();
  const words = (
    <>
      <FeedText look="headerTitle" style={styles.number}>
        {count === undefined ? '–' : fmtCount(count, resolvedLanguage)}
      </FeedText>
      <FeedText look="actionText">{label}</FeedText>
    </>
  );
  if (!onPress) return <View style={styles.count}>{words}</View>;
  return (
    <Touch onPress={onPress} style={styles.count}>
      {words}
    </Touch>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    cover: {
      height: 190,
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
      paddingHorizontal: 16,
      borderBottomLeftRadius: 28,
      borderBottomRightRadius: 28,
    },
    doors: { flexDirection: 'row', gap: 10 },
    person: { flexDirection: 'row', gap: 14, marginTop: -40, paddingHorizontal: 16 },
    ring: { borderWidth: 3, borderColor: colors.cardSolid },
    disc: { width: 84, height: 84, borderRadius: 42, overflow: 'hidden' },
    clear: { backgroundColor: 'transparent' },
    // Below the edge of the cover.
    names: { flex: 1, minWidth: 0, paddingTop: 42 },
    line: { paddingHorizontal: 16, paddingTop: 14 },
    counts: { flexDirection: 'row', paddingHorizontal: 8, paddingTop: 14 },
    count: { flex: 1, minHeight: 48, alignItems: 'center' },
    number: { fontSize: TYPE.heading, letterSpacing: 0 },
    buttons: { flexDirection: 'row', gap: 10, paddingHorizontal: 16, paddingTop: 14 },
    message: {
      flex: 1,
      minHeight: 44,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      borderRadius: 22,
      backgroundColor: colors.quiet,
    },
    works: { flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16, paddingBottom: 10 },
    rule: { flex: 1, height: StyleSheet.hairlineWidth, backgroundColor: colors.line },
  }),
);
