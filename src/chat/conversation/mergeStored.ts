import type { ChatMessage } from './chatMessage';
import { serverIdOf } from './messageIds';

type Merging = {
  list: readonly ChatMessage[];
  stored: readonly ChatMessage[];
  /** The stored messages are older than all that was said on this screen. */
  isOpening?: boolean;
};

/**
 * The conversation as the server keeps it, together with what this screen has and the server does not: a question on
 * its way, an answer that is still growing, a card. Each stays behind the message that it followed.
 */
export function mergeStored({ list, stored, isOpening }: Merging): readonly ChatMessage[] {
  const merged = [...stored];
  const named = new Set(list.map(serverIdOf));
  const isFree = (message: ChatMessage) => stored.includes(message) && !named.has(message.id);

  let next = isOpening ? merged.length : 0;
  for (const message of list) {
    const serverId = serverIdOf(message);
    const at = serverId
      ? merged.findIndex(({ id }) => id === serverId)
      : merged.findIndex((other, index) => index >= next && isFree(other) && isSame(message, other));
    if (at >= 0) {
      merged[at] = joined(message, merged[at]);
      next = at + 1;
    } else if (message.id !== serverId) {
      merged.splice(next, 0, message);
      next += 1;
    }
    // Else it came from the server and has been deleted there since.
  }
  const isUnchanged =
    merged.length === list.length && merged.every((message, index) => message === list[index]);
  return isUnchanged ? list : merged;
}

/** The same where only the end of the conversation was read: what stands before it stays. */
export function mergeEnd({ list, stored, isOpening }: Merging): readonly ChatMessage[] {
  const read = new Set(stored.map(({ id }) => id));
  const start = list.findIndex((message) => read.has(serverIdOf(message) ?? ''));
  const end = start < 0 ? [] : list.slice(start);
  const merged = mergeStored({ list: end, stored, isOpening });
  return merged === end ? list : [...list.slice(0, list.length - end.length), ...merged];
}

/** Whether a message that the server has not named yet is this stored one. Of an answer either may hold more. */
function isSame(message: ChatMessage, stored: ChatMessage): boolean {
  if (message.role !== stored.role) return false;
  if (message.quickFeatureId) return message.quickFeatureId === stored.quickFeatureId;
  if (message.planRun?.plan) {
    return JSON.stringify(message.planRun.plan) === JSON.stringify(stored.planRun?.plan);
  }
  if (!message.content || !stored.content) return false;
  if (message.role === 'user') return message.content === stored.content;
  return message.content.startsWith(stored.content) || stored.content.startsWith(message.content);
}

/** What was made here stays as it is, what was loaded is brought up to date; the same object when nothing changes. */
function joined(message: ChatMessage, stored: ChatMessage): ChatMessage {
  if (message.id !== stored.id) return message.serverId ? message : { ...message, serverId: stored.id };
  const isCurrent = Object.entries(stored).every(
    ([field, value]) => JSON.stringify(message[field as keyof ChatMessage]) === JSON.stringify(value),
  );
  return isCurrent ? message : { ...message, ...stored };
}
