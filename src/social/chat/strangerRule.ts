import type { DmMessage } from '../messages/dmRecords';

const isLimitableText = ({ msgType }: DmMessage) => msgType === 'text' || msgType === 'emoji';

/**
 * Until the other side answers or the user follows them, one message of words is all. Notices that the app sends in
 * somebody's name are no answer.
 */
export function strangerRule(messages: readonly DmMessage[], myId: string, isFollowing: boolean) {
  const hasAnswered = messages.some(({ senderId, msgType }) => senderId !== myId && msgType !== 'system');
  const isLimited = !isFollowing && !hasAnswered;
  const first = messages.find((message) => message.senderId === myId && isLimitableText(message));
  /** The message that was all; while there is one, no other words are sent. */
  return { isLimited, onlyMessage: isLimited ? first : undefined };
}
