import { useEffect, useRef } from 'react';
import { AppState } from 'react-native';

import { callServer } from '@/core/requests/callServer';
import { useSessionToken } from '@/core/session/useSessionToken';

import { MOST_SEEN, syncBarNotifications, type ServerNotice } from './barNotices';

/** The inbox holds notices of new versions for each channel. */
const CHANNEL = 'beta';

const FIRST_MS = 2500;
const EVERY_MS = 300_000;
const APART_MS = 60_000;
const AFTER_FAILURE_MS = 15_000;

/** Brings what is new in the inbox to the device's own notices while the app runs. */
export function NotificationSync() {
  const sessionToken = useSessionToken();
  const pace = useRef({ startedAt: 0, isRunning: false });

  useEffect(() => {
    if (!sessionToken) return;
    callServer('notifications/channel', { body: { channel: CHANNEL } }).catch(() => {});

    const run = async () => {
      const { startedAt, isRunning } = pace.current;
      if (isRunning || Date.now() - startedAt < APART_MS) return;
      pace.current = { startedAt: Date.now(), isRunning: true };
      try {
        const query = { channel: CHANNEL, limit: MOST_SEEN };
        const notices = await callServer<ServerNotice[] | null>('notifications', { query });
        await syncBarNotifications(notices ?? []);
      } catch {
        // Nobody waits for it; the next run comes sooner.
        pace.current.startedAt = Date.now() - APART_MS + AFTER_FAILURE_MS;
      }
      pace.current.isRunning = false;
    };
    const first = setTimeout(run, FIRST_MS);
    const every = setInterval(run, EVERY_MS);
    const changes = AppState.addEventListener('change', (state) => state === 'active' && void run());
    return () => {
      clearTimeout(first);
      clearInterval(every);
      changes.remove();
    };
  }, [sessionToken]);

  return null;
}
