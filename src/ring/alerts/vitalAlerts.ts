import { useEffect } from 'react';
import { createStore, useStore } from 'zustand';

import { showToast } from '@/core/dialogs/toast';
import { callServer, isMissing, isRefused, reasonOf, type CallOptions } from '@/core/requests/callServer';
import { isForGood } from '@/core/requests/isForGood';
import { pause } from '@/core/requests/pause';
import { getBarPermission, presentAlertNotification, requestBarPermission } from '@/core/notices/barNotices';
import { isNoticeWanted, wantNotice } from '@/core/notices/wantedNotices';
import { onPersonChange, readPersonal, writePersonal } from '@/core/storage/personalKv';
import { takeTurns } from '@/core/storage/takeTurns';
import { ALERT_METRICS, alertMessageOf, measuredText, type AlertMetric } from '@/core/vitals/alertWords';
import { degreesIn } from '@/core/vitals/temperature';
import { readTempUnit } from '@/core/vitals/useReadersUnits';
import { tpl } from '@/i18n/tpl';
import { tg } from '@/i18n/translate';
import type { RingMeasurementEvent } from '@/native/ring/chipletRing';
import type { ZodererIdentity } from '@/social/feed/feedRecords';

import type { SyncedVitals } from '../sync/syncedVitals';

import {
  asOf,
  COOLDOWN_MS,
  DEFAULT_ALERT_CONFIG,
  evaluateReading,
  normalizeValue,
  type AlertResult,
  type VitalAlertConfig,
  type VitalAlertThresholds,
} from './alertRules';
import {
  appendAlertLog,
  changeContacts,
  clearAlertLog,
  keepAccount,
  keepSettings,
  lastFiredAt,
  loadAlertConfig,
  loadAlertLog,
  loadContacts,
  loadLastFired,
  loadUntold,
  loadSwitches,
  markFired,
  markLogRead,
  updateDelivery,
  type AlertAccount,
  type AlertDelivery,
  type AlertSettings,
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
  const [lastJudged, { granted }] = await Promise.all([
    readPersonal(JUDGED, (value) => value as typeof judged),
    getBarPermission(),
    readStored(reader),
  ]);
  if (reader !== person) return;
  judged = lastJudged ?? {};
  alerts.setState({ notifyGranted: granted });
  await noteInterrupted();
  // Until there is a network, what the phone has holds.
  void askAccount().catch(() => {});
  // In a browser it could not be fetched any more once the network is gone.
  if (alerts.getState().contacts.length) void familyDelivery().catch(() => {});
}

/** Whom the app was telling when it was closed may not have heard: they can be told again. */
async function noteInterrupted() {
  for (const { id, delivery } of alerts.getState().log) {
    const { total, sent, failed } = delivery;
    if (total <= sent + failed) continue;
    alerts.setState({ log: await updateDelivery(id, { ...delivery, failed: total - sent }) });
  }
}

