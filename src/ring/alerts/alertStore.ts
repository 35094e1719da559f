import { changePersonal, personalKv, readPersonal } from '@/core/storage/personalKv';
import { type AlertMetric } from '@/core/vitals/alertWords';

import {
  DEFAULT_ALERT_CONFIG,
  type AlertLevel,
  type AlertResult,
  type VitalAlertConfig,
  type VitalAlertThresholds,
} from './alertRules';

/** While they are being told, `total` is more than the others together. */
export interface AlertDelivery {
  total: number;
  sent: number;
  failed: number;
  /** The messages among the failed that wait on this phone and go out by themselves, by whom they are for. */
  waiting?: Record<string, string>;
}

/** One raised alert. */
export interface VitalAlertEntry extends Pick<AlertResult, 'level' | 'direction'> {
  id: string;
  metric: AlertMetric;
  value: number;
  /** The bound that was crossed; entries of older versions lack it. */
  threshold?: number;
  /** In the language in which it was raised. */
  message: string;
  /** When it was measured. */
  at: number;
  /** "auto" came with the ring's history; "test" was never measured. */
  source: 'auto' | 'measure' | 'test';
  read: boolean;
  /** Of the last sending to the family; all 0 until then. */
  delivery: AlertDelivery;
}

/** Somebody who hears of alerts; `userId` is their id in the community. */
export interface VitalAlertContact {
  userId: string;
  nickname: string;
  avatarUrl?: string | null;
  /** Only relatives are told without having agreed. Not known of those whom an older version left on the phone. */
  state?: 'told' | 'asked' | 'declined';
}

const CONFIG = 'vitalAlert.config.v1';
const LAST_FIRED = 'vitalAlert.lastFired.v1';
const LOG = 'vitalAlert.log.v1';
const CONTACTS = 'vitalAlert.contacts.v1';
const MOST_ENTRIES = 200;

const recordIn = (value: unknown) =>
  typeof value === 'object' && value !== null && !Array.isArray(value)
    ? (value as Record<string, unknown>)
    : undefined;

const listIn = <Item>(value: unknown) => (Array.isArray(value) ? (value as Item[]) : undefined);

/** The user's thresholds over the usual ones. */
function configIn(value: unknown): VitalAlertConfig {
  const stored = recordIn(value) ?? {};
  const rows = Object.entries(DEFAULT_ALERT_CONFIG).map(([metric, usual]) => [
    metric,
    { ...usual, ...recordIn(stored[metric]) },
  ]);
  return Object.fromEntries(rows);
}

export const loadAlertConfig = async (): Promise<VitalAlertConfig> =>
  (await readPersonal(CONFIG, configIn)) ?? DEFAULT_ALERT_CONFIG;

type LastFired = Record<string, number>;
const firedIn = (value: unknown) => recordIn(value) as LastFired | undefined;

export const loadLastFired = async (): Promise<LastFired> => (await readPersonal(LAST_FIRED, firedIn)) ?? {};

export const markFired = (metric: AlertMetric, level: AlertLevel, at: number): Promise<unknown> =>
  changePersonal(LAST_FIRED, firedIn, (fired) => ({ ...fired, [`${metric}:${level}`]: at }));

export const lastFiredAt = (fired: LastFired, metric: AlertMetric, level: AlertLevel): number =>
  fired[`${metric}:${level}`] ?? 0;

/** The newest first. */
export const loadAlertLog = async (): Promise<VitalAlertEntry[]> =>
  (await readPersonal(LOG, listIn<VitalAlertEntry>)) ?? [];

const changeLog = async (change: (log: VitalAlertEntry[]) => VitalAlertEntry[]): Promise<VitalAlertEntry[]> =>
  (await changePersonal(LOG, listIn<VitalAlertEntry>, (log = []) => change(log))).value;

export const appendAlertLog = (entry: VitalAlertEntry) =>
  changeLog((log) => [entry, ...log].slice(0, MOST_ENTRIES));

export const markLogRead = (ids: readonly string[]) =>
  changeLog((log) => log.map((entry) => (ids.includes(entry.id) ? { ...entry, read: true } : entry)));

export const updateDelivery = (id: string, delivery: AlertDelivery) =>
  changeLog((log) => log.map((entry) => (entry.id === id ? { ...entry, delivery } : entry)));

export const clearAlertLog = (): Promise<void> => personalKv.remove(LOG).catch(() => {});

export const loadContacts = async (): Promise<VitalAlertContact[]> =>
  (await readPersonal(CONTACTS, listIn<VitalAlertContact>)) ?? [];

const MASTER = 'vitalAlert.masterEnabled.v1';
const FAMILY = 'vitalAlert.familyNotify.v1';
const IS_IN_ACCOUNT = 'vitalAlert.isInAccount.v1';

/** Whether alerts are raised, and whether they go to the family by themselves. */
export async function loadSwitches() {
  const read = async (key: string) => ((await personalKv.get(key).catch(() => null)) ?? '1') === '1';
  const [enabled, familyNotify] = await Promise.all([read(MASTER), read(FAMILY)]);
  return { enabled, familyNotify };
}

/** What the account says of alerts. What was never chosen is missing. */
export type AlertAccount = {
  enabled?: boolean;
  familyNotify?: boolean;
  config?: Partial<Record<AlertMetric, Partial<VitalAlertThresholds>>>;
  contacts: VitalAlertContact[];
};

/** What this phone kept by itself, until it has once been brought to the account. */
export async function loadOwnOfPhone(): Promise<AlertAccount | undefined> {
  if (await personalKv.get(IS_IN_ACCOUNT)) return undefined;
  const [enabled, familyNotify] = await Promise.all([MASTER, FAMILY].map((key) => personalKv.get(key)));
  return {
    ...(enabled !== null && { enabled: enabled === '1' }),
    ...(familyNotify !== null && { familyNotify: familyNotify === '1' }),
    config: await readPersonal(CONFIG, (value) => recordIn(value) as AlertAccount['config']),
    contacts: await loadContacts(),
  };
}

/** Alerts are raised and told without a network, too: the phone has what the account last said. */
export async function keepAccount({
  enabled = true,
  familyNotify = true,
  config = {},
  contacts,
}: AlertAccount) {
  await personalKv.set(MASTER, enabled ? '1' : '0');
  await personalKv.set(FAMILY, familyNotify ? '1' : '0');
  await personalKv.set(CONFIG, JSON.stringify(config));
  await personalKv.set(CONTACTS, JSON.stringify(contacts));
  await personalKv.set(IS_IN_ACCOUNT, '1');
  return { enabled, familyNotify, config: configIn(config), contacts };
}
