import { useResource } from '@/core/requests/useResource';
import { kv, readStored } from '@/core/storage/kv';

/** The master switch of the health alerts, and how many of them have not been seen. */
export function useVitalAlert(): { enabled: boolean; unreadCount: number } {
  const { data } = useResource(['vital-alerts'], readVitalAlerts);
  return data ?? { enabled: true, unreadCount: 0 };
}

/** Both belong to the device, whoever is signed in. */
async function readVitalAlerts() {
  const [isOn, unreadCount] = await Promise.all([
    kv.get('vitalAlert.masterEnabled.v1').catch(() => null),
    readStored('vitalAlert.log.v1', countUnread),
  ]);
  return { enabled: (isOn ?? '1') === '1', unreadCount: unreadCount ?? 0 };
}

const countUnread = (log: unknown) =>
  Array.isArray(log) ? log.filter((entry) => entry?.read === false).length : undefined;
