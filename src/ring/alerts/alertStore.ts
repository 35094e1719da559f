import { changePersonal, personalKv, readPersonal } from '@/core/storage/personalKv';

import {
  DEFAULT_ALERT_CONFIG,
  type AlertLevel,
  type AlertMetric,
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

/** A member of the family who hears of alerts; `userId` is their id in the community. */
export interface VitalAlertContact {
  userId: string;
  nickname: string;
  avatarUrl?: string | null;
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

/** Rejects where the store did not take it. */
async function save<Value>(changing: Promise<{ value: Value; isKept: boolean }>): Promise<Value> {
  const { value, isKept } = await changing;
  if (!isKept) throw new Error('The store did not take it.');
  return value;
}

export const changeThresholds = (
  metric: AlertMetric,
  patch: Partial<VitalAlertThresholds>,
): Promise<VitalAlertConfig> =>
  save(
    changePersonal(CONFIG, configIn, (config = DEFAULT_ALERT_CONFIG) => ({
      ...config,
      [metric]: { ...config[metric], ...patch },
    })),
  );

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

export const changeContacts = (change: (contacts: VitalAlertContact[]) => VitalAlertContact[]) =>
  save(changePersonal(CONTACTS, listIn<VitalAlertContact>, (contacts = []) => change(contacts)));
