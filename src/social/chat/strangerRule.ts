import type { DmMessage } from '../messages/dmRecords';
import { RINGING, type Tie } from '../people/ties';

const isWords = ({ msgType }: DmMessage) => msgType === 'text' || msgType === 'emoji';

/** What a device sends by itself: notices, and how a call came out. */
const isSent = ({ msgType }: DmMessage) => msgType !== 'system' && msgType !== 'call';

/**
 * To a stranger one message of words is all until they answer, as the service has it; nobody is taken for one while it has
 * not said so.
 */
export function strangerRule(messages: readonly DmMessage[], peerId: string, tie?: Tie) {
  const hasAnswered = messages.some((message) => message.senderId === peerId && isSent(message));
  const isLimited = tie === 'stranger' && !hasAnswered;
  const first = messages.find((message) => message.senderId !== peerId && isWords(message));
  return {
    /** An answer opens messages, not calls. */
    mayCall: !!tie && RINGING.includes(tie),
    isLimited,
    /** The message that was all; while there is one, no other words are sent. */
    onlyMessage: isLimited ? first : undefined,
  };
}
