import type { FlashListRef } from '@shopify/flash-list';
import { useEffect, useEffectEvent, useRef } from 'react';

import { LongList } from '@/core/screen/lists/LongList';
import { useFollowedEnd } from '@/core/screen/lists/followedEnd';
import { useListPlace } from '@/core/screen/lists/useListPlace';
import { useResponsive } from '@/core/theme/responsive';

import type { DmMessage } from '../messages/dmRecords';

import { MessageBubble, type MessageBubbleProps } from './MessageBubble';

const PAUSE_MS = 5 * 60_000;

type DmListProps = Pick<MessageBubbleProps, 'peerName' | 'onImagePress' | 'onFilePress' | 'onLongPress'> & {
  messages: readonly DmMessage[];
  peerId: string;
  /** The one message that may be sent to a stranger. */
  onlyMessage?: DmMessage;
};

/** What two people have said, the newest below: whoever looks at it goes on seeing it. */
export function DmList({ messages, peerId, onlyMessage, ...bubble }: DmListProps) {
  const { gutter } = useResponsive();
  const list = useRef<FlashListRef<DmMessage>>(null);
  useListPlace(list);
  const { follow, followed } = useFollowedEnd(list);

  const newest = messages[messages.length - 1];
  const isMine = ({ senderId }: DmMessage) => senderId !== peerId;
  const followOwn = useEffectEvent(() => {
    if (isMine(newest)) follow();
  });
  useEffect(() => followOwn(), [newest.id]);

  return (
    <LongList
      ref={list}
      data={messages}
      keyExtractor={({ id }) => id}
      initialScrollIndex={messages.length - 1}
      // In a browser every scroll counts as a drag, also the one to what was just sent: the field would lose the focus.
      keyboardDismissMode="interactive"
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingHorizontal: gutter + 14, paddingVertical: 12 }}
      extraData={[onlyMessage, bubble.peerName]}
      {...followed}
      renderItem={({ item: msg, index }) => {
        const before: DmMessage | undefined = messages[index - 1];
        return (
          <MessageBubble
            {...bubble}
            msg={msg}
            mine={isMine(msg)}
            showAvatar={before?.senderId !== msg.senderId}
            showTimeDivider={!before || msg.createdAt - before.createdAt > PAUSE_MS}
            strangerHint={msg === onlyMessage}
          />
        );
      }}
    />
  );
}
