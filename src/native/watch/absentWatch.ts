import type { VeepooModule } from './veepooModule';

const refuse = (message: string) => async () => {
  throw new Error(message);
};
const unavailable = refuse('当前环境不支持维亿魄蓝牙功能');
const needsPhone = refuse('当前环境不支持维亿魄蓝牙功能，请在真机 App 中使用');
const no = async () => false;
const nothing = async () => {};

/** Answers where the build has no watch module. */
export const absentWatch: Omit<VeepooModule, 'addListener'> = {
  hasPermissions: no,
  requestPermissions: no,
  startScan: needsPhone,
  stopScan: nothing,
  connect: needsPhone,
  disconnect: nothing,
  isConnected: () => false,
  getBattery: unavailable,
  syncPersonalInfo: nothing,
  readDailyData: unavailable,
  checkWearing: async () => ({ connected: false, wearing: false, reason: 'BLE_NOT_CONNECTED' }),
  measureHeartRate: unavailable,
  measureBloodOxygen: unavailable,
  measureTemperature: unavailable,
  measureBloodPressure: unavailable,
  measureHrv: unavailable,
  measureEcg: unavailable,
  stopMeasure: nothing,
};
