import { callServer, ServerError, uploadTo } from '@/core/requests/callServer';
import { fieldsOf, textOf, type Fields } from '@/core/requests/replyFields';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { CaptureKind } from './observing';

/** What the mirror does after it has spoken. */
export type VirozaAction = 'listen' | 'none' | `observe_${CaptureKind}`;

const ACTIONS: readonly string[] = [
  'listen',
  'none',
  'observe_face',
  'observe_tongue',
  'observe_hand',
  'observe_eye',
  'observe_hair',
  'observe_posture',
] satisfies VirozaAction[];

export type VirozaTurnReply = { reply: string; action: VirozaAction; audioUrl: string };

const TURN_MS = 22_000;
const SPEECH_MS = 12_000;
const LONGEST_SPEECH = 200;

/** Gives the conversation in which the server keeps what is said. */
export async function openVirozaSession(signal: AbortSignal): Promise<string | undefined> {
  const { conversationId } = fieldsOf(await callServer('/viroza/session', { method: 'POST', signal }));
  return conversationId ? String(conversationId) : undefined;
}

/** One turn of the conversation. What may only have been bad luck is tried once more. */
export async function takeTurn(body: Fields, signal: AbortSignal): Promise<VirozaTurnReply> {
  const send = () => callServer('/viroza/chat', { body, timeoutMs: TURN_MS, signal });
  const data = fieldsOf(
    await send().catch((error) => {
      const { status = 0 } = error as Partial<ServerError>;
      if (signal.aborted || (status && status !== 429 && status < 500)) throw error;
      return send();
    }),
  );
  const action = textOf(data.action);
  return {
    reply: textOf(data.reply),
    action: ACTIONS.includes(action) ? (action as VirozaAction) : 'listen',
    audioUrl: textOf(data.audioUrl),
  };
}

/** Has a line spoken; gives the address of the clip, or nothing. */
export async function fetchVirozaTts(text: string, signal: AbortSignal): Promise<string> {
  const words = text.trim().slice(0, LONGEST_SPEECH);
  if (!words) return '';
  const request = { body: { text: words }, timeoutMs: SPEECH_MS, signal };
  // A line that stays silent can be read.
  const reply = await callServer('/viroza/tts', request).catch(() => null);
  return textOf(fieldsOf(reply).audioUrl);
}

export type VirozaObservation = { valid: boolean; retryHint: string; observation: string };

/** Has a photo read. Of a face the server may say what it tells of a person, too. */
export async function observe(
  photo: { uri: string; name: string },
  kind: CaptureKind,
  signal: AbortSignal,
): Promise<VirozaObservation> {
  const fields = { kind, lang: getRuntimeLanguage() };
  const file = { ...photo, type: 'image/jpeg' };
  const data = fieldsOf(await uploadTo('/viroza/observe', file, { fields, signal }));
  const physiognomy = kind === 'face' ? textOf(data.physiognomy) : '';
  return {
    valid: data.valid === true,
    retryHint: textOf(data.retryHint),
    observation: textOf(data.observation) + (physiognomy && `。面相上看：${physiognomy}`),
  };
}

export type StoredLine = { role: 'user' | 'assistant'; content: string };

/** Has the server keep what was said. Lines that do not arrive are lost. */
export function storeLines(conversationId: string, messages: StoredLine[]) {
  callServer('/viroza/messages', { body: { conversationId, messages } }).catch(() => {});
}

/** The latest record that the archive has of a pulse or a voice. */
export const latestRecord = (path: string, signal: AbortSignal): Promise<unknown> =>
  callServer(path, { signal }).catch(() => null);

/** How the mirror addresses whoever is signed in. */
export const nicknameOf = async (signal: AbortSignal): Promise<string> =>
  textOf(fieldsOf(await callServer('/profile', { signal }).catch(() => null)).nickname);
