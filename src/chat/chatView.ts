import { createContext, use } from 'react';
import { createStore, useStore, type StoreApi } from 'zustand';

import type { HoldState } from '@/core/voice/HoldArea';
import type { SpokenMessage } from '@/core/voice/transcription';

import type { HealthNoteBlock } from './conversation/chatMessage';

/** What lies over the conversation; one thing at a time. */
export type ChatLayer =
  | { kind: 'photo'; uri: string }
  | { kind: 'message-menu'; messageId: string }
  | { kind: 'conversation-menu' }
  | { kind: 'text-settings' }
  | { kind: 'voice-settings' }
  | { kind: 'translation'; original: string; translated: string }
  | { kind: 'glossary'; text: string }
  | { kind: 'consult' }
  /** Tasks found in a text, to be put into the calendar. */
  | { kind: 'plan'; text: string }
  /** Words that sound like a note to oneself, and what the archive has taken of them. */
  | {
      kind: 'memo';
      text: string;
      /** Unless they were typed. */ spoken?: SpokenMessage;
      noted?: HealthNoteBlock;
    };

export const TEXT_SIZES = [13, 15, 17, 19] as const;

type ChatViewState = {
  textSize: (typeof TEXT_SIZES)[number];
  /** The answer whose plain text can be marked. */
  selectingId?: string;
  layer?: ChatLayer;
  isLayerOpen: boolean;
  /** A message that is being spoken. */
  recording: HoldState;
  /** A text that goes back into the field; a new object each time. */
  draft?: { text: string };
};

/** How one conversation is being looked at. Rows read of it only what concerns them. */
export type ChatView = StoreApi<ChatViewState> & { open: (layer: ChatLayer) => void; close: () => void };

export function createChatView(): ChatView {
  const store = createStore<ChatViewState>(() => ({ textSize: 15, isLayerOpen: false, recording: 'idle' }));
  return {
    ...store,
    open: (layer) => store.setState({ layer, isLayerOpen: true }),
    close: () => store.setState({ isLayerOpen: false }),
  };
}

const ChatViewContext = createContext<ChatView | null>(null);

export const ChatViewProvider = ChatViewContext.Provider;

export function useChatView(): ChatView {
  const view = use(ChatViewContext);
  if (!view) throw new Error('useChatView must be used within ChatViewProvider');
  return view;
}

export const useChatViewState = <T>(select: (state: ChatViewState) => T): T =>
  useStore(useChatView(), select);
