import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { refuse } from '../core/refuse';
import { releaseDevice } from '../stores/leaving';
import { issueCredential } from '../stores/mirrorCredentials';
import { bindDevice, devicesOf, isBound } from '../stores/storeDevices';
import { storeOf } from '../stores/storeSessions';

const DEVICE_TYPES = ['viroza', 'pulse'];

export default {
  'GET /': (call) => ({ devices: devicesOf(call.records, storeOf(call).id) }),

  'POST /bind'(call) {
    const { device_id, device_type } = call.body;
    const isDevice = typeof device_id === 'string' && /^[\w-]{3,64}$/.test(device_id);
    if (!isDevice || !DEVICE_TYPES.includes(textOf(device_type))) refuse(400, '设备编号不正确');
    const store = storeOf(call);
    // A mirror lets in no other one: for that somebody has to sign in there.
    if (device_type === 'viroza' && device_id !== store.deviceId) refuse(403, '请在那台镜子上登录门店账号');
    const device = {
      store_id: store.id,
      device_id: textOf(device_id),
      device_type: textOf(device_type),
    };
    return { binding: bindDevice(call.records, device) };
  },

  'POST /unbind'(call) {
    const { binding_id, device_id } = call.body;
    const bindings = devicesOf(call.records, storeOf(call).id);
    const own = bindings.find((binding) => binding.id === binding_id || binding.device_id === device_id);
    if (!own && isBound(call.records, textOf(binding_id)))
      refuse(409, '这台设备不在当前门店名下，无需解绑。');
    if (own) releaseDevice(call.records, own);
    return {
      unbound: !!own,
      already: !own,
      device_id: own?.device_id ?? device_id,
      device_type: own?.device_type,
    };
  },

  'POST /credential'(call) {
    const store = storeOf(call);
    if (call.body.device_id !== store.deviceId) refuse(403, '本机尚未绑定到门店，请先用 APP 扫码绑定。');
    return issueCredential(call.records, store.loginId);
  },

  /** No pulse device can be read from here. */
  'GET /vitals'(call) {
    const hasDevice = devicesOf(call.records, storeOf(call).id).some(
      ({ device_type }) => device_type === 'pulse',
    );
    return { collected: false, reason: hasDevice ? 'PULSE_DRIVER_UNAVAILABLE' : 'PULSE_DEVICE_NOT_BOUND' };
  },
} satisfies Area;
