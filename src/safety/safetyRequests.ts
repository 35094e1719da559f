import { showAlert } from '@/core/dialogs/showAlert';
import { callServer, isRefused, type CallOptions } from '@/core/requests/callServer';
import { fieldsOf, textOf } from '@/core/requests/replyFields';
import { markStale, ownResource } from '@/core/requests/resource';
import { withoutGaps } from '@/core/requests/withoutGaps';
import { daysInFull } from '@/i18n/dayInFigures';
import { inReadersClock } from '@/i18n/timeOfDay';
import { tg } from '@/i18n/translate';
import { zh } from '@/i18n/zh';

export type SafetyOverview = {
  score: number;
  level: string;
  deviceCount: number;
  loginDeviceCount: number;
  alertCount: number;
  suggestions?: string[];
};

/** Where the account is signed in. */
export type LoginDevice = {
  id: string;
  device_name: string;
  /** "web" for a browser, else a phone. */
  device_type?: string;
  is_current?: boolean;
  /** False for one that the service does not know as the user's. */
  is_trusted?: boolean;
  last_login_at?: string;
  location?: string;
};

export type BoundHardware = {
  id: string;
  name: string;
  model?: string;
  /** "ring", or another kind. */
  category?: string;
  status?: string;
  /** In percent. */
  battery?: number;
  created_at?: string;
};

/** All that the service tells of the account's safety: what is done on one of these pages shows on the others. */
export const SAFETY = ['safety'] as const;

export const safetyList = <T>(path: string) =>
  ownResource([...SAFETY, path], async () => withoutGaps(await callServer<T[] | null>(`safety/${path}`)));

export const SAFETY_OVERVIEW = ownResource([...SAFETY, 'overview'], () =>
  callServer<SafetyOverview>('safety/overview'),
);
export const LOGIN_DEVICES = safetyList<LoginDevice>('devices');
export const BOUND_HARDWARE = safetyList<BoundHardware>('hardware');

/** Does something; resolves to what the service says of it, where it says anything. */
export async function actOnSafety(path: string, options: CallOptions = {}): Promise<string> {
  try {
    const reply = await callServer<unknown>(`safety/${path}`, { method: 'POST', ...options });
    return textOf(fieldsOf(reply).message);
  } catch (error) {
    // It may be done all the same, such as a cancellation that runs now: the page then shows it.
    void markStale(SAFETY);
    throw error;
  }
}

/** Tells of an action that failed: with the service's own words, or that it was not reached. */
export function tellFailure(title: string, error: unknown, offline = zh('网络异常')) {
  const reason = isRefused(error) ? (error.reason ?? zh('请稍后重试')) : offline;
  showAlert(tg(title), tg(reason));
}

/** The device that the user holds; a service that marks none means the first. */
export const currentDeviceOf = (devices: readonly LoginDevice[]): LoginDevice | undefined =>
  devices.find(({ is_current }) => is_current) ?? devices[0];

/** Times come as the wall clock shows them, and are only cut. */
export const wallClock = (time?: string): string =>
  time ? inReadersClock(daysInFull(time.slice(0, 16).replace('T', ' '))) : '—';
