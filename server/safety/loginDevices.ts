import type { Call } from '../core/area';
import { noticesOf, tellIfWanted } from '../core/notices';
import type { Kept, OwnRecords } from '../core/records';
import { refuse } from '../core/refuse';
import { localTime, safetyOf } from './safetyRecords';

type LoginDevice = {
  name: string;
  isBrowser: boolean;
  /** The app's own id for itself there, else what the browser says of itself. */
  installation: string;
  sessionId: string;
  lastLoginAt: number;
  place?: string;
  /** The account's first device needs no time to become known. */
  isFirst: boolean;
};

export type Login = {
  device: string;
  deviceId: string;
  sessionId: string;
  place?: string;
  isReported?: true;
};

const DAY_MS = 86_400_000;
const KNOWN_AFTER_MS = 7 * DAY_MS;
const LOGGED_MS = 7 * DAY_MS;
const SAME_LOGIN_MS = 30 * 60_000;

export const devicesIn = (safety: OwnRecords) => safety.many<LoginDevice>('devices');
export const loginsIn = (safety: OwnRecords) => safety.many<Login>('logins');

const BROWSERS = [
  [/Edg\//, 'Edge'],
  [/Firefox\//, 'Firefox'],
  [/Chrom(e|ium)\//, 'Chrome'],
  [/Safari\//, 'Safari'],
] as const;

/** A browser has no name of its own to report. */
const browserIn = (agent: string) => BROWSERS.find(([pattern]) => pattern.test(agent))?.[1];

const UNNAMED = 'Android设备';
const LONGEST_NAME = 60;

/** A login, as far as it tells from where it comes. */
type Caller = Pick<Call, 'records' | 'userId' | 'sessionId' | 'header'>;

const installationOf = ({ header }: Caller) => header('x-anon-id') ?? header('user-agent') ?? '';

/** What the device is called, apart from the others: the app tells them by their names. */
function nameFor({ header }: Caller, reported: string, others: readonly LoginDevice[]): string {
  const browser = browserIn(header('user-agent') ?? '');
  const told = reported.trim().slice(0, LONGEST_NAME);
  const name = browser && (!told || told === UNNAMED) ? `${browser} 浏览器` : told || UNNAMED;
  return nameApart(
    name,
    others.map((other) => other.name),
  );
}

function addDevice(caller: Caller, reportedName = ''): Kept<LoginDevice> {
  const devices = devicesIn(safetyOf(caller.records, caller.userId));
  const all = devices.list();
  return devices.put({
    name: nameFor(caller, reportedName, all),
    isBrowser: !!browserIn(caller.header('user-agent') ?? ''),
    installation: installationOf(caller),
    sessionId: caller.sessionId,
    lastLoginAt: Date.now(),
    isFirst: all.length === 0,
  });
}

/** The device from which the call comes, with the call's session as the one login there. */
function deviceHere(call: Call): Kept<LoginDevice> {
  const devices = devicesIn(safetyOf(call.records, call.userId));
  const all = devices.list();
  const { sessionId } = call;
  const known =
    all.find((device) => device.sessionId === sessionId) ??
    all.find((device) => device.installation === installationOf(call));
  if (!known) return addDevice(call);
  if (known.sessionId === sessionId) return known;
  // The app has signed in anew and has let go of the login before.
  if (call.header('x-anon-id')) call.sessions.end(known.sessionId);
  return devices.patch(known.id, { sessionId, lastLoginAt: Date.now() });
}

function nameApart(name: string, taken: string[]): string {
  for (let number = 1; ; number += 1) {
    const tried = number === 1 ? name : `${name} ${number}`;
    if (!taken.includes(tried)) return tried;
  }
}

/** Whoever signs in from where the account has never been is noticed, whether their app tells of itself or not. */
export function noticeStranger(caller: Caller) {
  const { records, userId, header } = caller;
  const known = devicesIn(safetyOf(records, userId)).list();
  const installation = header('x-anon-id');
  if (installation && known.some((device) => device.installation === installation)) return;
  const device = addDevice(caller);
  noteInLog(caller, device);
  if (!device.isFirst) tellOfStranger(caller, device);
}

/** The app says how the device is called from which it has signed in. */
export function noteLogin(call: Call, reportedName: string) {
  const devices = devicesIn(safetyOf(call.records, call.userId));
  const device = deviceHere(call);
  const others = devices.list().filter(({ id }) => id !== device.id);
  const isUnnamed = device.name.startsWith(UNNAMED) && !!reportedName.trim();
  const named = isUnnamed
    ? devices.patch(device.id, {
        name: nameFor(call, reportedName, others),
        installation: installationOf(call),
      })
    : device;
  noteInLog(call, named);
  // What was told a moment ago, without the name.
  const wasTold = noticesOf(call.mine).find(noticeIdOf(named));
  if (isUnnamed && wasTold) tellOfStranger(call, named);
}

function noteInLog({ records, userId }: Caller, { id: deviceId, name, sessionId }: Kept<LoginDevice>) {
  const logins = loginsIn(safetyOf(records, userId));
  const [last] = logins.list({ limit: 1 });
  // Before a cancellation and after a new password the app signs in again on its own.
  const isSame = last?.deviceId === deviceId && Date.parse(last.created_at) > Date.now() - SAME_LOGIN_MS;
  if (isSame) logins.patch(last.id, { sessionId, device: name });
  else logins.put({ device: name, deviceId, sessionId });
}

const noticeIdOf = ({ id }: Kept<LoginDevice>) => `login-${id}`;

function tellOfStranger({ records, userId }: Caller, device: Kept<LoginDevice>) {
  const text = `您的账号刚刚在「${device.name}」登录。`;
  const notice = {
    title: '新设备登录提醒',
    summary: text,
    content: `${text}\n如果不是您本人，请到「设置 → 登录与操作日志」点「这不是我」，并尽快修改密码。`,
    sender: '安全中心',
  };
  tellIfWanted(records.of(userId), 'system/security', notice, { id: noticeIdOf(device) });
}

const isTrusted = ({ isFirst, created_at }: Kept<LoginDevice>) =>
  isFirst || Date.parse(created_at) < Date.now() - KNOWN_AFTER_MS;

/** Where the account is signed in now, this device first. A login that never said where it is stands there too. */
export function signedInDevices(call: Call) {
  const here = deviceHere(call);
  const sessions = new Map(call.sessions.list().map((session) => [session.id, session]));
  const devices = devicesIn(safetyOf(call.records, call.userId))
    .list()
    .filter(({ sessionId }) => sessions.has(sessionId));
  for (const { sessionId } of devices) sessions.delete(sessionId);
  const listed = devices.map((device) => ({
    id: device.id,
    device_name: device.name,
    device_type: device.isBrowser ? 'web' : 'phone',
    is_current: device.id === here.id,
    is_trusted: isTrusted(device),
    last_login_at: localTime(device.lastLoginAt),
    location: device.place,
  }));
  const silent = [...sessions.values()].map(({ id, startedAt }) => ({
    id,
    device_name: '未知设备',
    device_type: 'phone',
    is_current: false,
    is_trusted: false,
    last_login_at: localTime(startedAt),
    location: undefined,
  }));
  return [...listed, ...silent].sort((a, b) => Number(b.is_current) - Number(a.is_current));
}

/** Ends the login of another device, which is a strange one from then on. */
export function signOutDevice(call: Call, id: string): string {
  const devices = devicesIn(safetyOf(call.records, call.userId));
  const device = devices.find(id);
  const sessionId = device?.sessionId ?? call.sessions.list().find((session) => session.id === id)?.id;
  if (!sessionId) return refuse(404, '该设备已不在登录列表中');
  if (sessionId === call.sessionId) refuse(409, '这是您正在使用的设备');
  call.sessions.end(sessionId);
  if (device) devices.remove(id);
  return device?.name ?? '未知设备';
}

/** At these hours people sleep. */
const isAtNight = (time: string) => new Date(time).getHours() < 5;

export function recentLogins(safety: OwnRecords) {
  const since = Date.now() - LOGGED_MS;
  const known = new Set(
    devicesIn(safety)
      .list()
      .filter(isTrusted)
      .map(({ id }) => id),
  );
  return loginsIn(safety)
    .list()
    .filter(({ created_at }) => Date.parse(created_at) > since)
    .map(({ id, device, deviceId, created_at, place, isReported }) => ({
      id,
      deviceId,
      device,
      is_trusted: known.has(deviceId),
      time: localTime(created_at),
      location: place,
      ...(isAtNight(created_at) && { flag: 'abnormal_time' }),
      status: isReported ? 'reported' : 'normal',
    }));
}

export function reportLogin(call: Call, id: string) {
  const logins = loginsIn(safetyOf(call.records, call.userId));
  const login = logins.get(id);
  if (login.sessionId === call.sessionId) refuse(409, '这是您正在使用的设备');
  call.sessions.end(login.sessionId);
  const devices = devicesIn(safetyOf(call.records, call.userId));
  const device = devices.find(login.deviceId);
  if (device && device.sessionId !== call.sessionId) {
    call.sessions.end(device.sessionId);
    devices.remove(device.id);
  }
  logins.patch(id, { isReported: true });
  return login.device;
}
