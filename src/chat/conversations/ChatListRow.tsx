import { StyleSheet, View } from 'react-native';

import { useVirozaCall } from '@/calls/mirror/virozaCall';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { CountBadge } from '@/core/screen/marks/CountBadge';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { hexToRgba } from '@/core/theme/skins';
import { WHITE } from '@/core/theme/tokens';

import type { ChatListEntry } from './chatListApi';

type ChatListRowProps = {
  entry: ChatListEntry;
  isMirror: boolean;
  onPress: () => void;
  onLongPress: () => void;
};

export function ChatListRow({ entry, isMirror, ...presses }: ChatListRowProps) {
  const { palette, t } = useSettings();
  const { title, avatar, unread, lastTime, lastMessage } = entry;
  return (
    <Touch {...presses} style={[styles.row, { backgroundColor: palette.card, borderColor: palette.border }]}>
      <View
        aria-hidden
        style={[styles.avatar, { backgroundColor: isMirror ? palette.primary : palette.primaryLight }]}
      >
        {isMirror ? (
          <Icon name="sparkles" size={22} color={WHITE} />
        ) : avatar ? (
          <Text size="heading" weight="700" tone="primary">
            {[...title][0]}
          </Text>
        ) : (
          <Icon name="chatbubble-ellipses-outline" size={22} tone="primary" />
        )}
        {unread > 0 && <CountBadge count={unread} style={styles.unread} />}
      </View>
      <View style={styles.words}>
        <View style={styles.line}>
          <Text weight="600" numberOfLines={1} style={styles.title}>
            {t(title)}
          </Text>
          {isMirror && <LiveBadge />}
          <Text size="note" tone="sub">
            {lastTime}
          </Text>
        </View>
        <Text size="detail" tone="sub" numberOfLines={1}>
          {lastMessage}
        </Text>
      </View>
    </Touch>
  );
}

/** The mirror is being talked with right now. */
function LiveBadge() {
  const { palette, t } = useSettings();
  const isLive = useVirozaCall(({ phase }) => phase !== 'off');
  if (!isLive) return null;
  return (
    <View style={[styles.live, { backgroundColor: hexToRgba(palette.safe, 0.14) }]}>
      <View style={[styles.dot, { backgroundColor: palette.safe }]} />
      <Text size="mark" tone="safe">
        {t('通话中')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  live: { flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8, borderRadius: 10 },
  dot: { width: 6, height: 6, borderRadius: 3 },
  row: {
    width: '92%',
    maxWidth: CONTENT_MAX_W - 26,
    alignSelf: 'center',
    minHeight: 76,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 14,
    marginBottom: 10,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
  },
  avatar: { width: 48, height: 48, borderRadius: 24, alignItems: 'center', justifyContent: 'center' },
  unread: { position: 'absolute', top: -4, end: -6 },
  words: { flex: 1, gap: 3 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flex: 1 },
});
