import type { RingErrorCode } from '../chipletRing';

/** What can go wrong with a ring. */
export type RingFault =
  | 'bluetooth-off'
  | 'no-permission'
  | 'out-of-range'
  | 'busy'
  | 'sdk'
  | 'charging'
  | 'not-worn'
  | 'timeout'
  | 'no-stream';

type ByFault<Effect> = Partial<Record<RingFault, Effect>>;

/** Refuses a scan and a connection. */
export const RADIO_ERRORS: ByFault<RingErrorCode> = {
  'bluetooth-off': 'ERR_BLUETOOTH_OFF',
  'no-permission': 'ERR_RING_PERMISSION',
};

/** Refuses to measure. */
export const START_ERRORS: ByFault<RingErrorCode> = { busy: 'ERR_RING_BUSY', sdk: 'ERR_RING_SDK_INIT' };

/** Ends a measurement after some seconds. */
export const MEASURING_ERRORS: ByFault<{ second: number; reason: string; message: string }> = {
  charging: { second: 2, reason: 'CHARGING', message: '戒指正在充电，请取下充电器后重新测量' },
  'not-worn': { second: 2, reason: 'NOT_WORN', message: '未检测到佩戴，请将戒指戴紧后重试' },
  timeout: { second: 18, reason: 'TIMEOUT', message: '信号不稳定，本次采集未出值' },
};

const ERROR_TEXTS: Record<RingErrorCode, string> = {
  ERR_BLUETOOTH_OFF: '手机蓝牙未开启',
  ERR_RING_PERMISSION: '未获得蓝牙权限',
  ERR_RING_NOT_CONNECTED: '戒指未连接',
  ERR_RING_BUSY: '戒指正在进行另一项测量',
  ERR_RING_SDK_INIT: '戒指服务启动失败',
};

export const ringError = (code: RingErrorCode) =>
  Object.assign(new Error(`${code}: ${ERROR_TEXTS[code]}`), { code });
