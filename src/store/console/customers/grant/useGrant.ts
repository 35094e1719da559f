import { useEffect, useEffectEvent, useState } from 'react';

import { pause } from '@/core/requests/pause';
import { currentSession, storeIdNow } from '@/store/account/storeLogin';
import { VirozaApiError } from '@/store/account/storeRequest';
import type { StoreSession } from '@/store/account/storeSession';
import {
  consumeVirozaAuth,
  initVirozaAuth,
  statusVirozaAuth,
  type VirozaAuthTicket,
} from '@/store/account/virozaTickets';
import { changeArchive } from '@/store/customers/archive/changeArchive';
import { upsertCustomer } from '@/store/customers/archive/customerArchive';
import { customersNow } from '@/store/customers/archive/customerList';

import { grantedCustomer, type Grant } from './grantedCustomer';
import { fetchVirozaProfile } from './virozaProfile';

type GrantState =
  | { step: 'loading' }
  /** A code on show, and then the archive that it opened. */
  | { step: 'ready' | 'reading'; ticket: VirozaAuthTicket }
  | { step: 'error'; text: string };

const POLL_MS = 2000;

/**
 * Shows a code for these scopes at once, and another one when asked. Whoever confirms it on the phone is handed over.
 * Once staff have left the code, a customer who confirms it only stands in the list.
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
      if (signal.aborted) return;
      const storeId = storeIdNow();
      show({ step: 'ready', ticket });
      const answer = await answerTo(ticket, signal);
      show({ step: 'reading', ticket });
      const grant = await readGrant(ticket, answer);
      if (storeIdNow() !== storeId) return;
      if (signal.aborted) fileInSilence(grant);
      else handOver(grant);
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

/** Waits for the customer until the code ends: it may be on their phone when it has left the mirror. */
async function answerTo({ ticket, expiresAt }: VirozaAuthTicket, left: AbortSignal): Promise<Answer> {
  while (Date.now() < expiresAt) {
    await pause(POLL_MS);
    const answer = await mirrorSession()
      .then((session) => statusVirozaAuth(ticket, session))
      .catch((error) => {
        if (!left.aborted) throw error;
      });
    if (answer?.status === 'confirmed') return answer;
    if (answer && answer.status !== 'pending') break;
  }
  throw new Error('二维码已过期或被使用，请重新生成');
}

const fileInSilence = (grant: Grant) =>
  void changeArchive((latest) =>
    upsertCustomer(latest, grantedCustomer(grant, { customers: customersNow() })),
  );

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
