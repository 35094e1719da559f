import { entryIn } from '@/almanac/entryIn';
import { fieldsOf, numberOf, recordsOf, textOf, textsOf, type Fields } from '@/core/requests/replyFields';

import { askStore, malformed } from './storeRequest';
import type { StoreSession } from './storeSession';

/** A device that is registered to a store. */
export interface StoreDeviceBinding {
  id: string;
  storeId: string;
  deviceId: string;
  deviceType: string;
  /** "active" while the device belongs to the store. */
  status: string;
  /** An ISO timestamp. */
  boundAt?: string;
}

const bindingOf = (fields: Fields): StoreDeviceBinding => ({
  id: textOf(fields.id),
  storeId: textOf(fields.store_id),
  deviceId: textOf(fields.device_id),
  deviceType: textOf(fields.device_type),
  status: textOf(fields.status),
  ...(textOf(fields.bound_at) && { boundAt: textOf(fields.bound_at) }),
});

export async function listDevices(session: string): Promise<StoreDeviceBinding[]> {
  const { devices } = await askStore('/store-devices', { session });
  return recordsOf(devices)
    .map(bindingOf)
    .filter(({ id }) => id);
}

type Device = { deviceId: string; deviceType: 'viroza' | 'pulse' };

export async function bindDevice(
  session: string,
  { deviceId, deviceType }: Device,
): Promise<StoreDeviceBinding> {
  const reply = await askStore('/store-devices/bind', {
    session,
    body: { device_id: deviceId, device_type: deviceType },
  });
  const binding = bindingOf(fieldsOf(reply.binding));
  if (!binding.id) throw malformed('设备绑定返回格式异常，请联系管理员。');
  return binding;
}

export async function unbindDevice(session: string, { id, deviceId }: StoreDeviceBinding) {
  const reply = await askStore('/store-devices/unbind', {
    session,
    body: { binding_id: id, device_id: deviceId },
  });
  /** Somebody had released the device before. */
  return { already: reply.already === true };
}

let lastCredential: { of: string; credential: string; until: number } | undefined;

const CREDENTIAL_TTL_MS = 300_000;
/** A credential this close to its end might not arrive in time. */
const CREDENTIAL_MARGIN_MS = 30_000;

/** Proves for a few minutes that the asking mirror is bound to the store. It belongs to the login it was issued for. */
export async function getDeviceCredential({ session, deviceId }: StoreSession): Promise<string> {
  if (lastCredential?.of === session && lastCredential.until - CREDENTIAL_MARGIN_MS > Date.now()) {
    return lastCredential.credential;
  }
  const askedAt = Date.now();
  const reply = await askStore('/store-devices/credential', { session, body: { device_id: deviceId } });
  const credential = textOf(reply.credential);
  if (!credential) throw malformed('设备凭证获取失败，请联系管理员。');
  const lifetime = numberOf(reply.ttl_ms) ?? 0;
  lastCredential = {
    of: session,
    credential,
    until: askedAt + (lifetime > 0 ? lifetime : CREDENTIAL_TTL_MS),
  };
  return credential;
}

export interface PulseVitals {
  /** Beats per minute. */
  rate: number | null;
  /** Empty when the device does not tell. */
  shape: string;
  depth: string;
  rhythm: string;
  /** At the positions 寸, 关 and 尺. */
  left: string[];
  right: string[];
}

/** What the store's pulse device answered, with a hint for the staff. */
export interface PulseProbe {
  state: 'ready' | 'driver_unavailable' | 'no_device' | 'offline';
  hint: string;
  vitals: PulseVitals | null;
}

const ABSENT: Record<string, Pick<PulseProbe, 'state' | 'hint'> | undefined> = {
  PULSE_DRIVER_UNAVAILABLE: {
    state: 'driver_unavailable',
    hint: '脉诊仪已绑定到门店，但本机没有它的蓝牙驱动，读不到脉象 —— 报告里这一节不出现',
  },
  PULSE_DEVICE_NOT_BOUND: {
    state: 'no_device',
    hint: '本店还没有绑定脉诊仪。绑定后并接上驱动，才能采集寸关尺脉象',
  },
};

export async function probePulseDevice(session: string): Promise<PulseProbe> {
  const reply = await askStore('/store-devices/vitals', { session });
  if (reply.collected !== true || !reply.vitals) {
    const absent = entryIn(ABSENT, textOf(reply.reason)) ?? {
      state: 'offline',
      hint: '脉诊仪未连接，本次不采集脉象',
    };
    return { ...absent, vitals: null };
  }
  const { rate, shape, depth, rhythm, left, right } = fieldsOf(reply.vitals);
  return {
    state: 'ready',
    hint: '脉诊仪已连接，本次读数可写入报告',
    vitals: {
      rate: numberOf(rate),
      shape: textOf(shape),
      depth: textOf(depth),
      rhythm: textOf(rhythm),
      left: textsOf(left),
      right: textsOf(right),
    },
  };
}
