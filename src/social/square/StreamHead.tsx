import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { SideRow } from '@/core/screen/lists/SideRow';
import { Touch } from '@/core/screen/Touch';
import { useAuth } from '@/core/session/AuthProvider';

import type { PlaceNames, ZodererIdentity } from '../feed/feedRecords';
import { TOPICS } from '../feed/feedResources';
import { FeedChip } from '../look/FeedChip';
import { FeedText } from '../look/FeedLook';
import { useQcStyles } from '../look/feedColors';

import { MarkCard } from './MarkCard';
import { PlaceCard, type PlaceScope } from './PlaceCard';
import { STREAM_KEYS, STREAMS, type Stream } from './streams';
import { SuggestedPeers } from './SuggestedPeers';

type StreamHeadProps = {
  stream: Stream;
  onStream: (stream: Stream) => void;
  topic?: string;
  onTopic: (topic?: string) => void;
  place: PlaceNames | null;
  scope: PlaceScope;
  onScope: (scope: PlaceScope) => void;
  onFindPlace: () => void;
  me: ZodererIdentity;
  /** The place that a check-in bears. */
  reach: PlaceNames | null;
  isOffline: boolean;
};

/** The choice of a stream, and what belongs to it above its posts. */
export function StreamHead(props: StreamHeadProps) {
  const qcStyles = useQcStyles();
  const { stream, onStream, topic, onTopic, place, scope, onScope, onFindPlace, me, reach, isOffline } =
    props;
  const { t } = useSettings();
  const { isAuthenticated } = useAuth();
  return (
    <View style={styles.head}>
      <SideRow role="tablist" padding={16} style={styles.chips} contentContainerStyle={qcStyles.tabRow}>
        {STREAM_KEYS.map((key) => (
          <FeedChip
            key={key}
            role="tab"
            aria-selected={key === stream}
            isOn={key === stream}
            icon={key === 'place' ? 'location-outline' : undefined}
            label={(key === 'place' && place?.town) || t(STREAMS[key])}
            onPress={() => onStream(key)}
          />
        ))}
      </SideRow>
      {stream === 'place' && (
        <PlaceCard place={place} scope={scope} onScope={onScope} onRefresh={onFindPlace} />
      )}
      {stream === 'mark' && <MarkCard me={me} place={reach} />}
      {stream === 'recommend' && <SuggestedPeers />}
      {stream === 'topic' && <TopicChips chosen={topic} onChoose={onTopic} />}
      {!isAuthenticated && <SignInBanner />}
      {isOffline && (
        <View style={styles.offline}>
          <Icon name="cloud-offline-outline" size={15} tone="dim" />
          <FeedText look="metaText" style={styles.fill}>
            {t('云端社区未连接，当前展示本地数据')}
          </FeedText>
        </View>
      )}
    </View>
  );
}

function TopicChips({ chosen, onChoose }: { chosen?: string; onChoose: (topic?: string) => void }) {
  const { data: topics = [] } = useResource(TOPICS);
  return (
    <SideRow padding={16} contentContainerStyle={styles.topics}>
      {topics.map(({ id, name, postCount }) => (
        <FeedChip
          key={id}
          aria-pressed={name === chosen}
          isOn={name === chosen}
          label={postCount > 0 ? `${name} ${postCount}` : name}
          onPress={() => onChoose(name === chosen ? undefined : name)}
        />
      ))}
    </SideRow>
  );
}

function SignInBanner() {
  const qcStyles = useQcStyles();
  const { t } = useSettings();
  const router = useSafeRouter();
  return (
    <Touch onPress={router.to('/login')} style={[qcStyles.card, styles.banner]}>
      <Icon name="log-in-outline" size={20} tone="primaryDeep" />
      <FeedText look="actionText" style={styles.fill}>
        {t('登录后可发布动态、点赞评论与关注同修；未登录仅可浏览')}
      </FeedText>
      <Icon name="chevron-forward" size={16} tone="dim" />
    </Touch>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  head: { paddingHorizontal: 5 },
  chips: { marginBottom: 6 },
  topics: { gap: 6, paddingBottom: 8 },
  banner: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  offline: { flexDirection: 'row', alignItems: 'center', gap: 6, paddingBottom: 10 },
});
