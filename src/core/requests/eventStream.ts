import { fetch } from 'expo/fetch';

import { personOf } from '@/core/session/person';
import { renewRefusedSession } from '@/core/session/renewRefusedSession';

import { NoReplyError } from './exchange';
import { untilAny } from './untilAny';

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
  /** The data by which the server says that it is through. A stream that ends without it has broken off. */
  endMark?: string;
}

/** The end mark of the assistant's answers. */
export const ANSWER_END = '[DONE]';

/**
 * Reads a stream of server-sent events as it arrives and resolves when it is over. Ends in exactly one of `onDone`,
 * `onError` or, after an abort by the caller or when the person who asked has left, silence.
 */
export function openSseStream(url: string, request: SseRequest, handlers: SseHandlers): Promise<void> {
  const asker = personOf(request.headers?.['x-session']);
  return untilAny([request.signal, asker?.left], (signal) =>
    readStream(url, { ...request, signal }, handlers),
  );
}

async function readStream(url: string, request: SseRequest, handlers: SseHandlers): Promise<void> {
  const { signal, endMark } = request;
  let isThrough = false;
  const deliver = (data: string) => {
    signal?.throwIfAborted();
    if (data === endMark) isThrough = true;
    else if (!isThrough) handlers.onMessage(data);
  };
  let reader: ReadableStreamDefaultReader<Uint8Array> | undefined;
  try {
    const response = await connect(url, request);
    reader = response.body?.getReader();
    if (!response.ok) throw new Error(`HTTP ${response.status}`);
    if (!reader) throw new Error('响应不含可读流');

    const decoder = new TextDecoder();
    let buffer = '';
    let isOver = false;
    while (!isOver && !isThrough) {
      const { done, value } = await reader.read().catch(connectionLost);
      buffer = drainFrames(buffer + decoder.decode(value, { stream: !done }), deliver);
      isOver = done;
    }
    // The last event needs no blank line behind it.
    deliverFrame(buffer, deliver);
    signal?.throwIfAborted();
    if (endMark && !isThrough) connectionLost();
    handlers.onDone?.();
  } catch (error) {
    // Networks speak of aborts too: only the caller's own is none to tell of.
    if (signal?.aborted) return;
    handlers.onError?.(error instanceof Error ? error : new Error(String(error)));
  } finally {
    // A stream that has ended or failed may refuse; it is closed either way.
    reader?.cancel().catch(() => {});
  }
}

/** A token that the service no longer takes is renewed and the request sent once more. */
async function connect(url: string, { method = 'POST', headers, body, signal }: SseRequest) {
  const send = (headers?: Record<string, string>) =>
    fetch(url, { method, headers, body, signal }).catch(connectionLost);
  const response = await send(headers);
  const token = headers?.['x-session'];
  if (response.status !== 401 || !token) return response;
  const renewal = await renewRefusedSession(token);
  if (renewal === 'refused') return response;
  if (renewal === 'unanswered') return connectionLost();
  return send({ ...headers, 'x-session': renewal.token });
}

function connectionLost(cause?: unknown): never {
  throw new NoReplyError(false, cause);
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
