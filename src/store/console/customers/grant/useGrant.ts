import { useEffect, useEffectEvent, useState } from 'react';

import { pause } from '@/core/requests/pause';
import { currentSession } from '@/store/account/storeLogin';
import { VirozaApiError } from '@/store/account/storeRequest';
import type { StoreSession } from '@/store/account/storeSession';
import {
  consumeVirozaAuth,
  initVirozaAuth,
  statusVirozaAuth,
  type VirozaAuthTicket,
} from '@/store/account/virozaTickets';

import type { Grant } from './grantedCustomer';
import { fetchVirozaProfile } from './virozaProfile';

type GrantState =
  | { step: 'loading' }
  /** A code on show, and then the archive that it opened. */
  | { step: 'ready' | 'reading'; ticket: VirozaAuthTicket }
  | { step: 'error'; text: string };

const POLL_MS = 2000;

/**
 * Shows a code for these scopes at once, and another one when asked. Whoever confirms it on the phone is
 * handed over, also when staff have left the code by then.
 */
export function useGrant(scopes: string[], onGranted: (grant: Grant) => void) {
  const [state, setState] = useState<GrantState>({ step: 'loading' });
  /** Each code is an attempt of its own, and ends the one before it. */
  const [attempt, setAttempt] = useState({ scopes });
  const handOver = useEffectEvent(onGranted);

  useEffect(() => {
    const leaving = new AbortController();
    const { signal } = leaving;
    const show = (next: GrantState) => {
      if (!signal.aborted) setState(next);
    };
    const serve = async () => {
      const ticket = await issueTicket(attempt.scopes);
      show({ step: 'ready', ticket });
      const answer = await answerTo(ticket, signal);
      if (!answer) return;
      show({ step: 'reading', ticket });
      handOver(await readGrant(ticket, answer));
      await markUsed(ticket);
    };
    serve().catch((error) => show({ step: 'error', text: textOf(error) }));
    return () => leaving.abort();
  }, [attempt]);

  return {
    state,
    renew() {
      setState({ step: 'loading' });
      setAttempt({ scopes });
    },
  };
}

async function issueTicket(scopes: string[]): Promise<VirozaAuthTicket> {
  const session = await mirrorSession();
  if (!scopes.length) throw new VirozaApiError('BAD_REQUEST', '请至少勾选一项要申请的授权范围。');
  return initVirozaAuth({ purpose: 'grant', scopes, session });
}

/** The login as it is now: it may be renewed while a code is on show. */
async function mirrorSession(): Promise<StoreSession> {
  const session = await currentSession();
  if (!session) throw new VirozaApiError('UNAUTHORIZED', '请先在「门店」里登录门店账号并绑定本机镜子。');
  if (!session.deviceId) {
    throw new VirozaApiError('DEVICE_NOT_BOUND', '本机还没有设备编号，请到「门店」里绑定本机镜子。');
  }
  return session;
}

type Answer = Awaited<ReturnType<typeof statusVirozaAuth>>;

/** Waits for the customer; null when nobody waits any more. */
async function answerTo({ ticket }: VirozaAuthTicket, signal: AbortSignal): Promise<Answer | null> {
  while (!signal.aborted) {
    await pause(POLL_MS);
    if (signal.aborted) break;
    const answer = await statusVirozaAuth(ticket);
    if (answer.status === 'confirmed') return signal.aborted ? null : answer;
    if (answer.status !== 'pending') throw new Error('二维码已过期或被使用，请重新生成');
  }
  return null;
}

const readGrant = async ({ ticket, scope, expiresAt }: VirozaAuthTicket, answer: Answer): Promise<Grant> => ({
  ticket,
  scopes: answer.scope.length ? answer.scope : scope,
  expiresAt: answer.expiresAt || expiresAt,
  archive: await mirrorSession()
    .then((session) => fetchVirozaProfile(ticket, session))
    .catch((error: Error) => error),
});

async function markUsed({ ticket }: VirozaAuthTicket) {
  const isUsed = await consumeVirozaAuth(ticket, await mirrorSession());
  if (!isUsed) console.warn('[mirror] 票据消费未确认（已按已确认落档）', ticket);
}

const textOf = (error: unknown): string =>
  (error instanceof Error && error.message) || '授权码生成失败，请稍后重试。';
