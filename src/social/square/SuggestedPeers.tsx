import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { SideRow } from '@/core/screen/lists/SideRow';
import { Touch } from '@/core/screen/Touch';
import { tpl } from '@/i18n/tpl';

import type { ZodererAuthor } from '../feed/feedRecords';
import { SUGGESTED_PEERS } from '../feed/feedResources';
import { useFollowing } from '../feed/useFollowing';
import { FeedText } from '../look/FeedLook';
import { NameDisc } from '../look/NameDisc';
import { feedStyles, useQcStyles } from '../look/feedColors';
import { isSimulatedProfile, NO_PERSON } from '../messages/simulatedPeers';

/** Members whom the user does not follow yet. */
export function SuggestedPeers() {
  const styles = useStyles();
  const { t } = useSettings();
  const { data: peers = [] } = useResource(SUGGESTED_PEERS);
  if (peers.length === 0) return null;
  return (
    <View style={styles.section}>
      <View style={styles.head}>
        <Icon name="people-outline" size={18} tone="primaryDeep" />
        <FeedText look="nickname" role="heading">
          {t('同修推荐')}
        </FeedText>
        <FeedText look="metaText">{t('可关注 · 可私信')}</FeedText>
      </View>
      <SideRow padding={16} contentContainerStyle={styles.row}>
        {peers.map((peer) => (
          <PeerCard key={peer.id} peer={peer} />
        ))}
      </SideRow>
    </View>
  );
}

function PeerCard({ peer }: { peer: ZodererAuthor }) {
  const qcStyles = useQcStyles();
  const styles = useStyles();
  const { t } = useSettings();
  const router = useSafeRouter();
  const { id, nickname, constitution } = peer;
  const { isBusy, toggle } = useFollowing(id);
  return (
    <View style={[qcStyles.card, styles.card]}>
      <Touch onPress={router.to('/zoderer-user', { userId: id })} style={styles.who}>
        <NameDisc name={nickname} />
        <FeedText look="nickname" numberOfLines={1}>
          {nickname}
        </FeedText>
        <FeedText look="metaText" style={styles.centred}>
          {t(isSimulatedProfile(id) ? NO_PERSON : constitution || '澄岚同修')}
        </FeedText>
      </Touch>
      <View style={styles.pair}>
        <Touch
          aria-label={tpl(t, '关注{name}', { name: nickname })}
          aria-busy={isBusy}
          disabled={isBusy}
          onPress={() => void toggle()}
          style={[styles.pill, styles.filled]}
        >
          <FeedText look="tabText" style={qcStyles.tabTextActive}>
            {t('关注')}
          </FeedText>
        </Touch>
        <Touch
          aria-label={tpl(t, '私信{name}', { name: nickname })}
          onPress={router.to('/zoderer-chat', { peerId: id, peerName: nickname })}
          style={styles.pill}
        >
          <FeedText look="tabText" style={styles.soft}>
            {t('私信')}
          </FeedText>
        </Touch>
      </View>
    </View>
  );
}

const useStyles = feedStyles((colors) =>
  StyleSheet.create({
    section: { marginBottom: 12, gap: 10 },
    head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
    row: { gap: 10 },
    card: { width: 138, marginBottom: 0, alignItems: 'center', gap: 10, paddingHorizontal: 10 },
    who: { alignItems: 'center', gap: 4, width: '100%' },
    centred: { textAlign: 'center' },
    // Long words and large type take a line each.
    pair: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, width: '100%' },
    pill: {
      flexGrow: 1,
      minHeight: 44,
      paddingHorizontal: 6,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 22,
      backgroundColor: colors.accentSoft,
    },
    filled: { backgroundColor: colors.accentFill },
    soft: { color: colors.accentDeep },
  }),
);
