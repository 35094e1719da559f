/** What tells a ring among the devices of an account. */
interface Device {
  name?: string;
  model?: string;
  address?: string;
  status?: string;
  updated_at?: string;
}

const isRingName = (text = '') => /曜衡|戒指/.test(text);

export const isRingDevice = (device: Device | string): boolean =>
  typeof device === 'string'
    ? isRingName(device)
    : !!device.model?.toLowerCase().startsWith('yaoheng-r') || isRingName(device.name);

const score = ({ status, address }: Device) => (status === 'connected' ? 2 : 0) + (address ? 1 : 0);

/**
 * The user's ring: of several, rather the one that is linked, then one that can be found by its address. Among equals
 * it is the one that was bound or linked last: the ring before it was lost or laid aside.
 */
export const pickRingDevice = <Found extends Device>(devices: readonly Found[]): Found | null =>
  devices
    .filter(isRingDevice)
    .sort((a, b) => score(b) - score(a) || (b.updated_at ?? '').localeCompare(a.updated_at ?? ''))
    .at(0) ?? null;
