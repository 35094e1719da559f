import type { LoginDevice } from '../safetyRequests';

export type LogKind = 'current' | 'known' | 'unknown';

/** Whether a sign-in came from this device, from another of the user's, or from neither. Devices go by their names. */
export function logKind(device: string | undefined, devices: readonly LoginDevice[]): LogKind {
  const current = devices.find(({ is_current }) => is_current)?.device_name;
  if (device && device === current) return 'current';
  const isKnown = devices.some(
    ({ device_name, is_trusted, is_current }) => device_name === device && (is_trusted || is_current),
  );
  return device && isKnown ? 'known' : 'unknown';
}
