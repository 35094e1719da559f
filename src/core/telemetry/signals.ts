import { API } from '@/core/config/deployment';
import { isChildPrivate } from '@/core/preferences/prefsStore';
import { exchange } from '@/core/requests/exchange';
import { identityHeaders } from '@/core/session/identityHeaders';

/** What the assistant's picture of the user grows from: each kind of moment with its fields. */
export interface EvolutionSignals {
  chat_message: { text: string; scene?: 'viroza' };
  active_time: { hour: number } | { scene: 'viroza' };
  answer_feedback: { messageId: string; conversationId: string; verdict: 'liked' | 'disliked' | 'cancel' };
  inquiry_done: { constitution: string; syndrome: string };
  scan_done: { mode: string; syndrome: string };
  life_state: {
    lifeIndex: number;
    jing: number;
    qi: number;
    shen: number;
    emotionTop: string;
    jieqi: string;
    zhuqi: string;
    moonPhase: string;
    weatherKey: string;
    humidity?: number;
    constitution: string;
  };
  report_view: { reportId: string };
  report_share: { reportId: string; action: 'share' | 'copy' | 'copy_fallback' };
  calendar_add:
    { source: 'innate' | 'wuxing'; element: string; count?: number; taskName?: string } | { section: string };
  quick_feature:
    | { feature: 'innate_share_match' | 'innate_share_card' | 'innate_save_card'; code: string }
    | { featureId: string; label: string };
}

const QUIET_MS = 800;
const TIMEOUT_MS = 15_000;

const sentAt = new Map<keyof EvolutionSignals, number>();

/** Sends a signal in the background; one that cannot be sent is lost. `token` is the caller's access token. */
export function trackSignal<T extends keyof EvolutionSignals>(
  type: T,
  payload: EvolutionSignals[T],
  token?: string | null,
): void {
  const now = Date.now();
  if (now - (sentAt.get(type) ?? -Infinity) < QUIET_MS) return;
  sentAt.set(type, now);
  // A signal is a hint: nobody waits for it, and nobody needs to know that it failed.
  reportSignal(type, payload, token).catch(() => {});
}

/** For what the user wants to have told: rejects when it did not arrive. */
export async function reportSignal<T extends keyof EvolutionSignals>(
  type: T,
  payload: EvolutionSignals[T],
  token?: string | null,
): Promise<void> {
  if (isChildPrivate()) return;
  const headers = await identityHeaders(token);
  const request = { headers, body: { type, payload }, timeoutMs: TIMEOUT_MS };
  const { ok, status } = await exchange(`${API}/evolution/signals`, request);
  if (!ok) throw new Error(`HTTP ${status}`);
}
