import { callServer, ServerError } from '@/core/requests/callServer';
import { recordsOf, textOf, textsOf } from '@/core/requests/replyFields';

import { clockOf } from '@/almanac/calendarDays';
import type { VirozaCustomer } from '@/store/customers/archive/customer';
import type { LunarDate } from '@/almanac/lunarDates';

const PATH = 'store-customers';

/** A customer as the store cloud keeps it, for all mirrors and the back office. */
export interface StoreCustomerRecord {
  id: string;
  /** The id on the mirror that entered the customer; empty for one of the back office. */
  localId: string;
  name: string;
  gender: VirozaCustomer['gender'];
  calendar: VirozaCustomer['calendar'];
  /** ISO timestamps; empty when there is none. */
  birthAt: string;
  /** False when only the date is known. */
  birthTimeKnown?: boolean;
  createdAt: string;
  updatedAt: string;
  lunarBirth: LunarDate | null;
  birthPlace: string;
  currentPlace: string;
  height?: number;
  weight?: number;
  phone: string;
  note: string;
  tags: string[];
  source: VirozaCustomer['source'];
}

/** A copy that has gone into another record of the same person, by which all mirrors know them. */
export interface JoinedCopy {
  id: string;
  into: string;
}

interface Login {
  session: string;
  deviceId: string;
}

export async function pushCustomer(login: Login, customer: VirozaCustomer): Promise<StoreCustomerRecord> {
  const body = { ...wireOf(customer), device_id: login.deviceId };
  const reply = await ask<{ customer?: unknown }>(PATH, login.session, { body, timeoutMs: 12_000 });
  return readRecord(reply?.customer) ?? refuseReply('云端档案返回格式异常。');
}

/** So many customers are read quickly; whoever else asks the server something is answered in between. */
const PAGE = 300;

/**
 * The customers of the store, or those who have changed since a moment; whoever changed last comes last. With the ids of
 * those whom the store has removed, and of those who were found to be somebody else whom it has.
 */
export async function pullCustomers(
  session: string,
  since?: string,
): Promise<{ records: StoreCustomerRecord[]; removed: string[]; joined: JoinedCopy[]; now?: number }> {
  const records: StoreCustomerRecord[] = [];
  const removed = new Set<string>();
  const joined = new Map<string, string>();
  let now: number | undefined;
  for (let from = since; ;) {
    const query = { since: from, limit: PAGE };
    const reply = await ask<Record<string, unknown>>(PATH, session, { query, timeoutMs: 8000 });
    for (const id of textsOf(reply?.removed)) removed.add(id);
    for (const { id, into } of recordsOf(reply?.joined)) joined.set(textOf(id), textOf(into));
    now = Date.parse(textOf(reply?.now)) || undefined;
    if (!Array.isArray(reply?.customers)) return refuseReply('服务端返回格式异常。');
    records.push(...reply.customers.map(readRecord).filter((record) => record !== null));
    const last = records.at(-1)?.updatedAt;
    if (reply.customers.length !== PAGE || !last || last === from) break;
    from = last;
  }
  return { records, removed: [...removed], joined: [...joined].map(([id, into]) => ({ id, into })), now };
}

/** Whoever goes into another copy keeps their photos and shared reports. */
export async function deleteCustomerRemote(
  session: string,
  { id, into }: Partial<JoinedCopy> & { id: string },
): Promise<void> {
  const query = { into };
  await ask(`${PATH}/${encodeURIComponent(id)}`, session, { method: 'DELETE', query, timeoutMs: 12_000 });
}

type Options = Pick<NonNullable<Parameters<typeof callServer>[1]>, 'method' | 'query' | 'body' | 'timeoutMs'>;

const ask = <T>(path: string, session: string, options: Options) =>
  callServer<T | null>(path, { ...options, headers: { 'x-store-session': session } });

function refuseReply(reason: string): never {
  throw new ServerError(200, { reason });
}

function wireOf(customer: VirozaCustomer) {
  const { birth, birthTimeKnown, lunarBirth, height = null, weight = null, phone = '', note = '' } = customer;
  return {
    local_id: customer.id,
    name: customer.name,
    gender: customer.gender,
    calendar: customer.calendar,
    birth_at: birth,
    birth_time: birth && birthTimeKnown !== false ? clockOf(new Date(birth)) : '',
    lunar_birth: lunarBirth,
    birth_place: customer.birthPlace ?? '',
    current_place: customer.currentPlace ?? '',
    height_cm: height,
    weight_kg: weight,
    phone,
    note,
    tags: customer.tags,
    source: 'viroza',
  };
}

/** Reads what the cloud sends; null for anything that is no record. */
function readRecord(wire: unknown): StoreCustomerRecord | null {
  const record = (wire ?? {}) as Record<string, unknown>;
  const id = text(record.id);
  if (!id) return null;
  return {
    id,
    localId: text(record.local_id),
    name: text(record.name),
    gender: record.gender === '男' || record.gender === '女' ? record.gender : '',
    calendar: record.calendar === 'lunar' ? 'lunar' : 'solar',
    birthAt: moment(record.birth_at),
    ...(!!record.birth_at && record.birth_time === '' && { birthTimeKnown: false }),
    createdAt: moment(record.created_at),
    updatedAt: moment(record.updated_at),
    lunarBirth: lunarDate(record.lunar_birth),
    birthPlace: text(record.birth_place),
    currentPlace: text(record.current_place),
    height: measure(record.height_cm),
    weight: measure(record.weight_kg),
    phone: text(record.phone),
    note: text(record.note),
    tags: Array.isArray(record.tags) ? record.tags.filter((tag) => typeof tag === 'string') : [],
    source: record.source === 'console' ? 'console' : 'viroza',
  };
}

const text = (value: unknown) => (typeof value === 'string' ? value : '');

function moment(value: unknown): string {
  const date = new Date(text(value));
  return Number.isNaN(date.getTime()) ? '' : date.toISOString();
}

function measure(value: unknown): number | undefined {
  const number = typeof value === 'string' ? parseFloat(value) : value;
  return Number.isFinite(number) ? (number as number) : undefined;
}

function lunarDate(value: unknown): LunarDate | null {
  if (!value || typeof value !== 'object') return null;
  const { year, month, day, leap } = value as Record<string, unknown>;
  return { year: Number(year) || 0, month: Number(month) || 0, day: Number(day) || 0, leap: leap === true };
}
