import { callServer, ServerError, uploadTo } from '@/core/requests/callServer';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { identityHeaders } from '@/core/session/identityHeaders';
import { getRuntimeLanguage } from '@/i18n/runtimeLanguage';

import type { CaptureKind, DiagnosticDomain } from './observing';

/** What the mirror does after it has spoken, and what it then looks at. */
export const ACTION_KIND = {
  listen: undefined,
  none: undefined,
  observe_face: 'face',
  observe_tongue: 'tongue',
  observe_hand: 'hand',
  observe_eye: 'eye',
  observe_hair: 'hair',
  observe_posture: 'posture',
} as const satisfies Record<string, CaptureKind | undefined>;
export type VirozaAction = keyof typeof ACTION_KIND;

const isAction = (value: string): value is VirozaAction => Object.hasOwn(ACTION_KIND, value);

/** What happened, and what the mirror should know of it. */
export type VirozaScene =
  | {
      scene: 'greet';
      consultationMode: 'four_diagnostics';
      /** The latest records of the archive, as they are. */
      priorDiagnosticContext: { latestPulse?: unknown; latestVoice?: unknown };
      preferredAction: VirozaAction;
    }
  | { scene: 'talk'; userText: string; nextPreferredObservation?: CaptureKind }
  | {
      scene: `${CaptureKind}_observed`;
      observation: string;
      recommendedFollowups: string[];
      nextPreferredObservation?: CaptureKind;
    }
  | { scene: 'auto_insight'; observation: string };

export type StoredLine = { role: 'user' | 'assistant'; content: string };

export type VirozaTurnRequest = VirozaScene & {
  ttsAsync?: true;
  userName?: string;
  history: StoredLine[];
  lang: string;
  clinicalDirective: string;
  proactive: true;
  responseStyle: 'fast_concise';
  diagnosticCompleted: readonly CaptureKind[];
  diagnosticDomains: readonly DiagnosticDomain[];
  pendingFourDiagnostics: readonly DiagnosticDomain[];
};

export type VirozaTurnReply = { reply: string; action: VirozaAction; audioUrl: string };

const TURN_MS = 22_000;
const SPEECH_MS = 12_000;
const LONGEST_SPEECH = 200;

/** Gives the conversation in which the server keeps what is said. */
export async function openVirozaSession(): Promise<string | undefined> {
  const { conversationId } = fieldsOf(await callServer('/viroza/session', { method: 'POST' }));
  return conversationId ? String(conversationId) : undefined;
}

/** One turn of the conversation. What may only have been bad luck is tried once more. */
export async function takeTurn(body: VirozaTurnRequest, signal: AbortSignal): Promise<VirozaTurnReply> {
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
    action: isAction(action) ? action : 'listen',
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

/** Has the server keep what was said. Lines that do not arrive are lost. */
export function storeLines(conversationId: string, messages: StoredLine[]) {
  callServer('/viroza/messages', { body: { conversationId, messages } }).catch(() => {});
}

/** The latest record that the archive has of a pulse or a voice. */
export const latestRecord = (path: string, signal: AbortSignal): Promise<unknown> =>
  callServer(path, { signal }).catch(() => null);

/** How the mirror addresses whoever is signed in. */
export async function nicknameOf(signal: AbortSignal): Promise<string> {
  const { 'x-session': session } = await identityHeaders();
  if (!session) return '';
  return textOf(fieldsOf(await callServer('/profile', { session, signal }).catch(() => null)).nickname);
}
