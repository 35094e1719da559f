import { openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { personalKv, readPersonal } from '@/core/storage/personalKv';

export const VITAL_ALERTS = openResource(['vital-alerts'], readVitalAlerts);

/** The master switch of the health alerts, and how many of them have not been seen. */
export function useVitalAlert(): { enabled: boolean; unreadCount: number } {
  const { data } = useResource(VITAL_ALERTS);
  return data ?? { enabled: true, unreadCount: 0 };
}

async function readVitalAlerts() {
  const [isOn, unreadCount] = await Promise.all([
    personalKv.get('vitalAlert.masterEnabled.v1').catch(() => null),
    readPersonal('vitalAlert.log.v1', countUnread),
  ]);
  return { enabled: (isOn ?? '1') === '1', unreadCount: unreadCount ?? 0 };
}

const countUnread = (log: unknown) =>
  Array.isArray(log) ? log.filter((entry) => entry?.read === false).length : undefined;
