import { fmtDate } from '@/almanac/calendarDays';
import { showAlert } from '@/core/dialogs/showAlert';
import { ServerError } from '@/core/requests/callServer';
import { readStored, writeStored } from '@/core/storage/kv';
import { takeTurns } from '@/core/storage/takeTurns';
import { currentSession, storeIdNow } from '@/store/account/storeLogin';
import { getDeviceId } from '@/store/account/storeSession';
import { fmtDay, type VirozaCustomer } from '@/store/customers/archive/customer';
import {
  customersNow,
  isCustomerKept,
  isListComplete,
  updateCustomerList,
} from '@/store/customers/archive/customerList';
import { removeCustomer, upsertCustomer, withVisitsOf } from '@/store/customers/archive/customerArchive';
import { UNJUDGED } from '@/store/customers/reckoning/birthChart';

import { idOnMirror } from './idOnMirror';
import {
  deleteCustomerRemote,
  pullCustomers,
  pushCustomer,
  type JoinedCopy,
  type StoreCustomerRecord,
} from './storeCustomersApi';

/** How a call ended; the hint is for the staff. */
export interface CloudResult {
  ok: boolean;
  hint: string;
}

/** Cloud copies of customers who were removed here: a reply that was on its way must not bring them back. */
const discarded = new Set<string>();

/** Those of them whose removal the cloud has not confirmed, also from before the mirror was last started. */
const UNCONFIRMED = 'cl_viroza_unconfirmed_removals';
type Removal = {
  id: string;
  /** Missing on older ones: they go when the cloud's list shows them. */
  storeId?: string;
  /** By which the mirrors know the record of the same person that stays. */
  into?: string;
};
const removalsIn = (value: unknown): Removal[] =>
  Array.isArray(value) ? value.map((one) => (typeof one === 'string' ? { id: one } : one)) : [];
const inTurn = takeTurns();
const unconfirmed = async () => (await readStored(UNCONFIRMED, removalsIn)) ?? [];
const changeUnconfirmed = (change: (removals: Removal[]) => Removal[]) =>
  inTurn(async () => writeStored(UNCONFIRMED, change(await unconfirmed())));

/** How far this mirror has read a store's customers, and how many copies it had of them then. */
const SEEN = 'cl_viroza_cloud_seen';
type Seen = { storeId: string; until: string; copies: number };

/** Those who are here as the cloud had them at a moment. */
const copiesUntil = (until: string) =>
  customersNow().filter(({ remoteId, syncedAt = 0 }) => remoteId && syncedAt <= Date.parse(until)).length;

/** Undefined where one of them has got lost here: only the whole list brings them back. */
async function seenOf(storeId: string): Promise<Seen | undefined> {
  const seen = await readStored(SEEN, (value) => value as Seen);
  return seen?.storeId === storeId && copiesUntil(seen.until) >= seen.copies ? seen : undefined;
}

/** Copies a customer to the store cloud and notes on the latest record where the copy is. */
export async function pushCustomerToCloud(customer: VirozaCustomer): Promise<CloudResult> {
  const login = await currentSession();
  if (!login) return { ok: false, hint: '未登录门店账号，档案只存在本机' };
  try {
    const deviceId = login.deviceId ?? (await getDeviceId());
    const copy = await pushCustomer({ session: login.session, deviceId }, customer);
    if (isCustomerKept(customer.id)) void updateCustomerList((latest) => linkCopy(latest, customer.id, copy));
    else void removeRemoteQuietly(copy.id);
    return { ok: true, hint: '已同步到门店云端' };
  } catch (error) {
    return { ok: false, hint: hintOf(error, '同步失败') };
  }
}

const linkCopy = (list: VirozaCustomer[], customerId: string, copy: StoreCustomerRecord) =>
  list.map((customer) =>
    customer.id === customerId
      ? {
          ...customer,
          remoteId: copy.id,
          syncedAt: agreedAt(copy),
          // A visit may have ended meanwhile.
          isUnsent: copy.tags.join() === customer.tags.join() ? undefined : customer.isUnsent,
        }
      : customer,
  );

/** The cloud's own time, by which it will tell whether its copy has changed since. */
const agreedAt = ({ updatedAt }: StoreCustomerRecord) => (updatedAt ? Date.parse(updatedAt) : Date.now());

const DAY_MS = 86_400_000;
let isClockTold = false;

