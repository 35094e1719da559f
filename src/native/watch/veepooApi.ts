import { absentWatch } from './absentWatch';
import type { WatchEvents } from './veepooModule';
import { watchModule } from './watchModule';

const watch = watchModule ?? absentWatch;

/** Without the module there is nothing to hear, and no subscription. */
const on =
  <Name extends keyof WatchEvents>(name: Name) =>
  (listener: WatchEvents[Name]) =>
    watchModule?.addListener(name, listener) ?? null;

export const isVeepooSupported = () => watchModule !== null;
export const hasVeepooPermissions = () => watch.hasPermissions();
export const requestVeepooPermissions = () => watch.requestPermissions();
export const startVeepooScan = (nameFragments: readonly string[] = []) => watch.startScan(nameFragments);
export const stopVeepooScan = () => watch.stopScan();
export const connectVeepoo = (address: string) => watch.connect(address);
export const disconnectVeepoo = () => watch.disconnect();
export const isVeepooConnected = () => watch.isConnected();
export const getVeepooBattery = () => watch.getBattery();
export const syncVeepooPersonalInfo = (info: object) => watch.syncPersonalInfo(info);
export const readVeepooDailyData = () => watch.readDailyData();
export const checkVeepooWearing = () => watch.checkWearing();
export const measureVeepooHeartRate = () => watch.measureHeartRate();
export const measureVeepooBloodOxygen = () => watch.measureBloodOxygen();
export const measureVeepooTemperature = () => watch.measureTemperature();
export const measureVeepooBloodPressure = () => watch.measureBloodPressure();
export const measureVeepooHrv = () => watch.measureHrv();
export const measureVeepooEcg = () => watch.measureEcg();
export const stopVeepooMeasure = () => watch.stopMeasure();
export const onVeepooScanResult = on('onScanResult');
export const onVeepooConnectionChange = on('onConnectionChange');
export const onVeepooMeasurement = on('onMeasurement');

/** Watches under the names that `RingApi` has for rings. Nothing is queued here: each call goes straight through. */
export const VeepooApi = {
  isRingSupported: isVeepooSupported,
  hasPermissions: hasVeepooPermissions,
  requestPermissions: requestVeepooPermissions,
  startScan: startVeepooScan,
  stopScan: stopVeepooScan,
  connect: connectVeepoo,
  disconnect: disconnectVeepoo,
  isConnected: isVeepooConnected,
  getBattery: getVeepooBattery,
  checkWearing: checkVeepooWearing,
  measureHeartRate: measureVeepooHeartRate,
  measureBloodOxygen: measureVeepooBloodOxygen,
  measureTemperature: measureVeepooTemperature,
  stopMeasure: stopVeepooMeasure,
  onScanResult: onVeepooScanResult,
  onConnectionChange: onVeepooConnectionChange,
  onMeasurement: onVeepooMeasurement,
  /** A watch shows by its own screen which one it is. */
  flashLed: async () => {},
};
