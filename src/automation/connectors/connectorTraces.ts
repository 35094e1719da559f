import { createStore } from 'zustand';

import { changePersonal, readPersonal } from '@/core/storage/personalKv';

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

/** How often a trace was written since the app began: for those who show them. */
export const tracesWritten = createStore(() => 0);
const tellWritten = () => tracesWritten.setState((times) => times + 1, true);

const STORED = 'connectors.exec.v1';
const MOST = 100;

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
  tellWritten();
  return trace;
}

/** Yields the changed trace; null where there is none, or where the change could not be kept. */
async function patchTrace(id: string, changes: Partial<ConnectorTrace>): Promise<ConnectorTrace | null> {
  const patch = (traces: ConnectorTrace[] = []) =>
    traces.map((trace) => (trace.id === id ? { ...trace, ...changes } : trace));
  const { value, isKept } = await changePersonal(STORED, tracesIn, patch);
  tellWritten();
  return (isKept && value.find((trace) => trace.id === id)) || null;
}

/** Another app was opened, and nobody has told yet what came of it. */
export const isOutside = ({ returned, status }: ConnectorTrace): boolean =>
  !returned && (status === 'launched' || status === 'web');

/** Nobody but the user knows whether they ordered something in the app that was opened. */
export const awaitsReturn = (trace: ConnectorTrace): boolean =>
  trace.returnKind === 'order' && isOutside(trace);

export const pendingReturnCount = async (): Promise<number> =>
  (await listTraces()).filter(awaitsReturn).length;

export const keepReturn = (id: string, summary: string) =>
  patchTrace(id, { returned: { at: Date.now(), summary } });

/** `note` tells what came of it where it was no order after all. */
export async function confirmOrder(id: string, note?: string): Promise<ConnectorTrace | null> {
  const order = (await listTraces()).find((trace) => trace.id === id && trace.returnKind === 'order');
  const summary = note ?? returnSummary('order', '');
  return order ? patchTrace(id, { status: 'done', returned: { at: Date.now(), summary } }) : null;
}
