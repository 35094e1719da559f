import { useFocusEffect } from 'expo-router';
import { useCallback, useEffect, useState } from 'react';

import { useAuth } from '@/core/session/AuthProvider';

import {
  fetchAuthMapFromServer,
  loadAuthMap,
  setConnectorServerToken,
  type ConnectorAuthMap,
} from '../connectors/connectorAuth';
import { listTraces, tracesWritten, type ConnectorTrace } from '../connectors/connectorTraces';

type ConnectorState = { authMap: ConnectorAuthMap; traces: readonly ConnectorTrace[] };

/** What the user allows and what was done with it, read anew whenever the screen is returned to. */
export function useConnectorState(connectorKey?: string) {
  const { session, isInitialized } = useAuth();
  const token = session?.access_token ?? '';
  const [state, setState] = useState<ConnectorState>();
  const [isPulled, setIsPulled] = useState(false);

  const load = useCallback(async () => {
    setConnectorServerToken(token);
    const [traces, authMap] = await Promise.all([listTraces(connectorKey), readAuthMap(token)]);
    setState({ traces, authMap });
  }, [connectorKey, token]);
  useFocusEffect(
    useCallback(() => {
      if (isInitialized) void load();
    }, [isInitialized, load]),
  );

  useEffect(
    () =>
      tracesWritten.subscribe(async () => {
        const traces = await listTraces(connectorKey);
        setState((shown) => shown && { ...shown, traces });
      }),
    [connectorKey],
  );

  return {
    /** Nothing until the first load has ended. */
    state,
    /** For those who pull the page down. */
    pull: {
      refreshing: isPulled,
      onRefresh: () => {
        setIsPulled(true);
        void load().finally(() => setIsPulled(false));
      },
    },
    showAuthMap: (authMap: ConnectorAuthMap) => setState((shown) => shown && { ...shown, authMap }),
  };
}

/** The service knows what holds; without it the copy on this device does. Guests allow nothing. */
const readAuthMap = async (token: string): Promise<ConnectorAuthMap> =>
  (await fetchAuthMapFromServer(token)) ?? (token ? loadAuthMap() : {});
