import type { VirozaRtEvent } from './virozaRtEvent';

export type RealtimeStage = 'connecting' | 'listening' | 'thinking' | 'speaking' | 'closed';

export interface CaptionLine {
  id: number;
  role: 'user' | 'assistant';
  text: string;
}

/** What the screen shows of a conversation. */
export interface ConversationView {
  stage: RealtimeStage;
  captions: readonly CaptionLine[];
  remote?: MediaStream;
  quota?: { remainPct: number; warn: boolean };
  hasCamera: boolean;
  /** Said once and taken back by itself. */
  notice?: string;
  recordUrl?: string;
  /** Why there is no conversation. */
  failure?: string;
}

export const BEFORE: ConversationView = { stage: 'connecting', captions: [], hasCamera: true };

const MOST_CAPTIONS = 4;

export type ViewChange = VirozaRtEvent | { type: 'notice-read' } | { type: 'failed'; message: string };

export function afterChange(view: ConversationView, change: ViewChange): ConversationView {
  switch (change.type) {
    case 'state':
      return { ...view, stage: change.state };
    case 'interrupted':
      return { ...view, stage: 'listening' };
    case 'caption':
      return { ...view, captions: withCaption(view.captions, change) };
    case 'remote-stream':
      return { ...view, remote: change.stream };
    case 'quota':
      return { ...view, quota: change };
    case 'closed':
      return { ...view, stage: 'closed', recordUrl: change.reportUrl ?? undefined };
    case 'error':
      if (change.code === 'VIDEO_UNAVAILABLE') return { ...view, hasCamera: false, notice: change.msg };
      if (change.code === 'MEDIA_DENIED' || change.code === 'NOT_READY')
        return { ...view, failure: change.msg };
      return view;
    case 'notice-read':
      return { ...view, notice: undefined };
    case 'failed':
      return { ...view, stage: 'closed', failure: change.message };
    case 'fallback':
      return view;
  }
}

type Caption = Extract<VirozaRtEvent, { type: 'caption' }>;

/** A line grows in its place until it is final; what is said after it stands below. */
function withCaption(lines: readonly CaptionLine[], { role, text, final }: Caption): readonly CaptionLine[] {
  const last = lines.at(-1);
  if (last?.role === role && (!final || last.text === text))
    return [...lines.slice(0, -1), { ...last, text }];
  return [...lines, { id: (last?.id ?? 0) + 1, role, text }].slice(-MOST_CAPTIONS);
}
