import type { LoginDevice } from '../safetyRequests';

export type LogKind = 'current' | 'known' | 'unknown';

type Login = {
  device?: string;
  /** The service knows the device, also when nobody is signed in there any more. */
  is_trusted?: boolean;
};

/** Whether a sign-in came from this device, from another of the user's, or from neither. Devices go by their names. */
export function logKind({ device, is_trusted: isTrusted }: Login, devices: readonly LoginDevice[]): LogKind {
  const current = devices.find(({ is_current }) => is_current)?.device_name;
  if (device && device === current) return 'current';
  const isKnown = devices.some(
    ({ device_name, is_trusted, is_current }) => device_name === device && (is_trusted || is_current),
  );
  return device && (isKnown || isTrusted) ? 'known' : 'unknown';
}
