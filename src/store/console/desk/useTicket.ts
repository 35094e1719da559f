import { useEffect, useEffectEvent, useState } from 'react';

import { noteStaff } from '@/store/account/staffPresence';
import { reloadStoreLink } from '@/store/account/storeLink';
import { currentSession, setSession } from '@/store/account/storeLogin';
import {
  exchangeVirozaSession,
  initVirozaAuth,
  statusVirozaAuth,
  type VirozaAuthStatus,
  type VirozaAuthTicket,
} from '@/store/account/virozaTickets';

import { textOfFailure } from './textOfFailure';

type ShownTicket = {
  step: 'ready' | 'exchanging';
  purpose: 'bind_device' | 'login_viroza';
  ticket: VirozaAuthTicket;
};
type TicketState = { step: 'idle' | 'loading' | 'done' } | ShownTicket | { step: 'error'; text: string };

const POLL_MS = 2000;

export type Ticket = ReturnType<typeof useTicket>;

/** A ticket that a store member confirms in the phone app, and with which the mirror then logs in. */
export function useTicket({ onStart }: { onStart: () => void }) {
  const [state, setState] = useState<TicketState>({ step: 'idle' });

  /** What comes of the work counts only while nobody has dropped the ticket or asked for another. */
  const goThrough = async (step: TicketState, work: () => Promise<TicketState>) => {
    setState(step);
    const next = await work().catch((error): TicketState => ({ step: 'error', text: textOfFailure(error) }));
    setState((current) => (current === step ? next : current));
  };

  const start = () => {
    onStart();
    void goThrough({ step: 'loading' }, askForTicket);
  };
  const proceed = useEffectEvent((shown: ShownTicket, status: VirozaAuthStatus['status']) => {
    if (status === 'confirmed') void goThrough({ ...shown, step: 'exchanging' }, () => logIn(shown));
    else setState({ step: 'error', text: '二维码已过期，请重新生成' });
  });

  useEffect(() => {
    if (state.step !== 'ready') return;
    let isOver = false;
    let timer: ReturnType<typeof setTimeout>;
    const wait = () => {
      timer = setTimeout(look, POLL_MS);
    };
    const look = async () => {
      try {
        const { status } = await statusVirozaAuth(state.ticket.ticket);
        if (isOver) return;
        if (status === 'pending') wait();
        else proceed(state, status);
      } catch (error) {
        if (!isOver) setState({ step: 'error', text: textOfFailure(error) });
      }
    };
    wait();
    return () => {
      isOver = true;
      clearTimeout(timer);
    };
  }, [state]);

  return { state, start, drop: () => setState({ step: 'idle' }) };
}

/** A mirror without a login is bound to a store; one with a login changes the account. */
async function askForTicket(): Promise<TicketState> {
  const session = await currentSession();
  const purpose = session ? 'login_viroza' : 'bind_device';
  const ticket = await initVirozaAuth({ purpose, session, scopes: ['basic_profile'] });
  return { step: 'ready', purpose, ticket };
}

async function logIn({ purpose, ticket: { ticket } }: ShownTicket): Promise<TicketState> {
  await setSession(await exchangeVirozaSession({ ticket, purpose, session: await currentSession() }));
  noteStaff();
  await reloadStoreLink();
  return { step: 'done' };
}
