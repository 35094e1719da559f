import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef, type RefObject, type ComponentRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { LongList } from '@/core/screen/lists/LongList';
import { useFollowedEnd } from '@/core/screen/lists/followedEnd';
import { scrollToEnd } from '@/core/screen/lists/keepEndInView';
import { useListPlace } from '@/core/screen/lists/useListPlace';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { CONTENT_MAX_W } from '@/core/theme/responsive';
import { WHITE } from '@/core/theme/tokens';

import type { ChatMessage } from '../conversation/chatMessage';
import type { ConversationState } from '../conversation/conversation';
import { isMadeHere } from '../conversation/messageIds';
import { tasksShown } from '../conversation/parallelTasks';
import { useConversation, useConversationState } from '../conversation/useConversation';
import { MessageRow } from '../rows/MessageRow';
import { StoredUnfinished } from '../rows/Unfinished';
import { VOICE_REPORT } from '../voice/diagnoseVoice';

/**
 * The conversation from its first word to the last, which stays in view while it is being said. What was loaded is
 * drawn as far as it is seen. What is said here stands below it in the ordinary flow: nothing has to be measured and
 * moved while an answer grows.
 */
export function MessageList() {
  const { palette, t } = useSettings();
  const conversation = useConversation();
  const list = useRef<FlashListRef<string>>(null);
  useListPlace(list);
  const latest = useRef<ComponentRef<typeof View>>(null);
  const { follows, follow, followed } = useFollowedEnd(list, latest);
  const loaded = useConversationState(
    useShallow(({ messages }) => idsOf(messages.slice(0, startOfNew(messages)))),
  );

  // Whoever says something wants to see it.
  const followNew = useEffectEvent(follow);
  useEffect(
    () =>
      conversation.subscribe((now, before) => {
        const newest = now.messages.at(-1)?.id;
        const hasSaid = now.messages.length > before.messages.length && lastOwn(now) !== lastOwn(before);
        // So does whoever has a voice looked into, however far up it stands.
        const isReport = !!newest && newest !== before.messages.at(-1)?.id && newest.startsWith(VOICE_REPORT);
        if (hasSaid || isReport || (now.answering && !before.answering)) followNew();
      }),
    [conversation],
  );

  return (
    <View style={styles.fill}>
      <LongList
        ref={list}
        data={loaded}
        keyExtractor={(id) => id}
        renderItem={renderMessage}
        ListFooterComponent={<SaidHere latest={latest} />}
        initialScrollIndex={loaded.length ? loaded.length - 1 : undefined}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        showsVerticalScrollIndicator={false}
        {...followed}
        contentContainerStyle={styles.content}
      />
      {!follows && (
        <Touch
          onPress={() => {
            follow();
            scrollToEnd(list, true);
          }}
          style={[styles.jump, { backgroundColor: palette.primary }]}
        >
          <Icon name="arrow-down" size={15} color={WHITE} />
          <Text size="detail" weight="600" style={styles.light}>
            {t('回到底部')}
          </Text>
        </Touch>
      )}
    </View>
  );
}

function SaidHere({ latest }: { latest: RefObject<ComponentRef<typeof View> | null> }) {
  const ids = useConversationState(
    useShallow(({ messages, tasks }) => {
      const besides = tasksShown({ tasks }).filter(({ status }) => status === 'done');
      return idsOf(messages.slice(startOfNew(messages))).filter(
        (id) => !besides.some((task) => task.id === id),
      );
    }),
  );
  // An answer that is being read stays where it is, whatever is asked beside it.
  const latestId = useConversationState(({ messages }) => messages.findLast(({ isBeside }) => !isBeside)?.id);
  return (
    <>
      {ids.map((id) => (
        <Column key={id} id={id} ref={id === latestId ? latest : undefined} />
      ))}
      <View style={styles.column}>
        <StoredUnfinished />
      </View>
    </>
  );
}

const lastOwn = ({ messages }: Pick<ConversationState, 'messages'>) =>
  messages.findLast((message) => message.role === 'user' && isMadeHere(message))?.id;

const idsOf = (messages: readonly ChatMessage[]) => messages.map(({ id }) => id);

function startOfNew(messages: readonly ChatMessage[]): number {
  const start = messages.findIndex(isMadeHere);
  return start < 0 ? messages.length : start;
}

/** A row that is used again for another message must not keep what the former was doing. */
const renderMessage = ({ item: id }: { item: string }) => <Column key={id} id={id} />;

const Column = ({ id, ref }: { id: string; ref?: RefObject<ComponentRef<typeof View> | null> }) => (
  <View ref={ref} style={styles.column}>
    <MessageRow id={id} />
  </View>
);

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { flexGrow: 1, justifyContent: 'flex-end', paddingTop: 12, paddingBottom: 8 },
  column: { width: '100%', maxWidth: CONTENT_MAX_W, alignSelf: 'center', paddingHorizontal: 13 },
  jump: {
    position: 'absolute',
    bottom: 14,
    alignSelf: 'center',
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 18,
    borderRadius: 22,
    boxShadow: '0 8px 24px rgba(60, 34, 140, 0.28)',
  },
  light: { color: WHITE },
});
