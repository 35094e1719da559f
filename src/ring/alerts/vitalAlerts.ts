import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';

import { getBarPermission, presentAlertNotification, requestBarPermission } from '@/core/notices/barNotices';
import { onPersonChange, personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { tg } from '@/i18n/translate';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import type { ZodererIdentity } from '@/social/feed/feedRecords';

import type { SyncedVitals } from '../sync/syncedVitals';

import {
  ALERT_METRICS,
  alertMessageOf,
  COOLDOWN_MS,
  DEFAULT_ALERT_CONFIG,
  evaluateReading,
  normalizeValue,
  type AlertMetric,
  type VitalAlertConfig,
  type VitalAlertThresholds,
} from './alertRules';
import {
  appendAlertLog,
  clearAlertLog,
  lastFiredAt,
  loadAlertConfig,
  loadAlertLog,
  loadContacts,
  loadLastFired,
  markFired,
  markLogRead,
  saveAlertConfig,
  saveContacts,
  updateDelivery,
  type AlertDelivery,
  type VitalAlertContact,
  type VitalAlertEntry,
} from './alertStore';

interface AlertState {
  /** The master switch. */
  enabled: boolean;
  config: VitalAlertConfig;
  /** The newest first. */
  log: VitalAlertEntry[];
  contacts: VitalAlertContact[];
  /** Whether alerts go to the family by themselves. */
  familyNotify: boolean;
  notifyGranted: boolean;
  /** The critical alert on the screen. */
  active: VitalAlertEntry | null;
}

const AT_FIRST: AlertState = {
  enabled: true,
  config: DEFAULT_ALERT_CONFIG,
  log: [],
  contacts: [],
  familyNotify: true,
  notifyGranted: false,
  active: null,
};
const alerts = createStore<AlertState>(() => AT_FIRST);

const MASTER = 'vitalAlert.masterEnabled.v1';
const FAMILY = 'vitalAlert.familyNotify.v1';
const JUDGED = 'vitalAlert.judged.v1';

/** A reading from longer ago says nothing of how its wearer is now. */
const OLDEST_SEC = 86_400;

const NOBODY: ZodererIdentity = { id: '', nickname: '' };
let sender = NOBODY;

/** The last reading of each metric that came with a sync: a warning counts only when the next one confirms it. */
let lastSynced: Partial<Record<AlertMetric, number>> = {};
/** The last reading of each that has been judged, also before the app was last closed. `readAt` is in epoch seconds. */
let judged: Partial<Record<AlertMetric, { value: number; readAt: number }>> = {};

let loading: Promise<void> | undefined;
/** Rises with each person at the phone: what was begun for the one before is dropped. */
let person = 0;

/** What this person has set, and what they were told. */
export const loadVitalAlerts = (): Promise<void> => (loading ??= load(person));

async function load(reader: number) {
  const readSwitch = async (key: string) => ((await personalKv.get(key).catch(() => null)) ?? '1') === '1';
  const [enabled, familyNotify, config, log, contacts, lastJudged, { granted }] = await Promise.all([
    readSwitch(MASTER),
    readSwitch(FAMILY),
    loadAlertConfig(),
    loadAlertLog(),
    loadContacts(),
    readPersonal(JUDGED, (value) => value as typeof judged),
    getBarPermission(),
  ]);
  if (reader !== person) return;
  judged = lastJudged ?? {};
  alerts.setState({ enabled, familyNotify, config, log, contacts, notifyGranted: granted });
  // In a browser it could not be fetched any more once the network is gone.
  if (contacts.length) void familyDelivery().catch(() => {});
}

function beginAfresh() {
  person += 1;
  loading = undefined;
  lastSynced = {};
  judged = {};
  alerts.setState(AT_FIRST, true);
  void loadVitalAlerts();
}
onPersonChange(beginAfresh);

/** In whose name the family is told; nobody's while nobody is signed in. */
export function setAlertSender(next: ZodererIdentity = NOBODY) {
  const isAnother = next.id !== sender.id;
  sender = next;
  if (isAnother) beginAfresh();
}

let lastTurn: Promise<unknown> = Promise.resolve();

/** One change of the log after the other: two alerts of one moment must not lose each other. */
function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const done = lastTurn.then(change);
  lastTurn = done.catch(() => {});
  return done;
}

