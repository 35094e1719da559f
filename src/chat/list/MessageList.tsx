import { FlashList, type FlashListRef } from '@shopify/flash-list';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useShallow } from 'zustand/react/shallow';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { Icon } from '@/core/screen/Icon';
import { Text } from '@/core/screen/Text';
import { Touch } from '@/core/screen/Touch';
import { useListPlace } from '@/core/screen/useListPlace';
import { CONTENT_MAX_W } from '@/core/theme/responsive';

import type { ChatMessage } from '../conversation/chatMessage';
import { isMadeHere } from '../conversation/messageIds';
import { useConversation, useConversationState } from '../conversation/useConversation';
import { MessageRow } from '../rows/MessageRow';
import { StoredUnfinished } from '../rows/Unfinished';

import { scrollToEnd, useEndInView } from './keepEndInView';
import { followsAfter, positionOf, type ScrollPosition } from './scrollFollow';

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
  const position = useRef<ScrollPosition>({ offset: 0, visible: 0, content: 0 });
  const [follows, setFollows] = useState(true);
  const loaded = useConversationState(
    useShallow(({ messages }) => idsOf(messages.slice(0, startOfNew(messages)))),
  );

  const followScroll = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const now = positionOf(nativeEvent);
    setFollows(followsAfter(follows, position.current, now));
    position.current = now;
  };
  const endInView = useEndInView(list, follows);

  // Whoever says something wants to see it.
  useEffect(
    () =>
      conversation.subscribe((now, before) => {
        if (now.answering && !before.answering) setFollows(true);
      }),
    [conversation],
  );

  return (
    <View style={styles.fill}>
      <FlashList
        ref={list}
        data={loaded}
        keyExtractor={(id) => id}
        renderItem={renderMessage}
        ListFooterComponent={SaidHere}
        initialScrollIndex={loaded.length ? loaded.length - 1 : undefined}
        keyboardShouldPersistTaps="handled"
        keyboardDismissMode="interactive"
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={followScroll}
        {...endInView}
        contentContainerStyle={styles.content}
      />
      {!follows && (
        <Touch
          onPress={() => {
            setFollows(true);
            scrollToEnd(list, true);
          }}
          style={[styles.jump, { backgroundColor: palette.primary }]}
        >
          <Icon name="arrow-down" size={15} color="#FFFFFF" />
          <Text size={13} weight="600" style={styles.light}>
            {t('回到底部')}
          </Text>
        </Touch>
      )}
    </View>
  );
}

function SaidHere() {
  const ids = useConversationState(useShallow(({ messages }) => idsOf(messages.slice(startOfNew(messages)))));
  return (
    <>
      {ids.map((id) => (
        <Column key={id} id={id} />
      ))}
      <View style={styles.column}>
        <StoredUnfinished />
      </View>
    </>
  );
}

const idsOf = (messages: readonly ChatMessage[]) => messages.map(({ id }) => id);

function startOfNew(messages: readonly ChatMessage[]): number {
  const start = messages.findIndex(isMadeHere);
  return start < 0 ? messages.length : start;
}

/** A row that is used again for another message must not keep what the former was doing. */
const renderMessage = ({ item: id }: { item: string }) => <Column key={id} id={id} />;

const Column = ({ id }: { id: string }) => (
  <View style={styles.column}>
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
  light: { color: '#FFFFFF' },
});
