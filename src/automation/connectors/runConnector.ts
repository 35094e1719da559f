/*
 * Runs one catalogue action for the user and records how it ended. executeAction looks the action
 * up, checks the grant, then either runs it on this device or opens an app or its page; runAuto
 * first picks a connector from a group and hands over to it. The trace is stored before a copy
 * goes to the server, so the log carries the same id. The grants come in with the call, so the
 * caller has to pass a current map.
 */
import { AppState } from 'react-native';

import { openAppOrPage } from '@/core/navigation/addresses';
import { callServer } from '@/core/requests/callServer';

import { markReturnsOnForeground } from './askedReturns';
import { actionAllowed, connectorServerToken, type ConnectorAuthMap } from './connectorAuth';
import { connectorsOfGroup, getConnector, type ConnectorAction } from './connectorCatalogue';
import { addTrace, type ConnectorTrace } from './connectorTraces';

type Asked = {
  actionKey: string;
  keyword?: string;
  /** The page that asks, as the trace names it. */
  source: string;
  authMap: ConnectorAuthMap;
};

/**
 * There is no trace for an unknown action, nor where runAuto finds no connector; a refusal by
 * executeAction does carry one.
 */
export type ConnectorRun = { ok: boolean; reason?: 'unknown' | 'denied'; trace?: ConnectorTrace };

export type AutoRun = ConnectorRun & { connectorKey?: string };

/**
 * Lives as long as the module, so several runs share a single listener and one return to the app
 * does not set off several rounds of questions.
 */
let isListening = false;

function listenForReturns() {
  if (isListening) return;
  isListening = true;
  AppState.addEventListener('change', (state) => {
    if (state === 'active') void markReturnsOnForeground();
  });
}

/** Runs what the user allowed, and keeps a trace of it; what is not allowed leaves only the trace. */
export async function executeAction({
  connectorKey,
  actionKey,
  keyword: asked,
  source,
  authMap,
}: Asked & { connectorKey: string }): Promise<ConnectorRun> {
  const action = getConnector(connectorKey)?.actions.find(({ key }) => key === actionKey);
  if (!action) return { ok: false, reason: 'unknown' };

  // The default is chosen before trimming, and the trimmed word is what gets run, stored and sent:
  // ' 山药 ' becomes '山药'.
  const keyword = (asked || action.defaultKeyword || '').trim();
  const run = { connectorKey, actionKey, keyword, source, returnKind: action.returnKind, returned: null };
  if (!actionAllowed(authMap, connectorKey, actionKey)) {
    return { ok: false, reason: 'denied', trace: await addTrace({ ...run, status: 'denied' }) };
  }
  if (action.localExec) {
    // The second handler turns a rejection into a 'failed' trace instead of letting it reach the
    // caller. It sets no returned, so the null from run stays; a success overwrites it with its
    // own note as the summary.
    const done = await action.localExec(keyword, authMap[connectorKey].scopes).then(
      (localNote) => ({
        status: 'done' as const,
        localNote,
        returned: { at: Date.now(), summary: localNote },
      }),
      (error: Error) => ({ status: 'failed' as const, localNote: error.message }),
    );
    const trace = await addTrace({ ...run, ...done });
    pushServerTrace(trace);
    return { ok: done.status === 'done', trace };
  }
  // Registered before the app opens, because opening it sends this one to the background and the
  // return must be noticed.
  listenForReturns();
  const { status, url } = await openOrFallback(action, keyword);
  const trace = await addTrace({ ...run, status });
  pushServerTrace(trace, url);
  return { ok: status !== 'no-app', trace };
}

/** Runs the action by the first connector of the group that may. */
export async function runAuto({ group, ...asked }: Asked & { group: string }): Promise<AutoRun> {
  // Takes the first allowed connector in catalogue order. If its app does not open, the next one
  // is not tried.
  const connector = connectorsOfGroup(group).find(({ key }) =>
    actionAllowed(asked.authMap, key, asked.actionKey),
  );
  if (!connector) return { ok: false, reason: 'denied' };
  return { ...(await executeAction({ ...asked, connectorKey: connector.key })), connectorKey: connector.key };
}

async function openOrFallback({ appUrl, webUrl }: ConnectorAction, keyword: string) {
  const app = appUrl?.(keyword);
  const page = webUrl?.(keyword) ?? '';
  const status = await openAppOrPage({ app, page });
  // Reports the address that matches the outcome; with 'no-app' it is the page's address, although
  // that did not open either.
  return { status, url: status === 'launched' ? app : page };
}

/** Nobody waits for the server's log. */
function pushServerTrace(trace: ConnectorTrace, url?: string) {
  // Without a session the call is marked anonymous. A failed call is swallowed, since the run has
  // already been stored on the device.
  const session = connectorServerToken();
  const body = { ...trace, appKey: trace.connectorKey, url };
  void callServer('connectors/executions', {
    body,
    ...(session ? { session } : { isAnonymous: true }),
  }).catch(() => {});
}
