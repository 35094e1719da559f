import {
  addNotificationResponseReceivedListener,
  AndroidImportance,
  AndroidNotificationPriority,
  AndroidNotificationVisibility,
  cancelAllScheduledNotificationsAsync,
  cancelScheduledNotificationAsync,
  clearLastNotificationResponse,
  getAllScheduledNotificationsAsync,
  getExactAlarmPermissionsAsync,
  getLastNotificationResponse,
  getPermissionsAsync,
  IosAuthorizationStatus,
  requestExactAlarmPermissionsAsync,
  requestPermissionsAsync,
  SchedulableTriggerInputTypes,
  scheduleNotificationAsync,
  setNotificationChannelAsync,
  setNotificationHandler,
  type NotificationPermissionsStatus,
  type NotificationResponse,
} from 'expo-notifications';
import { Platform } from 'react-native';

import type { NoticeChannel, NoticeTap, NoticeTime, SystemNotice } from './systemNotice';

// Also over the open app, where what merely came into the inbox disturbs nobody. A medicine's time and an alert are heard:
// without their sound Android gives them no banner either.
setNotificationHandler({
  handleNotification: async ({ request }) => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: !request.content.data?.notifId,
    shouldSetBadge: false,
  }),
});

type Permission = { granted: boolean; canAsk: boolean };

function permissionOf(status: NotificationPermissionsStatus): Permission {
  const isProvisional = status.ios?.status === IosAuthorizationStatus.PROVISIONAL;
  const granted = status.granted || isProvisional;
  return { granted, canAsk: !granted && status.canAskAgain !== false };
}

export const readPermission = async () => permissionOf(await getPermissionsAsync());
/** Asks where the system still lets us. */
export const askPermission = async () => permissionOf(await requestPermissionsAsync());

/** Creates a channel whose notices are seen and heard, or brings its name up to date. */
export async function setNoticeChannel({ id, name }: NoticeChannel): Promise<void> {
  await setNotificationChannelAsync(id, {
    name,
    importance: AndroidImportance.HIGH,
    lockscreenVisibility: AndroidNotificationVisibility.PUBLIC,
    sound: 'default',
    enableVibrate: true,
  });
}

const contentOf = ({ title, body, data, sound, isUrgent }: SystemNotice) => ({
  title,
  body,
  data,
  sound,
  priority: isUrgent ? AndroidNotificationPriority.MAX : undefined,
  // An iPhone keeps all else to itself while its owner sleeps or works.
  interruptionLevel: isUrgent ? ('timeSensitive' as const) : undefined,
});

/** At once. A channel gives it the name and the loudness that Android's settings tell. */
export async function showNotice(notice: SystemNotice, channelId?: string): Promise<void> {
  await scheduleNotificationAsync({ content: contentOf(notice), trigger: channelId ? { channelId } : null });
}

/** A phone rings by itself. */
export const RINGS_WHILE_OPEN_ONLY = false;
/** An iPhone keeps 64 notices of an app and drops the rest; Android sets 500 alarms. */
export const HOLDS_FEW = Platform.OS === 'ios';

/** Whether a reminder can ring on the minute: Android lets an app do so only where the user allows it. */
export const ringsOnTime = async (): Promise<boolean> => (await getExactAlarmPermissionsAsync()).granted;
/** Leads to the system's page for it, where it is not allowed yet. */
export const askToRingOnTime = async (): Promise<boolean> =>
  (await requestExactAlarmPermissionsAsync()).granted;

/** It stays scheduled when the app ends, and takes the place of an earlier one of the same id. */
export async function scheduleNotice(
  id: string,
  notice: SystemNotice,
  time: NoticeTime,
  channelId?: string,
): Promise<void> {
  const when =
    time instanceof Date
      ? { type: SchedulableTriggerInputTypes.DATE as const, date: time }
      : { type: SchedulableTriggerInputTypes.DAILY as const, hour: time.hour, minute: time.minute };
  await scheduleNotificationAsync({
    identifier: id,
    content: contentOf({ ...notice, isUrgent: true }),
    // An alarm rings also while the phone saves its battery.
    trigger: { ...when, delivery: 'alarmClock', channelId },
  });
}

export async function scheduledNoticeIds(): Promise<string[]> {
  return (await getAllScheduledNotificationsAsync()).map(({ identifier }) => identifier);
}

/** Everything that would still ring. */
export const cancelAllNotices = (): Promise<void> => cancelAllScheduledNotificationsAsync();

export const cancelNotice = (id: string): Promise<void> => cancelScheduledNotificationAsync(id);

const tapOf = ({ notification: { request, date } }: NotificationResponse): NoticeTap => ({
  id: request.identifier,
  at: date,
  data: request.content.data,
});

/** Follows taps until the returned function is called. */
export function onNoticeTap(follow: (tap: NoticeTap) => void): () => void {
  const taps = addNotificationResponseReceivedListener((response) => follow(tapOf(response)));
  return () => taps.remove();
}

/** The tap that opened the app; it is given once. */
export function takeOpeningTap(): NoticeTap | undefined {
  const response = getLastNotificationResponse();
  clearLastNotificationResponse();
  return response ? tapOf(response) : undefined;
}
