import { weighJson } from '../core/weighJson';

/** One message of the socket. */
export type Frame = {
  joinRef: string | null;
  ref: string | null;
  topic: string;
  event: string;
  payload: Record<string, unknown>;
};

const BROADCAST_PUSH = 3;
const JSON_ENCODING = 1;

/** Broadcasts of joined channels come in bytes, all else as text. Fails on anything that is no frame. */
export function readFrame(data: unknown): Frame {
  return typeof data === 'string' ? readText(data) : readBroadcast(Buffer.from(data as ArrayBuffer));
}

export function writeFrame({ joinRef, ref, topic, event, payload }: Frame): string {
  return JSON.stringify([joinRef, ref, topic, event, payload]);
}

function readText(text: string): Frame {
  weighJson(Buffer.from(text));
  const [joinRef, ref, topic, event, payload] = JSON.parse(text);
  if (typeof topic !== 'string' || typeof event !== 'string')
    throw new Error('A frame without topic or event');
  return { joinRef, ref, topic, event, payload: payload ?? {} };
}

/** Kind, five lengths and the encoding, a byte each; then the five texts and the payload. */
function readBroadcast(bytes: Buffer): Frame {
  if (bytes[0] !== BROADCAST_PUSH || bytes[6] !== JSON_ENCODING) throw new Error('Unknown kind of frame');
  let at = 7;
  const [joinRef, ref, topic, event] = [...bytes.subarray(1, 6)].map((length) =>
    bytes.toString('utf8', at, (at += length)),
  );
  weighJson(bytes.subarray(at));
  const payload = JSON.parse(bytes.toString('utf8', at));
  return { joinRef, ref, topic, event: 'broadcast', payload: { type: 'broadcast', event, payload } };
}
