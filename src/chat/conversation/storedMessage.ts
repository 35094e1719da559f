import type { ChatMessage, ChatMessageType, RichBlock } from './chatMessage';
import { inquirySummaryOf } from './inquirySummary';
import { quickFeatureNamed } from './quickFeatures';

/** A message as the server keeps it. */
export type StoredChatMessage = {
  id: string;
  role: 'user' | 'assistant';
  content: string;
  msg_type?: ChatMessageType | (string & {}) | null;
  audio_url?: string | null;
  /** Milliseconds. */
  audio_duration?: number | null;
  file_url?: string | null;
  file_name?: string | null;
  file_size?: number | null;
  file_mime?: string | null;
  image_url?: string | null;
  image_is_human?: boolean | null;
  blocks?: readonly RichBlock[] | null;
  created_at?: string;
};

/** Kinds that a stored message can have; any other is read as text. */
const STORED_TYPES: readonly unknown[] = [
  'voice',
  'file',
  'image',
  'quick-feature',
  'inquiry-report',
  'plan-run',
];

export function messageOfStored(stored: StoredChatMessage): ChatMessage {
  const msgType = STORED_TYPES.includes(stored.msg_type) ? (stored.msg_type as ChatMessageType) : 'text';
  return {
    id: stored.id,
    role: stored.role,
    content: stored.content ?? '',
    msgType,
    ...present({
      audioUrl: stored.audio_url,
      audioDuration: stored.audio_duration,
      fileUrl: stored.file_url,
      fileName: stored.file_name,
      fileSize: stored.file_size,
      fileMime: stored.file_mime,
      imageUrl: stored.image_url,
      isHuman: !!stored.image_is_human || undefined,
      blocks: stored.blocks?.length ? stored.blocks : undefined,
    }),
    ...(msgType === 'quick-feature' && cardNamed(stored.content)),
    ...(msgType === 'inquiry-report' && reportIn(stored.blocks?.[0])),
    ...(msgType === 'plan-run' && planIn(stored.blocks?.[0])),
  };
}

/** A feature's card has no words; a name that nothing has any more stays a text. */
function cardNamed(title: string): Partial<ChatMessage> {
  const quickFeatureId = quickFeatureNamed(title);
  return quickFeatureId ? { quickFeatureId, content: '' } : {};
}

function reportIn(block: RichBlock | undefined): Partial<ChatMessage> {
  if (block?.type !== 'inquiry-report' || !block.report) return {};
  return {
    inquiryReportId: block.reportId ?? '',
    inquiryReport: inquirySummaryOf(block.report, block.constitution),
  };
}

/** A plan's card has no words either. */
function planIn(block: RichBlock | undefined): Partial<ChatMessage> {
  if (block?.type !== 'plan-run' || !block.run?.plan) return {};
  const { stages = [], plan, planId } = block.run;
  return { planRun: { stages, plan, planId, logs: [], percent: 100 }, content: '' };
}

type Present<T> = { [K in keyof T]?: NonNullable<T[K]> };

/** The fields that hold something. */
const present = <T extends object>(fields: T) =>
  Object.fromEntries(
    Object.entries(fields).filter(([, value]) => value !== null && value !== undefined),
  ) as Present<T>;
