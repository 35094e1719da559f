/** What tells a ring among the devices of an account. */
interface Device {
  name?: string;
  model?: string;
  address?: string;
  status?: string;
}

const isRingName = (text = '') => /曜衡|戒指/.test(text);

export const isRingDevice = (device: Device | string): boolean =>
  typeof device === 'string'
    ? isRingName(device)
    : !!device.model?.toLowerCase().startsWith('yaoheng-r') || isRingName(device.name);

const score = ({ status, address }: Device) => (status === 'connected' ? 2 : 0) + (address ? 1 : 0);

/** The user's ring: of several, rather the one that is linked, then one that can be found by its address. */
export const pickRingDevice = <Found extends Device>(devices: readonly Found[]): Found | null =>
  devices
    .filter(isRingDevice)
    .reduce<Found | null>((best, ring) => (best && score(best) >= score(ring) ? best : ring), null);
