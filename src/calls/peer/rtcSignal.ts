import { fieldsOf, numberOf, textOf } from '@/core/requests/replyFields';

export type CallMode = 'audio' | 'video';

/** Why a call ended, as the side tells it that ends it. */
const WIRE_REASONS = ['cancel', 'hangup', 'timeout', 'failed', 'reject'] as const;
export type WireReason = (typeof WIRE_REASONS)[number];

export type Sdp = { type: string; sdp: string };
export type IceCandidate = { candidate: string; sdpMid: string | null; sdpMLineIndex: number | null };

/** What the two sides of a call tell one another besides who, to whom and about which call. */
export type SignalMessage =
  | { type: 'invite'; mode: CallMode; fromName?: string }
  | { type: 'accept' }
  | { type: 'reject' }
  | { type: 'busy' }
  | { type: 'offer'; sdp: Sdp }
  | { type: 'answer'; sdp: Sdp }
  | { type: 'ice'; candidate: IceCandidate }
  | { type: 'end'; reason: WireReason };

export type RtcCallSignal = { callId: string; fromUserId: string; toUserId: string } & SignalMessage;

export const LONGEST_NAME = 32;

/** Each kind of message with its reader, which gives null where something is missing. */
const READERS: Record<SignalMessage['type'], (fields: Record<string, unknown>) => SignalMessage | null> = {
  invite({ mode, fromName }) {
    const name = textOf(fromName).slice(0, LONGEST_NAME);
    return { type: 'invite', mode: mode === 'video' ? 'video' : 'audio', ...(name && { fromName: name }) };
  },
  accept: () => ({ type: 'accept' }),
  reject: () => ({ type: 'reject' }),
  busy: () => ({ type: 'busy' }),
  offer: ({ sdp }) => descriptionOf('offer', sdp),
  answer: ({ sdp }) => descriptionOf('answer', sdp),
  ice(fields) {
    const { candidate, sdpMid, sdpMLineIndex } = fieldsOf(fields.candidate);
    if (typeof candidate !== 'string') return null;
    const mid = typeof sdpMid === 'string' ? sdpMid : null;
    return { type: 'ice', candidate: { candidate, sdpMid: mid, sdpMLineIndex: numberOf(sdpMLineIndex) } };
  },
  end({ reason }) {
    const known = WIRE_REASONS.find((each) => each === reason);
    return known ? { type: 'end', reason: known } : null;
  },
};

function descriptionOf(type: 'offer' | 'answer', value: unknown): SignalMessage | null {
  const description = fieldsOf(value);
  if (typeof description.type !== 'string' || typeof description.sdp !== 'string') return null;
  return { type, sdp: { type: description.type, sdp: description.sdp } };
}

export const isSignalType = (value: unknown): value is SignalMessage['type'] =>
  typeof value === 'string' && Object.hasOwn(READERS, value);

/** Reads what came over the channel; null where it is no message of a call. */
export function parseSignal(value: unknown): RtcCallSignal | null {
  const fields = fieldsOf(value);
  const [callId, fromUserId, toUserId] = [fields.callId, fields.fromUserId, fields.toUserId].map(textOf);
  if (!isSignalType(fields.type) || !callId || !fromUserId || !toUserId) return null;
  const message = READERS[fields.type](fields);
  return message && { callId, fromUserId, toUserId, ...message };
}
