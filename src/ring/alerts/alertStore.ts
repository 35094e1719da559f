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

/** Where the service knows of no recipients, the phone does. */
export const changeContacts = async (
  change: (contacts: VitalAlertContact[]) => VitalAlertContact[],
): Promise<VitalAlertContact[]> =>
  (await changePersonal(CONTACTS, listIn<VitalAlertContact>, (contacts = []) => change(contacts))).value;

const MASTER = 'vitalAlert.masterEnabled.v1';
const FAMILY = 'vitalAlert.familyNotify.v1';
/** What the account last said. The phone may have more: chosen without a network, or with an older version of the app. */
const ACCOUNT = 'vitalAlert.account.v1';

/** Whether alerts are raised, and whether they go to the family by themselves. */
export async function loadSwitches() {
  const read = async (key: string) => ((await personalKv.get(key).catch(() => null)) ?? '1') === '1';
  const [enabled, familyNotify] = await Promise.all([read(MASTER), read(FAMILY)]);
  return { enabled, familyNotify };
}

export type AlertSettings = {
  enabled?: boolean;
  familyNotify?: boolean;
  config?: Partial<Record<AlertMetric, Partial<VitalAlertThresholds>>>;
};

/** What the account says of alerts. What was never chosen is missing. */
export type AlertAccount = AlertSettings & { contacts: VitalAlertContact[] };

const loadSettings = async () => ({ ...(await loadSwitches()), config: await loadAlertConfig() });

async function saveSettings({ enabled, familyNotify, config }: Awaited<ReturnType<typeof loadSettings>>) {
  await personalKv.set(MASTER, enabled ? '1' : '0');
  await personalKv.set(FAMILY, familyNotify ? '1' : '0');
  await personalKv.set(CONFIG, JSON.stringify(config));
  return { enabled, familyNotify, config };
}

const withUsual = ({ enabled = true, familyNotify = true, config }: AlertSettings) => ({
  enabled,
  familyNotify,
  config: configIn(config),
});

/** Some settings laid over others, bound by bound. */
const laidOver = (below: AlertSettings, above: AlertSettings) => {
  const { config = {}, ...switches } = above;
  const metrics = Object.entries(config).map(([metric, bounds]) => [
    metric,
    { ...below.config?.[metric as AlertMetric], ...bounds },
  ]);
  return withUsual({ ...below, ...switches, config: { ...below.config, ...Object.fromEntries(metrics) } });
};

const changedFields = <Fields extends object>(now: Fields, before: Fields): Partial<Fields> =>
  Object.fromEntries(
    Object.entries(now).filter(([field, value]) => value !== before[field as keyof Fields]),
  ) as Partial<Fields>;

/** Undefined where both say the same. */
function changesSince(before: AlertSettings, now: AlertSettings): AlertSettings | undefined {
  const [{ config: bounds, ...switches }, { config: boundsBefore, ...switchesBefore }] = [now, before].map(
    withUsual,
  );
  const metrics = (Object.keys(bounds) as AlertMetric[]).flatMap((metric) => {
    const changed = changedFields(bounds[metric], boundsBefore[metric]);
    return Object.keys(changed).length ? [[metric, changed]] : [];
  });
  const changes = {
    ...changedFields(switches, switchesBefore),
    ...(metrics.length && { config: Object.fromEntries(metrics) }),
  };
  return Object.keys(changes).length ? changes : undefined;
}

const accountIn = (value: unknown) => recordIn(value) as AlertAccount | undefined;

/** What is to be told to the account first, with the settings as they then were. */
export async function loadUntold() {
  const [account, settings, contacts] = await Promise.all([
    readPersonal(ACCOUNT, accountIn),
    loadSettings(),
    loadContacts(),
  ]);
  // Of a phone that was never asked, only what departs from the usual was chosen.
  if (!account) return { settings, first: { ...changesSince({}, settings), contacts } };
  const isIn = (list: readonly VitalAlertContact[], { userId }: VitalAlertContact) =>
    list.some((one) => one.userId === userId);
  return {
    settings,
    changes: changesSince(account, settings),
    added: contacts.filter((one) => !isIn(account.contacts, one)),
    dropped: account.contacts.filter((one) => !isIn(contacts, one)),
  };
}

/** Holds at once, whatever the network does. */
export const keepSettings = async (changes: AlertSettings) =>
  saveSettings(laidOver(await loadSettings(), changes));

/** Alerts are raised and told without a network, too. What was chosen while the account answered stays. */
export async function keepAccount(account: AlertAccount, asked: AlertSettings) {
  const later = changesSince(asked, await loadSettings()) ?? {};
  const settings = await saveSettings(laidOver(account, later));
  const { contacts } = account;
  await personalKv.set(CONTACTS, JSON.stringify(contacts));
  await personalKv.set(ACCOUNT, JSON.stringify(account));
  return { ...settings, contacts };
}
