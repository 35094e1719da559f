import type { ChipletRing } from './chipletRing';

const refuse = (message: string) => async () => {
  throw new Error(message);
};
const unavailable = refuse('当前环境不支持戒指蓝牙功能');
/** For what a user starts. */
const needsPhone = refuse('当前环境不支持戒指蓝牙功能，请在真机 App 中使用');
const no = async () => false;
const nothing = async () => {};

/** Answers where the build has no ring module, so that the rest of the app runs without a ring. */
export const absentRing: ChipletRing = {
  hasPermissions: no,
  requestPermissions: no,
  isBluetoothEnabled: no,
  startScan: needsPhone,
  stopScan: nothing,
  connect: needsPhone,
  disconnect: nothing,
  isConnected: no,
  getBattery: unavailable,
  getCapabilities: unavailable,
  getVersion: unavailable,
  getBluetoothName: unavailable,
  setBluetoothName: unavailable,
  getCollectionPeriod: unavailable,
  setCollectionPeriod: unavailable,
  factoryReset: unavailable,
  restartDevice: unavailable,
  flashLed: unavailable,
  measureHeartRate: unavailable,
  measureBloodOxygen: unavailable,
  measureTemperature: unavailable,
  stopMeasure: nothing,
  checkWearing: async () => ({ connected: false, wearing: false, reason: 'RING_NOT_CONNECTED' }),
  readHistory: unavailable,
  setWaveformStreaming: no,
  addListener: () => ({ remove() {} }),
};
