/** What a conversation tells the screen. */
export type VirozaRtEvent =
  | { type: 'state'; state: 'connecting' | 'listening' | 'thinking' | 'speaking' }
  /** An assistant's line grows until it is final. */
  | { type: 'caption'; role: 'user' | 'assistant'; text: string; final: boolean }
  | { type: 'interrupted' }
  | { type: 'remote-stream'; stream: MediaStream }
  /** The conversation goes on by turns, in text and pictures. */
  | { type: 'fallback'; reason: string; to: 'turnbased' }
  | { type: 'closed'; reason: string; durationMs: number; turns: number; reportUrl: string | null }
  /** What is left of the user's time, and whatever else the service says about it. */
  | { type: 'quota'; remainPct: number; warn: boolean; [more: string]: unknown }
  | { type: 'error'; code: string; msg: string };
