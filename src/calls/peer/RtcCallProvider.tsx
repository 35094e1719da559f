import type { User } from '@supabase/supabase-js';
import { useEffect } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { zh } from '@/i18n/zh';

import { handleSignal, setCaller, useRtcCall } from './rtcCall';
import { LONGEST_NAME } from './rtcSignal';
import { closeSending, listenForSignals } from './rtcSignalling';

const TROUBLE = zh('通话来电通道连接异常：当前可能无法收到来电');

/** Lets whoever is signed in be called, and call, on every screen. */
export function RtcCallProvider() {
  const { user } = useAuth();
  const id = user?.id;
  useEffect(() => setCaller(user ? { id: user.id, name: callerName(user) } : undefined), [user]);
  useEffect(() => {
    if (!id) return;
    return listenForSignals(id, {
      hear: handleSignal,
      onState: (isWell) => useRtcCall.setState({ error: isWell ? null : TROUBLE }),
    });
  }, [id]);
  useEffect(
    () => () => {
      useRtcCall.getState().hangUp();
      closeSending();
    },
    [],
  );
  return null;
}

function callerName({ user_metadata: { nickname } = {}, email }: User): string {
  const name = (typeof nickname === 'string' && nickname) || email?.split('@')[0] || '澄岚道友';
  return name.slice(0, LONGEST_NAME);
}