/** By a wrong clock ages, seasons and the ends of grants are wrong. It is told of once, until it is right again. */
function tellOfClock(now: number) {
  const isWrong = Math.abs(now - Date.now()) > DAY_MS;
  if (isWrong && !isClockTold) {
    showAlert(
      '本机日期不对',
      `镜子显示的是 ${fmtDate(new Date())}，今天是 ${fmtDate(new Date(now))}。年龄、节气和授权到期都会算错，请先在系统设置里打开自动校时。`,
    );
  }
  isClockTold = isWrong;
}

/** Brings what other mirrors and the back office entered into the archive. */
export async function pullAndMerge(): Promise<CloudResult & { added: number; updated: number }> {
  const nothing = { ok: false, added: 0, updated: 0 };
  const login = await currentSession();
  if (!login) return { ...nothing, hint: '未登录门店账号，暂不拉取云端档案' };
  try {
    // In a list that is not read yet, the copies would stand in the way of the originals and their visits.
    if (!(await isListComplete())) return { ...nothing, hint: '本机档案暂时读不出来，请稍后再同步' };
    const removals = await unconfirmed();
    for (const { id } of removals) discarded.add(id);
    const storeId = login.account.id;
    // Copies that should be gone show in the whole list alone.
    const seen = removals.length ? undefined : await seenOf(storeId);
    const {
      records,
      removed: gone,
      joined,
      now = Date.now(),
    } = await pullCustomers(login.session, seen?.until);
    tellOfClock(now);
    const listed = new Set(records.map(({ id }) => id));
    for (const { id, into } of removals) if (listed.has(id)) void removeRemoteQuietly(id, { into });
    const wanted = records.filter(({ id }) => !discarded.has(id));
    if (storeIdNow() !== storeId) return { ...nothing, hint: '登录的门店已更换，请重新同步' };
    const until = records.map(({ updatedAt }) => updatedAt).reduce(latestOf, seen?.until ?? '');
    const noteSeen = async (isKept: boolean) => {
      const now: Seen = { storeId, until, copies: copiesUntil(until) };
      if (isKept && until) await writeStored(SEEN, now);
    };
    const isGone = ({ id, remoteId = '' }: VirozaCustomer) => gone.includes(remoteId) || gone.includes(id);
    const isNoted = ({ remoteId }: VirozaCustomer) => joined.some(({ id }) => id === remoteId);
    const { added, updated } = mergeRecords(customersNow(), wanted);
    if (!added && !updated && !customersNow().some((one) => isGone(one) || isNoted(one))) {
      void noteSeen(true);
      const total = (seen?.copies ?? 0) + records.length;
      return { ...nothing, ok: true, hint: `云端已是最新（${total} 位客户）` };
    }
    void updateCustomerList((latest) =>
      withJoined(mergeRecords(latest, wanted).list, joined).filter((customer) => !isGone(customer)),
    ).then(noteSeen);
    return { ok: true, added, updated, hint: `云端同步：新增 ${added} 位，更新 ${updated} 位` };
  } catch (error) {
    return { ...nothing, hint: hintOf(error, '云端档案拉取失败') };
  }
}

/** Entered or served here before the store had logged in or while there was no line: nobody else knows of it yet. */
export const waitsForCloud = ({ remoteId, bound, clUserId, isUnsent }: VirozaCustomer) =>
  (!remoteId || isUnsent) && !bound && !clUserId;

/** Brings what others have entered, and sends whom only this mirror has. */
export async function syncWithCloud(): Promise<CloudResult> {
  const pulled = await pullAndMerge();
  const waiting = customersNow().filter(waitsForCloud);
  const storeId = storeIdNow();
  let failure = pulled.ok ? '' : pulled.hint;
  if (pulled.ok) {
    for (const customer of waiting) {
      if (storeIdNow() !== storeId) break;
      const { ok, hint } = await pushCustomerToCloud(customer);
      if (!ok) failure = hint;
    }
  }
  const left = customersNow().filter(waitsForCloud).length;
  if (left) return { ok: false, hint: `还有 ${left} 位没有上云：${failure || '请稍后再同步'}` };
  return waiting.length ? { ok: true, hint: `已把 ${waiting.length} 位客户补传到云端` } : pulled;
}

/** For who has come from elsewhere than the cloud: the next time it tells of everybody whom the store has removed. */
export const readWholeCloud = (): Promise<unknown> => writeStored(SEEN, null);

