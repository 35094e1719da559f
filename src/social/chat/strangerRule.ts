import type { DmMessage } from '../messages/dmRecords';

const isLimitableText = ({ msgType }: DmMessage) => msgType === 'text' || msgType === 'emoji';

/**
 * Until the other side answers or the user is close to them, one message of words is all; nobody is taken for a stranger
 * while that is unknown. Notices that the app sends in somebody's name are no answer.
 */
export function strangerRule(messages: readonly DmMessage[], peerId: string, isClose?: boolean) {
  const hasAnswered = messages.some(({ senderId, msgType }) => senderId === peerId && msgType !== 'system');
  const isLimited = isClose === false && !hasAnswered;
  const first = messages.find((message) => message.senderId !== peerId && isLimitableText(message));
  /** The message that was all; while there is one, no other words are sent. */
  return { isLimited, onlyMessage: isLimited ? first : undefined };
}
