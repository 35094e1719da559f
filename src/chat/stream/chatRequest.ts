import { zh } from '@/i18n/zh';

import type { RichBlock } from '../conversation/chatMessage';
import type { Attached } from '../conversation/question';

/** What the conversation asks of POST /chat, whose reply is a stream of `ChatStreamFrame`. */
export type ChatStreamRequest = {
  messages: readonly ChatRequestMessage[];
  /** "none" asks for an answer without personal data, "本人" for one about the user, any other name for a relative. */
  profile: string;
  conversationId?: string;
  lang: string;
  aiSystemHint: string;
  /** Up to three further pictures that the answer is to consider. */
  extraImageKeys?: readonly string[];
  /** The server keeps no message of the user for this request. */
  skipUserPersist?: true;
  /** The text of the attached file. */
  fileContext?: string;
};

export type ChatRequestMessage = {
  role: 'system' | 'user' | 'assistant';
  content: string;
} & Partial<Attached>;

/** Asks for the rest of an answer that broke off; in the language of the request. */
export const GO_ON = zh('请接着上文断点继续输出剩余内容，不要重复已输出内容，直至全部输出完整。');

/** The data of one event, besides the closing "[DONE]" and raw text: one of these at a time. */
export type ChatStreamFrame =
  | { conversationId: string; userMessageId?: string }
  | { assistantMessageId: string }
  | { generatingBlocks: true }
  | { blocks: readonly RichBlock[] }
  | { content: string };
