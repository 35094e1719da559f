import { isMissing } from '@/core/requests/callServer';

import type { Conversation } from './conversation';
import { fetchMessages, type Reading } from './conversationApi';
import { mergeEnd, mergeStored } from './mergeStored';
import { serverIdOf } from './messageIds';
import { messageOfStored } from './storedMessage';

/** Brings what the server keeps of the conversation: at first all of it, later what has been added elsewhere. */
export async function mergeHistory(conversation: Conversation, reading: Reading): Promise<void> {
  const isKnown = (messageId: string) => {
    const { cleared, messages } = conversation.getState();
    return [...cleared, ...messages].some((message) => serverIdOf(message) === messageId);
  };
  const read = await fetchMessages(reading, isKnown);
  if (reading.signal?.aborted) return;
  const stored = read.messages.map(messageOfStored);
  const merge = read.isWhole ? mergeStored : mergeEnd;
  conversation.setState(({ id, cleared, messages, history }) => {
    const list = cleared.length ? [...cleared, ...messages] : messages;
    const merged = merge({ list, stored, isOpening: history !== 'here' });
    const unseen = merged.findLastIndex((message) => cleared.some((other) => other.id === message.id)) + 1;
    return {
      id: id ?? reading.id,
      cleared: merged.slice(0, unseen),
      messages: unseen ? merged.slice(unseen) : merged,
      history: 'here',
    };
  });
}

/** The same for a screen, which shows what has come of it. */
export async function readHistory(conversation: Conversation, reading: Reading): Promise<void> {
  try {
    await mergeHistory(conversation, reading);
  } catch (error) {
    if (reading.signal?.aborted) return;
    if (isMissing(error)) return forgetServerCopy(conversation);
    // What is here stays, and the next reading brings the rest.
    if (conversation.getState().history === 'here') return;
    console.error('load conversation messages error:', error);
    conversation.setState({ history: 'missing' });
  }
}

/** It was deleted: what is asked here from now on begins another one. */
const forgetServerCopy = (conversation: Conversation) =>
  conversation.setState(({ messages }) => ({ id: undefined, history: messages.length ? 'here' : 'gone' }));

const FIRST_LOOK_MS = 1200;
const LOOK_EVERY_MS = 4000;

/** Shows what is said before the mirror while this conversation is open. Returns what ends it. */
export function followMirror(conversation: Conversation, id: string): () => void {
  const following = new AbortController();
  const { signal } = following;
  let wait: ReturnType<typeof setTimeout>;
  const look = async () => {
    await readHistory(conversation, { id, signal });
    if (!signal.aborted) wait = setTimeout(look, LOOK_EVERY_MS);
  };
  wait = setTimeout(look, FIRST_LOOK_MS);
  return () => {
    clearTimeout(wait);
    following.abort();
  };
}