/** What is stored holds: another window may have changed it. */
async function readStored(reader = person) {
  const [switches, config, log, contacts] = await Promise.all([
    loadSwitches(),
    loadAlertConfig(),
    loadAlertLog(),
    loadContacts(),
  ]);
  if (reader === person) alerts.setState({ ...switches, config, log, contacts });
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

/** Two alerts of one moment must not both be told, and what was read before a change is not shown after it. */
const inTurn = takeTurns();

const readAgain = () => inTurn(() => readStored());

/** Writes something that is stored, and shows it as it then is. What was begun for the person before is dropped. */
async function change(work: () => Promise<Partial<AlertState>>) {
  const writer = person;
  const changed = await inTurn(async () => (writer === person ? work() : undefined));
  if (changed && writer === person) alerts.setState(changed);
}

const changeLog = (work: () => Promise<VitalAlertEntry[]>) => change(async () => ({ log: await work() }));

const PATH = '/vital-alerts';
const ANSWERS_WITHIN_MS = 10_000;
/** So long those who are to be told can wait. */
const ANSWERS_SOON_MS = 3000;

/** One after the other, so that an old answer never replaces a new one. No alert waits for them. */
const askInTurn = takeTurns();

const ask = (path: string, options: CallOptions = {}) =>
  callServer<AlertAccount>(path, { timeoutMs: ANSWERS_WITHIN_MS, ...options });

const RECIPIENTS = `${PATH}/recipients`;
const recipientPath = (userId: string) => `${RECIPIENTS}/${encodeURIComponent(userId)}`;

/** Recipients and thresholds belong to the account; what only the phone has moves there first. */
const askAccount = (path = PATH, options: CallOptions = {}) =>
  askInTurn(async () => {
    if (!sender.id) return;
    const asker = person;
    const { settings, first, changes, added = [], dropped = [] } = await loadUntold();
    if (first) await ask(`${PATH}/phone`, { body: first });
    if (changes) await ask(PATH, { method: 'PUT', body: changes });
    // Whom the account does not take, it says by the list that it gives back.
    for (const { userId, nickname } of added)
      await ask(RECIPIENTS, { body: { userId, nickname } }).catch(unlessRefused);
    for (const { userId } of dropped)
      await ask(recipientPath(userId), { method: 'DELETE' }).catch(unlessRefused);
    const account = await ask(path, options);
    if (asker === person) await change(() => keepAccount(account, settings));
  });

function unlessRefused(error: unknown) {
  if (!isRefused(error) || !isForGood(error.status)) throw error;
}

/** Holds on this phone at once; the account hears of it now, or when there is a network. */
async function changeSettings(settings: AlertSettings) {
  await change(() => keepSettings(settings));
  // What the account has not heard it is told the next time.
  await askAccount().catch(() => {});
}

/** Who is told is for the account to say: nobody must believe in a recipient who does not know of it. */
const changeRecipients = (
  path: string,
  options: CallOptions,
  onPhone: Parameters<typeof changeContacts>[0],
) =>
  askAccount(path, options).catch(async (error) => {
    const isAccountKnown = !(await loadUntold()).first;
    if (isMissing(error) && !isAccountKnown) {
      return change(async () => ({ contacts: await changeContacts(onPhone) }));
    }
    console.warn('[vital-alert] 设置没有保存', error);
    showToast({ kind: 'error', title: reasonOf(error, tg('保存失败，请稍后重试')) });
  });

type Reading = { metric: AlertMetric; reading: number; source: 'auto' | 'measure'; measuredAt?: number };

/** Tells of a reading that crosses a threshold, unless the same was told a moment ago. */
async function raise(reading: Reading): Promise<void> {
  const entry = await inTurn(() => note(reading));
  if (entry) tell(entry);
}

async function notify({ level, message, source, at }: VitalAlertEntry) {
  if (!(await isNoticeWanted('archive/realtime'))) return;
  const said = degreesIn(await readTempUnit(), message);
  const body = source === 'auto' ? `${said}\n${measuredText(at, tg)}` : said;
  await presentAlertNotification(tg('澄岚健康预警'), body, { sound: level === 'critical' });
}

function tell(entry: VitalAlertEntry) {
  void notify(entry);
  if (entry.level === 'critical') alerts.setState({ active: entry });
  // A slow network must not hold back the next alert.
  if (alerts.getState().familyNotify) void sendToFamily(entry);
}

async function note({
  metric,
  reading,
  source,
  measuredAt = Date.now(),
}: Reading): Promise<VitalAlertEntry | undefined> {
  await loadVitalAlerts();
  const writer = person;
  await readStored();
  const { enabled, config } = alerts.getState();
  const value = normalizeValue(metric, reading);
  const crossing = value === null ? null : evaluateReading(metric, value, config);
  if (!enabled || value === null || !crossing) return;

  const now = Date.now();
  const result = asOf(crossing, measuredAt, now);
  const since = now - lastFiredAt(await loadLastFired(), metric, result.level);
  // A clock that was set back must not silence the alerts until it has caught up.
  if ((since >= 0 && since < COOLDOWN_MS[result.level]) || writer !== person) return;
  const message = alertMessageOf({ ...result, metric, value }, tg);
  const entry = entryOf({ metric, value, message, at: measuredAt, source }, result);
  alerts.setState({ log: await appendAlertLog(entry) });
  await markFired(metric, result.level, now);
  return entry;
}

type Told = Pick<VitalAlertEntry, 'metric' | 'value' | 'message' | 'at' | 'source'>;

const entryOf = (told: Told, { level, direction, threshold }: AlertResult): VitalAlertEntry => ({
  id: `al_${Date.now()}_${told.metric}_${Math.random().toString(36).slice(2, 7).padEnd(5, '0')}`,
  ...told,
  level,
  direction,
  threshold,
  read: false,
  delivery: NOT_SENT,
});

const USUAL_TEST = 150;

/** Shows what an emergency is like, to the family as well. A real one a moment later is told all the same. */
async function sendTest() {
  await loadVitalAlerts();
  const value = alerts.getState().config.heartRate.criticalHigh ?? USUAL_TEST;
  const result: AlertResult = { level: 'critical', direction: 'high', threshold: value };
  const message = tpl(tg, '这是一条测试预警，并非真实读数。{message}', {
    message: alertMessageOf({ ...result, metric: 'heartRate', value }, tg),
  });
  const entry = entryOf({ metric: 'heartRate', value, message, at: Date.now(), source: 'test' }, result);
  await changeLog(() => appendAlertLog(entry));
  tell(entry);
}

/** Judges what a sync has brought. */
export async function judgeSynced(vitals?: SyncedVitals): Promise<void> {
  await loadVitalAlerts();
  await readAgain();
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
    if (result && isRecent && (result.level === 'critical' || isConfirmed)) {
      await raise({ metric: key, reading: value, source: 'auto', measuredAt: readAt * 1000 });
    }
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
    if (typeof value === 'number') await raise({ metric: key, reading: value, source: 'measure' });
  }
}

