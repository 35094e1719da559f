import type { RealtimeChannel, SupabaseClient } from '@supabase/supabase-js';

import { getSupabase, initSupabase } from '@/core/session/authClient';

import type { RtcCallSignal } from './rtcSignal';

const EVENT = 'rtc-call-signal';
const SIGNAL_SEND_TIMEOUT_MS = 8000;

/** The channel to the peer who was written to last. */
let sending: { peerId: string; channel: RealtimeChannel } | undefined;
/** The user's own channel, from its opening on. */
let listening: RealtimeChannel | undefined;

export const isListening = () => !!listening;

/** The service's client, or null before there is one. */
export function safeClient(): SupabaseClient | null {
  try {
    return getSupabase();
  } catch {
    return null;
  }
}

/** Sends a message to the peer's own channel. Whoever does not listen at that moment misses it. */
export async function sendSignal(peerId: string, signal: RtcCallSignal): Promise<boolean> {
  const client = safeClient();
  if (!client || !peerId) return false;
  if (sending?.peerId !== peerId) {
    closeSending();
    sending = { peerId, channel: client.channel(peerId, { config: { private: true } }) };
  }
  try {
    const reply = await sending!.channel.httpSend(EVENT, signal, { timeout: SIGNAL_SEND_TIMEOUT_MS });
    return reply.success;
  } catch (error) {
    console.warn('[calls] a signal was not sent:', signal.type, error);
    return false;
  }
}

export function closeSending() {
  if (sending) leave(sending.channel);
  sending = undefined;
}

type Listening = {
  hear: (payload: unknown) => void;
  /** Whether calls can arrive; told at each change. */
  onState: (isWell: boolean) => void;
};

/** Hears what others send to this user, until the returned function is called. */
export function listenForSignals(userId: string, { hear, onState }: Listening): () => void {
  let isOver = false;
  const open = async () => {
    const client = await initSupabase();
    // Without its token the first subscription would be refused.
    await client.realtime.setAuth();
    if (isOver) return;
    const channel = client.channel(userId, { config: { private: true, broadcast: { self: false } } });
    channel.on('broadcast', { event: EVENT }, ({ payload }) => hear(payload));
    channel.subscribe((status) => isOver || onState(status === 'SUBSCRIBED'));
    listening = channel;
  };
  open().catch((error) => {
    console.warn('[calls] the channel did not open:', error);
    if (!isOver) onState(false);
  });
  return () => {
    isOver = true;
    if (listening) leave(listening);
    listening = undefined;
  };
}

const leave = (channel: RealtimeChannel) =>
  void safeClient()
    ?.removeChannel(channel)
    .catch(() => {});