async function changeLog(change: () => Promise<VitalAlertEntry[]>) {
  const writer = person;
  const log = await inTurn(async () => (writer === person ? change() : undefined));
  if (log && writer === person) alerts.setState({ log });
}

type Source = VitalAlertEntry['source'];

/** Tells of a reading that crosses a threshold, unless the same was told a moment ago. */
async function raise(metric: AlertMetric, reading: number, source: Source): Promise<void> {
  const entry = await inTurn(() => note(metric, reading, source));
  if (!entry) return;
  const isCritical = entry.level === 'critical';
  void presentAlertNotification(tg('澄岚健康预警'), entry.message, { sound: isCritical });
  if (isCritical) alerts.setState({ active: entry });
  // A slow network must not hold back the next alert.
  if (alerts.getState().familyNotify) void sendToFamily(entry);
}

async function note(
  metric: AlertMetric,
  reading: number,
  source: Source,
): Promise<VitalAlertEntry | undefined> {
  await loadVitalAlerts();
  const writer = person;
  const { enabled, config } = alerts.getState();
  const value = normalizeValue(metric, reading);
  const result = value === null ? null : evaluateReading(metric, value, config);
  if (!enabled || value === null || !result) return;

  const { level, direction } = result;
  const at = Date.now();
  const since = at - lastFiredAt(await loadLastFired(), metric, level);
  // A clock that was set back must not silence the alerts until it has caught up.
  if ((since >= 0 && since < COOLDOWN_MS[level]) || writer !== person) return;
  const entry: VitalAlertEntry = {
    id: `al_${at}_${metric}_${Math.random().toString(36).slice(2, 7).padEnd(5, '0')}`,
    metric,
    value,
    level,
    direction,
    message: alertMessageOf(metric, result, value, tg),
    at,
    source,
    read: false,
    delivery: NOT_SENT,
  };
  alerts.setState({ log: await appendAlertLog(entry) });
  await markFired(metric, level, at);
  return entry;
}

/** Judges what a sync has brought. */
export async function judgeSynced(vitals?: SyncedVitals): Promise<void> {
  await loadVitalAlerts();
  if (!vitals || !alerts.getState().enabled) return;
  const judge = person;
  for (const { key } of ALERT_METRICS) {
    const value = normalizeValue(key, vitals[key]);
    const readAt = vitals.readAt[key] ?? 0;
    if (value === null) continue;
    // A ring that lies on the table has the same last reading with every sync.
    const last = judged[key];
    if (last && (readAt < last.readAt || (readAt === last.readAt && value === last.value))) continue;
    const { config } = alerts.getState();
    const result = evaluateReading(key, value, config);
    const isConfirmed = evaluateReading(key, lastSynced[key], config) !== null;
    const isRecent = Date.now() / 1000 - readAt < OLDEST_SEC;
    if (result && isRecent && (result.level === 'critical' || isConfirmed)) await raise(key, value, 'auto');
    if (judge !== person) return;
    lastSynced[key] = value;
    judged[key] = { value, readAt };
  }
  await writePersonal(JUDGED, judged);
}

/** Judges what a measurement has come to. */
export async function judgeMeasured(event: RingMeasurementEvent): Promise<void> {
  if (!event.type.startsWith('done:')) return;
  for (const { key } of ALERT_METRICS) {
    const value = event[key];
    if (typeof value === 'number') await raise(key, value, 'measure');
  }
}

const NOT_SENT: AlertDelivery = { total: 0, sent: 0, failed: 0 };

