import { useEffect, useEffectEvent, useState } from 'react';

import { useAuth } from '@/core/session/AuthProvider';

import {
  authReady,
  bootstrapFailureHint,
  INQUIRY_BOOTSTRAP,
  loadWithRetry,
  type BootstrapFailureKind,
  type RetryLoadResult,
} from './loadWithRetry';

export type StartLoad<T> = {
  data: T | null;
  status: 'loading' | 'ready' | 'error';
  failure: BootstrapFailureKind | null;
  /** How many lines of the start screen are done. */
  linesDone: number;
  /** The first load has ended, one way or the other. */
  hasSettled: boolean;
};

type StartLoadOptions<T> = {
  load: (request: { token?: string; signal: AbortSignal }) => Promise<T>;
  validate: (value: T) => boolean;
  onLoaded: (value: T) => void;
  /** Where an answer was incomplete, and the service does not say why. */
  otherwise: BootstrapFailureKind;
};

const ready = <T>(data: T): StartLoad<T> => ({
  data,
  status: 'ready',
  failure: null,
  linesDone: INQUIRY_BOOTSTRAP.lineDelaysMs.length,
  hasSettled: true,
});

/** Loads what the screen begins with, as soon as it is known who is asking, and anew for somebody else. */
export function useStartLoad<T>({ load, validate, onLoaded, otherwise }: StartLoadOptions<T>) {
  const auth = useAuth();
  const { session, user } = auth;
  const [state, setState] = useState<StartLoad<T>>({
    data: null,
    status: 'loading',
    failure: null,
    linesDone: 0,
    hasSettled: false,
  });
  const [reloads, setReloads] = useState(0);
  const [isTired, setIsTired] = useState(false);
  const isKnown = authReady(auth);

  useEffect(() => {
    if (isKnown) return;
    const wait = setTimeout(() => setIsTired(true), INQUIRY_BOOTSTRAP.authFallbackMs);
    return () => clearTimeout(wait);
  }, [isKnown]);

  const begin = useEffectEvent((signal: AbortSignal) =>
    loadWithRetry((attempt) => load({ token: session?.access_token, signal: attempt }), {
      signal,
      validate,
      minDurationMs: reloads ? 0 : INQUIRY_BOOTSTRAP.minSplashMs,
    }),
  );
  const settle = useEffectEvent(({ data, failure }: RetryLoadResult<T>) => {
    if (data !== null) {
      setState(ready(data));
      return onLoaded(data);
    }
    const kind = failure?.kind ?? otherwise;
    setState((before) => ({ ...before, status: 'error', failure: kind, linesDone: 0, hasSettled: true }));
  });

  const userId = user?.id;
  const isReady = isKnown || isTired;
  useEffect(() => {
    if (!isReady) return;
    const end = new AbortController();
    const showLine = (line: number) =>
      setState((before) => ({ ...before, linesDone: Math.max(before.linesDone, line) }));
    const lines = reloads
      ? []
      : INQUIRY_BOOTSTRAP.lineDelaysMs.map((ms, index) => setTimeout(() => showLine(index + 1), ms));
    void begin(end.signal).then((result) => {
      if (!end.signal.aborted) settle(result);
    });
    return () => {
      end.abort();
      lines.forEach(clearTimeout);
    };
  }, [isReady, userId, reloads]);

  return {
    ...state,
    hint: state.failure ? bootstrapFailureHint(state.failure) : '',
    reload() {
      setState((before) => ({ ...before, status: 'loading', failure: null }));
      setReloads(reloads + 1);
    },
    /** What was known before the service has answered. */
    showKept: (data: T) => setState((before) => (before.data ? before : ready(data))),
    /** What has changed since. */
    renew: (data: T) => setState(ready(data)),
  };
}
