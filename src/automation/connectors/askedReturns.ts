import { showAlert } from '@/core/dialogs/showAlert';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { loadAuthMap, scopeEnabled, type ConnectorAuthMap } from './connectorAuth';
import { getConnector } from './connectorCatalogue';
import { isOutside, keepReturn, listTraces, type ConnectorTrace } from './connectorTraces';
import { RETURN_SCOPES, returnSummary } from './returns';

/** Who is back sooner has hardly been away. */
const SHORTEST_VISIT_MS = 3000;

/** Whether the user allows to be asked what came of it. */
export const mayAsk = (map: ConnectorAuthMap, { connectorKey, returnKind }: ConnectorTrace): boolean =>
  scopeEnabled(map, connectorKey, RETURN_SCOPES[returnKind] ?? '');

/** An order waits for its mark: it may take days. What was played or watched is asked about on coming back. */
export const isAskedOnReturn = (map: ConnectorAuthMap, trace: ConnectorTrace): boolean =>
  trace.returnKind !== 'order' && isOutside(trace) && mayAsk(map, trace);

/** Nobody is asked twice, nor about what they did before the app was started. */
let askedUntil = Date.now();

/** Asks whoever comes back what they played or watched; what they confirm is kept. */
export async function markReturnsOnForeground(): Promise<ConnectorTrace[]> {
  const [map, traces] = await Promise.all([loadAuthMap(), listTraces()]);
  const now = Date.now();
  const due = traces.filter(
    (trace) => trace.at > askedUntil && now - trace.at >= SHORTEST_VISIT_MS && isAskedOnReturn(map, trace),
  );
  if (due.length) askedUntil = due[0].at;
  const marked: ConnectorTrace[] = [];
  for (const trace of due) {
    const { id, returnKind, keyword } = trace;
    const kept = (await isConfirmed(trace)) && (await keepReturn(id, returnSummary(returnKind, keyword)));
    if (kept) marked.push(kept);
  }
  return marked;
}

const isConfirmed = ({ connectorKey, actionKey, returnKind, keyword }: ConnectorTrace) =>
  new Promise<boolean>((resolve) => {
    const connector = getConnector(connectorKey);
    const name = tg(connector?.name ?? connectorKey);
    const action = connector?.actions.find(({ key }) => key === actionKey);
    const isMusic = returnKind === 'play';
    showAlert(
      isMusic ? tpl(tg, '在{name}听了吗？', { name }) : tpl(tg, '在{name}看了吗？', { name }),
      tpl(tg, '「{action}」：你在那里做了什么，澄岚读不到，由你确认后才记下。', {
        action: tg(keyword || (action?.label ?? actionKey)),
      }),
      [
        { text: tg('没有'), style: 'cancel', onPress: () => resolve(false) },
        { text: isMusic ? tg('听过了') : tg('看过了'), onPress: () => resolve(true) },
      ],
    );
  });
