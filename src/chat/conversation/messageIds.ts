import type { ChatMessage } from './chatMessage';

let counter = 0;

/** An id for a message that is made on this device. */
export function nextMsgId(prefix: string): string {
  counter += 1;
  return `${prefix}-${Date.now()}-${counter}`;
}

/** A message that was loaded has the server's id for its own. */
export const isMadeHere = ({ id }: Pick<ChatMessage, 'id'>): boolean => !/^[0-9a-f-]{36}$/i.test(id);

/** What the server calls a message; none while it has not said so. */
export const serverIdOf = (message: Pick<ChatMessage, 'id' | 'serverId'>): string | undefined =>
  message.serverId ?? (isMadeHere(message) ? undefined : message.id);