export const isTold = ({ state = 'told' }: VitalAlertContact) => state === 'told';

const NOT_SENT: AlertDelivery = { total: 0, sent: 0, failed: 0 };

const familyDelivery = () => import('./familyDelivery');

async function sendToFamily(entry: VitalAlertEntry): Promise<AlertDelivery> {
  await readAgain();
  // Somebody may have agreed since, or this phone may be new. Without a quick answer, what it has holds.
  await Promise.race([askAccount().catch(() => {}), pause(ANSWERS_SOON_MS)]);
  const { contacts: all, log } = alerts.getState();
  const contacts = all.filter(isTold);
  if (!contacts.length || !sender.id) return NOT_SENT;
  const total = contacts.length;
  const earlier = log.find(({ id }) => id === entry.id)?.delivery ?? entry.delivery;
  if (!earlier.total) await changeLog(() => updateDelivery(entry.id, { ...NOT_SENT, total }));
  const delivery = await familyDelivery()
    .then(async ({ deliverAlertToContacts, withdrawDelivery }) => {
      await withdrawDelivery(earlier);
      return deliverAlertToContacts(entry, contacts, sender, tg);
    })
    .catch(() => ({ total, sent: 0, failed: total }));
  await changeLog(() => updateDelivery(entry.id, delivery));
  return delivery;
}

const operations = {
  setEnabled: (enabled: boolean) => {
    if (enabled) void wantNotice('archive/realtime').catch(() => {});
    return changeSettings({ enabled });
  },
  setFamilyNotify: (familyNotify: boolean) => changeSettings({ familyNotify }),

  updateMetric: (metric: AlertMetric, patch: Partial<VitalAlertThresholds>) =>
    changeSettings({ config: { [metric]: patch } }),
  /** Another phone may have changed something, and those who were asked may have answered. */
  async readAgain() {
    await readAgain();
    await askAccount().catch(() => {});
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

  addContact: ({ userId, nickname }: VitalAlertContact) =>
    changeRecipients(RECIPIENTS, { body: { userId, nickname } }, (contacts) => [
      ...contacts.filter((one) => one.userId !== userId),
      { userId, nickname },
    ]),
  removeContact: (userId: string) =>
    changeRecipients(recipientPath(userId), { method: 'DELETE' }, (contacts) =>
      contacts.filter((one) => one.userId !== userId),
    ),
  sendToFamily,
  /** What could not be sent goes out by itself once there is a network: the log has to say so. */
  async settleDeliveries() {
    for (const { id, delivery } of alerts.getState().log) {
      if (!delivery.waiting) continue;
      const settled = await (await familyDelivery()).settleDelivery(delivery);
      if (settled !== delivery) await changeLog(() => updateDelivery(id, settled));
    }
  },

  sendTest,
  dismissActive: () => alerts.setState({ active: null }),
};

export type VitalAlertContext = AlertState &
  typeof operations & {
    unreadCount: number;
    /** Whether anybody but the user hears of an alert by itself. */
    isFamilyTold: boolean;
  };

/** The health alerts: their switches, thresholds and log, and whom of the family they reach. */
export function useVitalAlert(): VitalAlertContext {
  const state = useStore(alerts);
  useEffect(() => void loadVitalAlerts(), []);
  return {
    ...state,
    ...operations,
    unreadCount: state.log.filter(({ read }) => !read).length,
    isFamilyTold: state.familyNotify && state.contacts.some(isTold),
  };
}
