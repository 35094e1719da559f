import { entryIn } from '@/almanac/entryIn';
import { callServer, ServerError, type CallOptions } from '@/core/requests/callServer';
import { fieldsOf, momentOf, numberOf, textsOf } from '@/core/requests/replyFields';
import { changePersonal, onPersonChange, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { tg } from '@/i18n/translate';

import {
  connectorsOfGroup,
  CONNECTORS,
  defaultScopes,
  getConnector,
  type Connector,
} from './connectorCatalogue';

/** What the user allowed one connector; `at` is 0 when that never happened. */
export type ConnectorAuthEntry = { authorized: boolean; scopes: string[]; at: number };

/** An entry for each connector that there is. */
export type ConnectorAuthMap = Record<string, ConnectorAuthEntry>;

/** As the server lists them. */
export type ConnectorAuthorization = { connectorKey: string; scopes: string[]; authorizedAt?: string };

const STORED = 'connectors.auth.v2';
const STORED_BEFORE = 'connectors.auth.v1';
const TIMEOUT_MS = 12_000;

let session = '';

/** By which the calls to come are signed. */
export function setConnectorServerToken(token?: string | null): void {
  session = token ?? '';
}

export const connectorServerToken = (): string => session;

onPersonChange(() => setConnectorServerToken());

async function serverReq<T>(options: CallOptions = {}, ...path: string[]): Promise<T> {
  if (!session) throw new ServerError(401, { reason: tg('未登录') });
  return callServer<T>(['connectors/authorizations', ...path.map(encodeURIComponent)].join('/'), {
    ...options,
    session,
    timeoutMs: TIMEOUT_MS,
  });
}

/** The server's word on what is allowed, which the device keeps; null where it could not be had. */
export async function fetchAuthMapFromServer(token?: string | null): Promise<ConnectorAuthMap | null> {
  if (!token) return null;
  setConnectorServerToken(token);
  try {
    const { authorizations } = fieldsOf(await serverReq());
    const map = mapFromServer(
      Array.isArray(authorizations) ? (authorizations as ConnectorAuthorization[]) : [],
    );
    // Somebody else may have signed in meanwhile.
    if (session === token) await writePersonal(STORED, map);
    return map;
  } catch {
    return null;
  }
}

export async function authorizeConnectorOnServer(
  token: string | null | undefined,
  connectorKey: string,
  scopes: readonly string[],
): Promise<ConnectorAuthMap> {
  setConnectorServerToken(token);
  await serverReq({ method: 'POST', body: { connectorKey, scopes } });
  return (await fetchAuthMapFromServer(token)) ?? fail(tg('授权已提交，但状态同步失败，请下拉刷新重试'));
}

export async function revokeConnectorOnServer(
  token: string | null | undefined,
  connectorKey: string,
): Promise<ConnectorAuthMap> {
  setConnectorServerToken(token);
  await serverReq({ method: 'DELETE' }, connectorKey);
  return (await fetchAuthMapFromServer(token)) ?? fail(tg('解绑已提交，但状态同步失败，请下拉刷新重试'));
}

function fail(reason: string): never {
  throw new ServerError(200, { reason });
}

const mapOf = (entryOf: (connector: Connector) => ConnectorAuthEntry): ConnectorAuthMap =>
  Object.fromEntries(CONNECTORS.map((connector) => [connector.key, entryOf(connector)]));

const noAuthorizations = () => mapOf(() => ({ authorized: false, scopes: [], at: 0 }));

function mapFromServer(rows: readonly ConnectorAuthorization[]): ConnectorAuthMap {
  const byKey = new Map(rows.map((row) => [row.connectorKey, row]));
  return mapOf((connector) => {
    const row = byKey.get(connector.key);
    if (!row) return { authorized: false, scopes: [], at: 0 };
    const known = defaultScopes(connector);
    return {
      authorized: true,
      scopes: row.scopes.filter((scope) => known.includes(scope)),
      at: momentOf(row.authorizedAt) || Date.now(),
    };
  });
}

/** Older versions kept a bare flag, or no scopes: both meant all of them. An empty list means none. */
function normalize(connector: Connector, stored: unknown): ConnectorAuthEntry {
  const entry = typeof stored === 'boolean' ? { authorized: stored } : fieldsOf(stored);
  const { authorized, scopes, at } = entry as Record<string, unknown>;
  const granted = Array.isArray(scopes) ? textsOf(scopes) : defaultScopes(connector);
  return {
    authorized: authorized === true,
    scopes: authorized === true ? granted : [],
    at: numberOf(at) ?? Date.now(),
  };
}

function mapIn(value: unknown): ConnectorAuthMap {
  const stored = fieldsOf(value);
  return mapOf((connector) => normalize(connector, stored[connector.key]));
}

async function changeMap(change: (map: ConnectorAuthMap) => ConnectorAuthMap): Promise<ConnectorAuthMap> {
  const before = await readPersonal(STORED_BEFORE, mapIn);
  const { value } = await changePersonal(STORED, mapIn, (map = before ?? noAuthorizations()) => change(map));
  return value;
}

/** The device's copy, for where no call to the server is wanted. */
export const loadAuthMap = (): Promise<ConnectorAuthMap> => changeMap((map) => map);

/** Changes the device's copy alone; `change` gives nothing where all stays as it is. */
const changeEntry = (
  connectorKey: string,
  change: (connector: Connector, entry: ConnectorAuthEntry) => Omit<ConnectorAuthEntry, 'at'> | undefined,
): Promise<ConnectorAuthMap> =>
  changeMap((map) => {
    const connector = getConnector(connectorKey);
    const changed = connector && change(connector, map[connectorKey]);
    return changed ? { ...map, [connectorKey]: { ...changed, at: Date.now() } } : map;
  });

/** Without scopes all are granted. */
export const setConnectorAuth = (connectorKey: string, authorized: boolean, scopes?: readonly string[]) =>
  changeEntry(connectorKey, (connector) => ({
    authorized,
    scopes: authorized ? [...(scopes ?? defaultScopes(connector))] : [],
  }));

export const toggleConnectorScope = (connectorKey: string, scope: string) =>
  changeEntry(connectorKey, (_, { authorized, scopes }) => {
    if (!authorized) return undefined;
    const others = scopes.filter((granted) => granted !== scope);
    return { authorized, scopes: others.length < scopes.length ? others : [...scopes, scope] };
  });

export const isAuthorized = (map: ConnectorAuthMap, connectorKey: string): boolean =>
  entryIn(map, connectorKey)?.authorized === true;

export const scopeEnabled = (map: ConnectorAuthMap, connectorKey: string, scope: string): boolean =>
  isAuthorized(map, connectorKey) && !!entryIn(map, connectorKey)?.scopes.includes(scope);

export function actionAllowed(map: ConnectorAuthMap, connectorKey: string, actionKey: string): boolean {
  const action = getConnector(connectorKey)?.actions.find(({ key }) => key === actionKey);
  return !!action && scopeEnabled(map, connectorKey, action.scope);
}

export const authorizedCountOf = (map: ConnectorAuthMap, group: string): number =>
  connectorsOfGroup(group).filter(({ key }) => isAuthorized(map, key)).length;
