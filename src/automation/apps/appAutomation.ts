import { callServer, ServerError, type CallOptions } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';
import { readPersonal, writePersonal } from '@/core/storage/personalKv';

import { AUTOMATION_APPS, type AutomationApp } from './automationApps';

type CapabilityOfApp = { app_key: string; capability_key: string };

/** That the assistant may do something, and until when. */
export type AutomationGrant = CapabilityOfApp & {
  id: string | number;
  status: string;
  /** Absent for one without an end. */
  expires_at?: string | null;
};

export type AutomationTask = {
  id: string | number;
  /** The service holds it until the user has confirmed it. */
  need_confirm?: boolean;
  preview?: { hint?: string };
};

export type AutomationAuditEntry = Partial<CapabilityOfApp> & {
  id: string | number;
  created_at?: string;
  action?: string;
};

type NewGrant = CapabilityOfApp & { duration: string; confirmHighRisk: boolean };
type NewTask = CapabilityOfApp & { intent: { keyword: string } };
type TaskEnd =
  | { status: 'success'; result: { opened: string; keyword: string; at: string } }
  | { status: 'failed'; error: string };

const GRANTS_CACHE = 'cl_automation_grants_cache';
const AUDIT_CACHE = 'cl_automation_audit_cache';

const POST = { method: 'POST' } as const;

const req = <T>(path: string, token: string, options?: CallOptions) =>
  callServer<T>(`automation/${path}`, { ...options, session: token });

const pathOf = (kind: 'grants' | 'tasks', id: string | number, step: string) =>
  `${kind}/${encodeURIComponent(id)}/${step}`;

/** A reply without a list has none. */
const listIn = <T>(reply: unknown): T[] => (Array.isArray(reply) ? (reply as T[]) : []);

export async function listCapabilities(token: string): Promise<readonly AutomationApp[]> {
  const apps = await req<unknown>('capabilities', token);
  return Array.isArray(apps) ? (apps as AutomationApp[]) : AUTOMATION_APPS;
}

async function listGrants(token: string): Promise<AutomationGrant[]> {
  const grants = listIn<AutomationGrant>(await req('grants', token, { query: { status: 'active' } }));
  void writePersonal(GRANTS_CACHE, grants);
  return grants;
}

/** The grants as they came last. */
const readCachedGrants = async (): Promise<AutomationGrant[]> =>
  (await readPersonal(GRANTS_CACHE, (value) => listIn<AutomationGrant>(value))) ?? [];

export const grantCapability = (token: string, body: NewGrant) =>
  req<AutomationGrant>('grants', token, { body });

export const revokeAutomationGrant = (token: string, id: AutomationGrant['id']) =>
  req<void>(pathOf('grants', id, 'revoke'), token, POST);

export async function createTask(token: string, body: NewTask): Promise<AutomationTask> {
  const task = await req<AutomationTask | null>('tasks', token, { body });
  if (!task?.id) throw new ServerError(200);
  return task;
}

export const confirmTask = (token: string, id: AutomationTask['id']) =>
  req<AutomationTask>(pathOf('tasks', id, 'confirm'), token, POST);

export const finishTask = (token: string, id: AutomationTask['id'], body: TaskEnd) =>
  req<AutomationTask>(pathOf('tasks', id, 'finish'), token, { body });

async function listAudit(token: string): Promise<AutomationAuditEntry[]> {
  const audit = listIn<AutomationAuditEntry>(await req('audit', token));
  void writePersonal(AUDIT_CACHE, audit);
  return audit;
}

/** The grant by which something may be done now. An end that cannot be read is none. */
export const activeGrantOf = (
  grants: readonly AutomationGrant[],
  { app, capability }: { app: string; capability: string },
  now = Date.now(),
): AutomationGrant | undefined => {
  const isGrantActive = ({ status, expires_at }: AutomationGrant) =>
    status === 'active' && !(Date.parse(expires_at ?? '') < now);
  return grants.find(
    (grant) => grant.app_key === app && grant.capability_key === capability && isGrantActive(grant),
  );
};

/** What changes whenever something is granted, revoked or run. */
export const AUTOMATION = ['automation'];

/** As long as the service is not reached, the grants are those that came last. */
export const automationGrantsOf = (token = '') =>
  ownResource([...AUTOMATION, 'grants'], () => listGrants(token).catch(readCachedGrants));

export const automationAuditOf = (token = '') =>
  ownResource([...AUTOMATION, 'audit'], () => listAudit(token));
