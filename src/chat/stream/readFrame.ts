import type { RichBlock } from '../conversation/chatMessage';

/** What one event of the answer stream says. */
export type StreamNews =
  | { kind: 'stored'; conversationId: string; userMessageId?: string }
  | { kind: 'answer-stored'; assistantMessageId: string }
  | { kind: 'blocks-announced' }
  | { kind: 'blocks'; blocks: readonly RichBlock[] }
  | { kind: 'text'; text: string }
  | { kind: 'nothing' };

/** Reads the data of one event. Of several things in it only the first counts; what is no JSON is the answer's text. */
export function readFrame(data: string): StreamNews {
  let frame: unknown;
  try {
    frame = JSON.parse(data);
  } catch {
    return { kind: 'text', text: data };
  }
  const fields = (frame ?? {}) as Record<string, unknown>;
  const { conversationId, userMessageId, assistantMessageId, generatingBlocks, blocks, content } = fields;
  if (isText(conversationId)) {
    return {
      kind: 'stored',
      conversationId,
      userMessageId: isText(userMessageId) ? userMessageId : undefined,
    };
  }
  if (isText(assistantMessageId)) return { kind: 'answer-stored', assistantMessageId };
  if (generatingBlocks === true) return { kind: 'blocks-announced' };
  if (Array.isArray(blocks)) return { kind: 'blocks', blocks };
  if (isText(content)) return { kind: 'text', text: content };
  return { kind: 'nothing' };
}

const isText = (value: unknown): value is string => typeof value === 'string' && value !== '';