const latestOf = (one: string, other: string) => (one > other ? one : other);

export function mergeRecords(list: VirozaCustomer[], records: StoreCustomerRecord[]) {
  const merged = [...list];
  const places = new Map<string, number>();
  const note = ({ id, remoteId }: VirozaCustomer, place: number) => {
    places.set(`here ${id}`, place);
    if (remoteId) places.set(`cloud ${remoteId}`, place);
  };
  merged.forEach(note);
  let [added, updated] = [0, 0];
  for (const record of records) {
    const place = places.get(`here ${record.localId}`) ?? places.get(`cloud ${record.id}`);
    if (place === undefined) {
      const customer = customerOf(record);
      note(customer, merged.push(customer) - 1);
      added += 1;
    } else if (isNews(record, merged[place])) {
      merged[place] = customerOf(record, merged[place]);
      updated += 1;
    }
  }
  return { list: merged, added, updated };
}

/** Lays together here whom staff have found at another mirror to be one person. */
const withJoined = (list: VirozaCustomer[], joined: readonly JoinedCopy[]): VirozaCustomer[] =>
  joined.reduce((customers, { id, into }) => {
    const gone = customers.find(({ remoteId }) => remoteId === id);
    const kept = customers.find((customer) => customer.id === into);
    if (!gone || !kept) return customers;
    const whole = { ...withVisitsOf(kept, gone), alsoFiledAs: [...(kept.alsoFiledAs ?? []), gone.id] };
    return upsertCustomer(removeCustomer(customers, gone.id), whole);
  }, list);

function isNews(record: StoreCustomerRecord, known: VirozaCustomer): boolean {
  if (!record.updatedAt) return known.remoteId !== record.id;
  return !known.syncedAt || Date.parse(record.updatedAt) > known.syncedAt;
}

/** What the cloud does not keep stays as it is here. */
function customerOf(record: StoreCustomerRecord, known?: VirozaCustomer): VirozaCustomer {
  const { id, localId, name, birthAt, createdAt, updatedAt, phone, note, ...shared } = record;
  return {
    bound: false,
    constitution: UNJUDGED,
    reports: [],
    id: idOnMirror(record),
    createdAt: createdAt ? Date.parse(createdAt) : Date.now(),
    ...known,
    ...shared,
    name: name || known?.name || '未命名客户',
    birth: birthAt || known?.birth || '',
    phone: phone || undefined,
    note: note || undefined,
    ...(known?.isUnsent && { tags: known.tags }),
    remoteId: id,
    syncedAt: agreedAt(record),
  };
}

/**
 * Deletes what the cloud has of a customer who was removed here: their copy, photos and shared reports. It knows them by
 * the copy's id, and without one by their id on the mirror. Of whom staff have joined to another copy only theirs goes.
 */
export async function removeRemoteQuietly(
  id: string | undefined,
  { storeId = storeIdNow(), into }: Omit<Removal, 'id'> = {},
): Promise<void> {
  if (!id) return;
  discarded.add(id);
  await changeUnconfirmed((removals) => [...removals.filter((one) => one.id !== id), { id, storeId, into }]);
  const login = await currentSession();
  if (!login) return;
  try {
    await deleteCustomerRemote(login.session, { id, into });
    await changeUnconfirmed((removals) => removals.filter((one) => one.id !== id));
  } catch (error) {
    console.warn('[mirror] 云端档案删除未确认', id, error);
  }
}

/** Whoever was removed without a line goes as soon as there is one. */
export async function repeatRemovals(): Promise<void> {
  const storeId = storeIdNow();
  if (!storeId) return;
  for (const removal of await unconfirmed()) {
    if (removal.storeId === storeId) await removeRemoteQuietly(removal.id, removal);
  }
}

/** Where a customer is kept, for the detail view. */
export function syncCaption({ remoteId, syncedAt }: VirozaCustomer): string {
  if (!remoteId) return '仅本机 · 未上云';
  return syncedAt ? `已上云 · ${fmtDay(syncedAt)}` : '已上云';
}

function hintOf(error: unknown, fallback: string): string {
  if (!(error instanceof ServerError)) return fallback;
  if (error.status === 0) return '连不上门店服务，请检查网络。';
  return error.reason ?? `同步失败（${error.status}）`;
}
