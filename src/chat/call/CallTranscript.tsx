import { useRef, type ComponentRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { followsAfter, positionOf, type ScrollPosition } from '@/core/screen/lists/followedEnd';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';

import type { ChatMessage } from '../conversation/chatMessage';
import { toggleFavorite } from '../conversation/reactions';
import { useConversation, useConversationState } from '../conversation/useConversation';

/** So much room is left above the latest words. */
const ABOVE = 8;

/** What was said so far. It stays at the latest words, with their beginning, unless the user reads further up. */
export function CallTranscript() {
  const { palette } = useSettings();
  const messages = useConversationState((conversation) => conversation.messages);
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null);
  const follows = useRef(true);
  const position = useRef<ScrollPosition>({ offset: 0, visible: 0, content: 0 });
  const room = useRef({ panel: 0, content: 0, latest: 0 });
  const measured = (change: Partial<typeof room.current>) => {
    const { panel, content, latest } = Object.assign(room.current, change);
    if (follows.current) scroller.current?.scrollTo({ y: Math.max(0, Math.min(content - panel, latest)) });
  };
  // An empty card would look like something missing.
  if (!messages.length) return null;
  return (
    <ScrollView
      ref={scroller}
      scrollEventThrottle={32}
      onScroll={({ nativeEvent }) => {
        const now = positionOf(nativeEvent);
        follows.current = followsAfter(follows.current, position.current, now);
        position.current = now;
      }}
      onLayout={({ nativeEvent }) => measured({ panel: nativeEvent.layout.height })}
      onContentSizeChange={(_, content) => measured({ content })}
      style={[styles.panel, { backgroundColor: palette.card, borderColor: palette.border }]}
      contentContainerStyle={styles.lines}
    >
      {messages.map((message) => (
        <View
          key={message.id}
          onLayout={({ nativeEvent }) =>
            message === messages.at(-1) && measured({ latest: nativeEvent.layout.y - ABOVE })
          }
        >
          <Line message={message} />
        </View>
      ))}
    </ScrollView>
  );
}

function Line({ message }: { message: ChatMessage }) {
  const { palette, t } = useSettings();
  const isUser = message.role === 'user';
  return (
    <View style={[styles.line, isUser && styles.own]}>
      <Text size="mark" weight="600" tone={isUser ? 'sub' : 'primaryDeep'}>
        {t(isUser ? '我' : '澄岚')}
      </Text>
      <View style={[styles.said, isUser && { backgroundColor: palette.primaryLight, ...styles.bubble }]}>
        <Text>{message.content || '…'}</Text>
      </View>
      {!isUser && !!message.content && <Bookmark message={message} />}
    </View>
  );
}

function Bookmark({ message }: { message: ChatMessage }) {
  const { t } = useSettings();
  const conversation = useConversation();
  const tone = message.favorited ? 'primary' : 'dim';
  return (
    <Touch
      aria-pressed={!!message.favorited}
      onPress={() => void toggleFavorite(conversation, message)}
      style={styles.bookmark}
    >
      <Icon name={message.favorited ? 'bookmark' : 'bookmark-outline'} size={14} tone={tone} />
      <Text size="note" tone={tone}>
        {t(message.favorited ? '已收藏' : '收藏')}
      </Text>
    </Touch>
  );
}

const styles = StyleSheet.create({
  panel: { flex: 1, borderRadius: 24, borderWidth: StyleSheet.hairlineWidth },
  lines: { gap: 12, padding: 16 },
  line: { alignItems: 'flex-start', gap: 2 },
  own: { alignItems: 'flex-end' },
  said: { maxWidth: '92%' },
  bubble: { paddingVertical: 6, paddingHorizontal: 12, borderRadius: 16, borderTopEndRadius: 4 },
  bookmark: {
    minWidth: 44,
    minHeight: 44,
    marginVertical: -8,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
  },
});
