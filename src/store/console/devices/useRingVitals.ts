import { useEffect, useState } from 'react';
import { useStore } from 'zustand';

import { RingApi } from '@/ring/link/ringApi';
import { disconnectRing, useRingConnection } from '@/ring/link/ringLink';

import { createRingReader } from './ringReader';

export type CustomerRing = ReturnType<typeof useRingVitals>;

/** The ring that the mirror's customer wears, and what it reads, as long as the console is open. */
export function useRingVitals() {
  const link = useRingConnection();
  const [{ state, ...actions }] = useState(createRingReader);
  const { clear } = actions;
  useEffect(() => clear, [clear]);
  useEffect(() => {
    if (link === 'disconnected') clear();
  }, [link, clear]);
  return {
    ...useStore(state),
    ...actions,
    disconnect: disconnectRing,
    linked: link === 'connected',
    isSupported: RingApi.isRingSupported(),
  };
}
