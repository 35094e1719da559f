import { StyleSheet, View } from 'react-native';

import { useSafeRouter } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { FAMILY_BOTH_WAYS } from '@/core/profiles/useConsultProfiles';
import { useResource } from '@/core/requests/useResource';
import { Icon } from '@/core/screen/Icon';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { useEvery } from '@/core/screen/presence/useEvery';
import { useIsSeen } from '@/core/screen/presence/useIsSeen';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { DM_CONVERSATIONS } from '@/social/feed/feedResources';

const LOOK_EVERY_MS = 20_000;

/** Which relatives have written, each a tap away: whoever wants a few big ways in does not look for it elsewhere. */
export function FamilyNews() {
  const { t, palette } = useSettings();
  const router = useSafeRouter();
  const relatives = useResource(FAMILY_BOTH_WAYS).data ?? [];
  const { data: conversations = [], reload } = useResource(DM_CONVERSATIONS);
  useEvery(LOOK_EVERY_MS, () => void reload(), useIsSeen());

  return conversations.map(({ peer, unread }) => {
    const relative = relatives.find(({ communityId }) => communityId === peer.id);
    if (!relative || !unread) return null;
    const name = relative.name || peer.nickname;
    return (
      <Touch
        key={peer.id}
        onPress={router.to('/zoderer-chat', { peerId: peer.id, peerName: name })}
        style={[styles.row, { backgroundColor: palette.card }]}
      >
        <Icon name="chatbubble-ellipses-outline" size={24} tone="primaryDeep" />
        <View style={styles.words}>
          <Text weight="700">{name}</Text>
          <Text>{t('有新消息')}</Text>
        </View>
        <CountBadge count={unread} />
      </Touch>
    );
  });
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 56, padding: 16, borderRadius: 22 },
  words: { flex: 1 },
});
