import { createStore, type StoreApi } from 'zustand/vanilla';

import type { ChatMessage } from './chatMessage';

/** A question that background agents work on while an answer runs. */
export type ParallelTask = {
  /** Their answer has the same id in the list, which leaves it out as long as it stands here. */
  id: string;
  question: string;
  status: 'running' | 'done' | 'error';
  /** What came out of it, or why nothing did. */
  summary?: string;
  agents?: readonly { name: string; content: string }[];
  elapsedMs?: number;
};

/** Who is asking, and about whom: part of every request. */
export type Asker = {
  /** The access token that the screen goes by; none when nobody is signed in. */
  token?: string;
  /** "none", "本人" or the name of a relative. */
  profile: string;
};

export type ConversationState = {
  /** The server's name for the conversation, once it keeps something of it. */
  id?: string;
  /** Something is on its way to the server that will open the conversation there. */
  isOpening?: boolean;
  messages: readonly ChatMessage[];
  /** What the screen was cleared of. The server still has it, and whoever reads there again does not see it. */
  cleared: readonly ChatMessage[];
  /** The answer that is being given. */
  answering?: { id: string; end: AbortController };
  /** The server has taken something that was said here; a new object each time. */
  kept?: { id: string };
  /** The stored messages: still to come, in the list (if there are any), out of reach, or deleted. */
  history: 'awaited' | 'here' | 'missing' | 'gone';
  asker: Asker;
  /** Questions that were asked while the latest answer ran, in the order of their start. */
  tasks: readonly ParallelTask[];
  /** The mirror answers in place of the assistant. */
  isMirror: boolean;
  isMirrorReplying: boolean;
  /** Takes what the user types, in place of the assistant: an interview that has asked something. */
  interviewer?: (answer: string) => void;
};

export type Conversation = StoreApi<ConversationState> & {
  add: (...messages: ChatMessage[]) => void;
  /** In the place of the message of that id, if there is one; else at the end. */
  put: (message: ChatMessage) => void;
  /** A message that is gone stays gone. */
  patch: (
    id: string,
    change: Partial<ChatMessage> | ((message: ChatMessage) => Partial<ChatMessage>),
  ) => void;
  remove: (id: string) => void;
  /** Notes what the server calls a message that was made here. */
  nameMessage: (id: string | undefined, serverId: string | undefined) => void;
  /** What was found beside an answer takes its place in the list. */
  putTasksAway: () => void;
  /** The list as a whole, for changes that a patch cannot say. */
  rewrite: (change: (messages: readonly ChatMessage[]) => readonly ChatMessage[]) => void;
};

/** One conversation with the assistant. It lives outside React: an answer goes on while its screen draws. */
export function createConversation(start: { id?: string; profile?: string } = {}): Conversation {
  const { id, profile = '本人' } = start;
  const store = createStore<ConversationState>(() => ({
    id,
    messages: [],
    cleared: [],
    history: id ? 'awaited' : 'here',
    asker: { profile },
    tasks: [],
    isMirror: false,
    isMirrorReplying: false,
  }));
  const rewrite: Conversation['rewrite'] = (change) =>
    store.setState(({ messages }) => ({ messages: change(messages) }));

  return {
    ...store,
    rewrite,
    add: (...added) => rewrite((messages) => [...messages, ...added]),
    put: (put) =>
      rewrite((messages) =>
        messages.some(({ id }) => id === put.id)
          ? messages.map((message) => (message.id === put.id ? put : message))
          : [...messages, put],
      ),
    patch: (id, change) =>
      rewrite((messages) =>
        messages.map((message) =>
          message.id === id
            ? { ...message, ...(typeof change === 'function' ? change(message) : change) }
            : message,
        ),
      ),
    putTasksAway: () =>
      store.setState(({ tasks }) => ({ tasks: tasks.filter(({ status }) => status === 'running') })),
    remove: (id) => rewrite((messages) => messages.filter((message) => message.id !== id)),
    nameMessage: (id, serverId) => {
      // Only what is stored anew is named: the rest of an answer leaves its question's name as it is.
      if (!serverId) return;
      rewrite((messages) =>
        messages
          // It may have been loaded in the meantime, or be a stored one that has gone on.
          .filter((message) => message.id !== serverId || message.id === id)
          .map((message) => (message.id === id ? { ...message, serverId } : message)),
      );
    },
  };
}