const familyDelivery = () => import('./familyDelivery');

async function sendToFamily(entry: VitalAlertEntry): Promise<AlertDelivery> {
  const { contacts, log } = alerts.getState();
  if (!contacts.length || !sender.id) return NOT_SENT;
  const total = contacts.length;
  const earlier = log.find(({ id }) => id === entry.id)?.delivery ?? entry.delivery;
  const delivery = await familyDelivery()
    .then(async ({ deliverAlertToContacts, withdrawDelivery }) => {
      await withdrawDelivery(earlier);
      return deliverAlertToContacts(entry, contacts, sender, tg);
    })
    .catch(() => ({ total, sent: 0, failed: total }));
  await changeLog(() => updateDelivery(entry.id, delivery));
  return delivery;
}

const switchTo = (field: 'enabled' | 'familyNotify', key: string) => async (on: boolean) => {
  await loadVitalAlerts();
  alerts.setState({ [field]: on });
  await personalKv.set(key, on ? '1' : '0').catch(() => {});
};

async function changeContacts(change: (contacts: VitalAlertContact[]) => VitalAlertContact[]) {
  await loadVitalAlerts();
  const contacts = change(alerts.getState().contacts);
  alerts.setState({ contacts });
  void familyDelivery().catch(() => {});
  await saveContacts(contacts);
}

const operations = {
  setEnabled: switchTo('enabled', MASTER),
  setFamilyNotify: switchTo('familyNotify', FAMILY),

  async updateMetric(metric: AlertMetric, patch: Partial<VitalAlertThresholds>) {
    await loadVitalAlerts();
    const { config } = alerts.getState();
    const next = { ...config, [metric]: { ...config[metric], ...patch } };
    alerts.setState({ config: next });
    await saveAlertConfig(next);
  },

  /** Without ids, all of them. */
  async markRead(ids?: readonly string[]) {
    const unread = ids ?? alerts.getState().log.flatMap(({ id, read }) => (read ? [] : id));
    if (unread.length) await changeLog(() => markLogRead(unread));
  },
  clearLog: () =>
    changeLog(async () => {
      await clearAlertLog();
      return [];
    }),

  /** The person may have changed it in the system's settings. */
  async checkNotify() {
    const { granted } = await getBarPermission();
    alerts.setState({ notifyGranted: granted });
  },
  /** Asks the system to let the app show notices. */
  async requestNotify(): Promise<boolean> {
    const notifyGranted = await requestBarPermission();
    alerts.setState({ notifyGranted });
    return notifyGranted;
  },

  addContact: (contact: VitalAlertContact) =>
    changeContacts((contacts) =>
      contacts.some(({ userId }) => userId === contact.userId) ? contacts : [...contacts, contact],
    ),
  removeContact: (userId: string) =>
    changeContacts((contacts) => contacts.filter((contact) => contact.userId !== userId)),
  sendToFamily,
  /** What could not be sent goes out by itself once there is a network: the log has to say so. */
  async settleDeliveries() {
    for (const { id, delivery } of alerts.getState().log) {
      if (!delivery.waiting) continue;
      const settled = await (await familyDelivery()).settleDelivery(delivery);
      if (settled !== delivery) await changeLog(() => updateDelivery(id, settled));
    }
  },

  /** Raises an alert for a reading that nobody has taken, with all that belongs to it. */
  simulate: (metric: AlertMetric, value: number) => raise(metric, value, 'measure'),
  dismissActive: () => alerts.setState({ active: null }),
};

export type VitalAlertContext = AlertState & typeof operations & { unreadCount: number };

/** The health alerts: their switches, thresholds and log, and whom of the family they reach. */
export function useVitalAlert(): VitalAlertContext {
  const state = useStore(alerts);
  useEffect(() => void loadVitalAlerts(), []);
  return { ...state, ...operations, unreadCount: state.log.filter(({ read }) => !read).length };
}
