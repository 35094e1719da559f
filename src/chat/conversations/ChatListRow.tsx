import { StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { CountBadge } from '@/core/screen/CountBadge';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { ownWords } from '@/i18n/ownWords';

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
      <View style={[styles.avatar, { backgroundColor: isMirror ? palette.primary : palette.primaryLight }]}>
        {isMirror ? (
          <Icon name="sparkles" size={22} color="#FFFFFF" />
        ) : avatar ? (
          <Text size={18} weight="700" tone="primary">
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
            {ownWords(t, title)}
          </Text>
          <Text size={12} tone="dim">
            {lastTime}
          </Text>
        </View>
        <Text size={13} tone="sub" numberOfLines={1}>
          {lastMessage}
        </Text>
      </View>
    </Touch>
  );
}

const styles = StyleSheet.create({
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
