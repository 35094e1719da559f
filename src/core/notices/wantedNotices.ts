import { callServer } from '../requests/callServer';
import { keep, latestKnown, ownResource } from '../requests/resource';
import { currentPerson } from '../session/person';

import type { NoticeKind } from './noticeCategories';
import { isWanted, switchOf, type NoticeSettings } from './noticeSettings';

export const NOTICE_SETTINGS_PATH = '/notifications/settings';

export const NOTICE_SETTINGS = ownResource(
  ['notice-settings'],
  () => callServer<NoticeSettings>(NOTICE_SETTINGS_PATH),
  { isKept: true },
);

/** Whether the device itself may tell of this: as the account last said, also without a network. */
export const isNoticeWanted = async (kind: NoticeKind): Promise<boolean> =>
  isWanted((await latestKnown(NOTICE_SETTINGS)) ?? {}, kind);

/** Switches a kind on for whoever has just asked for such a notice. */
export async function wantNotice(kind: NoticeKind): Promise<void> {
  if (await isNoticeWanted(kind)) return;
  const body = switchOf(kind, true);
  const settings = await callServer<NoticeSettings>(NOTICE_SETTINGS_PATH, { method: 'PUT', body });
  await keep(NOTICE_SETTINGS, currentPerson().id, settings);
}

const listeners = new Set<() => void>();

/** After somebody has changed of what they want to be reminded: what the device holds follows at once. */
export const remindAnew = () => listeners.forEach((listener) => listener());

export function onRemindAnew(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
