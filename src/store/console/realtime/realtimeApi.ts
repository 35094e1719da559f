import { API } from '@/core/config/deployment';
import { openEnvelope } from '@/core/requests/envelope';
import { exchange, NoReplyError, type Reply } from '@/core/requests/exchange';
import { fieldsOf, numberOf, textOf, type Fields } from '@/core/requests/replyFields';
import { identityHeaders } from '@/core/session/identityHeaders';

import type { TalkAccount } from './talk';

export class VirozaRtError extends Error {
  override name = 'VirozaRtError';
  /** Ours, or the service's own where it sent one. */
  readonly code: string;
  /** The HTTP status; 0 when there was no reply. */
  readonly status: number;

  constructor(
    code: string,
    message: string,
    { status = 0, cause }: { status?: number; cause?: unknown } = {},
  ) {
    super(message, { cause });
    this.code = code;
    this.status = status;
  }
}

/** How the model is to be spoken with; a number that the service leaves out is 0. */
export interface VirozaRtSessionInfo {
  sessionId: string;
  iceServers: RTCIceServer[];
  /** What is left of the user's time. */
  quota?: Fields;
  instructions: unknown;
  voice: unknown;
  /** How long the customer is silent before the model answers. */
  silenceMs: number;
  frameFps: number;
  maxDurationSec: number;
  idleCloseSec: number;
}

/** Who speaks, where it is not whoever uses the app. */
export type Caller = { session?: string; anonId?: string };

type SessionRequest = { purpose: string; deviceId?: string; withVideo: boolean };

const SESSION_MS = 12_000;

export async function openSession(request: SessionRequest, caller: Caller): Promise<VirozaRtSessionInfo> {
  let limit;
  // The request has a limit of its own, but who asks must be found out before.
  const tooLate = new Promise<never>((_, reject) => {
    const error = new VirozaRtError('SESSION_TIMEOUT', '建立实时会话超时');
    limit = setTimeout(() => reject(error), SESSION_MS);
  });
  try {
    return sessionInfoOf(await Promise.race([ask('/session', request, caller, 10_000), tooLate]));
  } finally {
    clearTimeout(limit);
  }
}

function sessionInfoOf(data: Fields): VirozaRtSessionInfo {
  const sessionId = textOf(data.sessionId);
  if (!sessionId) throw new VirozaRtError('BAD_RESPONSE', '服务端没有给出会话编号');
  return {
    sessionId,
    iceServers: Array.isArray(data.iceServers) ? data.iceServers : [],
    ...(data.quota !== undefined && { quota: fieldsOf(data.quota) }),
    instructions: data.instructions,
    voice: data.voice,
    silenceMs: numberOf(data.silenceMs) ?? 0,
    frameFps: numberOf(data.frameFps) ?? 0,
    maxDurationSec: numberOf(data.maxDurationSec) ?? 0,
    idleCloseSec: numberOf(data.idleCloseSec) ?? 0,
  };
}

/** Gives the model's answer to our side's description of the connection. */
export async function exchangeSdp(sessionId: string, sdp: string, caller: Caller): Promise<string> {
  const reply = await post('/sdp', { sessionId, sdp }, caller, 25_000, { Accept: '*/*' }).catch(
    (cause: Error) => {
      throw new VirozaRtError('TIMEOUT', cause.message, { cause });
    },
  );
  const { ok, status, text } = reply;
  if (!ok) throw refusalOf(reply);
  if (!text.includes('v=0'))
    throw new VirozaRtError('BAD_ANSWER', '服务端返回的 Answer 不是合法 SDP', { status });
  return text;
}

export interface CloseReport extends TalkAccount {
  sessionId: string;
  reason: string;
  durationMs: number;
  transport: 'webrtc';
}

/** Gives the address of the conversation's record, or null when there is none. */
export async function reportClose(report: CloseReport, caller: Caller): Promise<string | null> {
  return textOf((await ask('/close', report, caller, 8000)).reportUrl) || null;
}

async function ask(path: string, body: object, caller: Caller, timeoutMs: number): Promise<Fields> {
  const reply = await post(path, body, caller, timeoutMs);
  const { status, text, json } = reply;
  if (json === undefined) throw new VirozaRtError('BAD_RESPONSE', text.slice(0, 120), { status });
  const { isRefused, code, data } = openEnvelope(reply);
  if (isRefused || code === undefined) throw refusalOf(reply);
  return fieldsOf(data);
}

async function post(
  path: string,
  body: object,
  caller: Caller,
  timeoutMs: number,
  accept = {},
): Promise<Reply> {
  const headers = { ...accept, ...(await headersOf(caller)) };
  return exchange(`${API}/viroza-rt${path}`, { headers, body, timeoutMs }).catch((cause) => {
    throw cause instanceof NoReplyError && cause.isLate
      ? new VirozaRtError('TIMEOUT', '实时服务没有及时应答，请检查网络', { cause })
      : new VirozaRtError('NETWORK', '连不上实时服务，请检查网络', { cause });
  });
}

async function headersOf({ session, anonId }: Caller): Promise<Record<string, string>> {
  // A login that has ended is the service's to refuse.
  const headers = await identityHeaders(session).catch(() => ({ ...(session && { 'x-session': session }) }));
  return { ...headers, ...(anonId && { 'x-anon-id': anonId }) };
}

function refusalOf({ status, text, json }: Reply) {
  const { code, msg } = fieldsOf(json);
  return new VirozaRtError(textOf(code) || `HTTP_${status}`, textOf(msg) || text.slice(0, 160), { status });
}
