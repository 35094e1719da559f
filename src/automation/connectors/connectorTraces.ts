import { changePersonal, readPersonal } from '@/core/storage/personalKv';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';

import { returnSummary, type ReturnKind } from './returns';

export type ConnectorTraceStatus = 'denied' | 'launched' | 'web' | 'no-app' | 'done' | 'failed';

/** What is kept of one run. */
export type ConnectorTrace = {
  id: string;
  connectorKey: string;
  actionKey: string;
  keyword: string;
  status: ConnectorTraceStatus;
  /** The page that ran it. */
  source: string;
  at: number;
  returnKind: ReturnKind;
  returned: { at: number; summary: string } | null;
  /** What an action on this device told. */
  localNote?: string;
};

const STORED = 'connectors.exec.v1';
const MOST = 100;
/** Who is back sooner has hardly been away. */
const SHORTEST_VISIT_MS = 3000;

const tracesIn = (value: unknown) => (Array.isArray(value) ? (value as ConnectorTrace[]) : undefined);

const newestFirst = (traces: readonly ConnectorTrace[]) => [...traces].sort((a, b) => b.at - a.at);

/** The newest comes first. */
export async function listTraces(connectorKey?: string): Promise<ConnectorTrace[]> {
  const traces = newestFirst((await readPersonal(STORED, tracesIn)) ?? []);
  return connectorKey ? traces.filter((trace) => trace.connectorKey === connectorKey) : traces;
}

/** Gives the trace back also where it could not be kept. */
export async function addTrace(run: Omit<ConnectorTrace, 'id' | 'at'>): Promise<ConnectorTrace> {
  const at = Date.now();
  const trace = { id: `cx_${at.toString(36)}${Math.random().toString(36).slice(2, 8)}`, at, ...run };
  const add = (traces: ConnectorTrace[] = []) => [trace, ...newestFirst(traces)].slice(0, MOST);
  await changePersonal(STORED, tracesIn, add);
  return trace;
}

/** Yields the changed trace; null where there is none, or where the change could not be kept. */
async function patchTrace(id: string, changes: Partial<ConnectorTrace>): Promise<ConnectorTrace | null> {
  const patch = (traces: ConnectorTrace[] = []) =>
    traces.map((trace) => (trace.id === id ? { ...trace, ...changes } : trace));
  const { value, isKept } = await changePersonal(STORED, tracesIn, patch);
  return (isKept && value.find((trace) => trace.id === id)) || null;
}

const isOutside = ({ status, returned }: ConnectorTrace) =>
  !returned && (status === 'launched' || status === 'web');

/** Whether the app still waits for what came of the run. */
export const awaitsReturn = (trace: ConnectorTrace): boolean =>
  trace.returnKind !== 'none' && isOutside(trace);

export const pendingReturnCount = async (): Promise<number> =>
  (await listTraces()).filter(awaitsReturn).length;

/** Whoever comes back has played or watched. An order has to be confirmed. */
export async function markReturnsOnForeground(): Promise<ConnectorTrace[]> {
  const now = Date.now();
  const due = (await listTraces()).filter(
    (trace) => awaitsReturn(trace) && trace.returnKind !== 'order' && now - trace.at >= SHORTEST_VISIT_MS,
  );
  const marked: ConnectorTrace[] = [];
  for (const { id, returnKind, keyword } of due) {
    const trace = await patchTrace(id, {
      returned: { at: now, summary: returnSummary(returnKind, keyword) },
    });
    if (trace) marked.push(trace);
  }
  return marked;
}

export async function confirmOrder(id: string, note?: string): Promise<ConnectorTrace | null> {
  const order = (await listTraces()).find((trace) => trace.id === id && trace.returnKind === 'order');
  if (!order) return null;
  const summary = note
    ? tpl(tg, '订单已确认：{note}，订单回传已归档', { note })
    : tg('订单已确认，订单回传已归档');
  return patchTrace(id, { status: 'done', returned: { at: Date.now(), summary } });
}
