import { fetch } from 'expo/fetch';

export interface SseHandlers {
  /** Receives the data text of one event. */
  onMessage: (data: string) => void;
  onDone?: () => void;
  onError?: (error: Error) => void;
}

export interface SseRequest {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
  signal?: AbortSignal;
}

/**
 * Reads a stream of server-sent events as it arrives and resolves when it is over. Ends in exactly one of `onDone`,
 * `onError` or, after an abort, silence.
 */
export async function openSseStream(url: string, request: SseRequest, handlers: SseHandlers): Promise<void> {
  const { method = 'POST', headers, body, signal } = request;
  const deliver = (data: string) => {
    signal?.throwIfAborted();
    handlers.onMessage(data);
  };
  let reader: ReadableStreamDefaultReader<Uint8Array> | undefined;
  try {
    const response = await fetch(url, { method, headers, body, signal });
    reader = response.body?.getReader();
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    if (!reader) throw new Error('响应不含可读流');

    const decoder = new TextDecoder();
    let buffer = '';
    let isOver = false;
    while (!isOver) {
      const { done, value } = await reader.read();
      buffer = drainFrames(buffer + decoder.decode(value, { stream: !done }), deliver);
      isOver = done;
    }
    // The last event needs no blank line behind it.
    deliverFrame(buffer, deliver);
    signal?.throwIfAborted();
    handlers.onDone?.();
  } catch (error) {
    if (signal?.aborted || isAbortError(error)) return;
    handlers.onError?.(error instanceof Error ? error : new Error(String(error)));
  } finally {
    // A stream that has ended or failed may refuse; it is closed either way.
    reader?.cancel().catch(() => {});
  }
}

/** Delivers every complete event of `buffer` and returns the unfinished rest. */
export function drainFrames(buffer: string, onFrame: (data: string) => void): string {
  const frames = buffer.split(/\r?\n\r?\n/);
  const rest = frames.pop() ?? '';
  for (const frame of frames) deliverFrame(frame, onFrame);
  return rest;
}

function deliverFrame(frame: string, onFrame: (data: string) => void) {
  const data = parseFrame(frame);
  if (data !== undefined) onFrame(data);
}

/** The data text of one event; comments and other fields have none. */
export function parseFrame(frame: string): string | undefined {
  const lines = frame.split(/\r?\n/).filter((line) => line.startsWith('data:'));
  if (!lines.length) return undefined;
  return lines.map((line) => line.slice('data:'.length).replace(/^ /, '')).join('\n');
}

export function isAbortError(error: unknown): boolean {
  const { name, message } = (error ?? {}) as { name?: unknown; message?: unknown };
  return name === 'AbortError' || /abort|cancel/i.test(String(message ?? error));
}
