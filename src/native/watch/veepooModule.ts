import type { RingScanResult, RingWearingStatus } from '../ring/chipletRing';

export type WatchEvents = {
  onScanResult: (found: RingScanResult) => void;
  onConnectionChange: (event: unknown) => void;
  onMeasurement: (event: unknown) => void;
};

/** The phone's module for standard Bluetooth watches and bands. It finds body-fat scales by their names too. */
export interface VeepooModule {
  hasPermissions(): Promise<boolean>;
  requestPermissions(): Promise<boolean>;
  /** Reports the devices near by whose names hold one of the fragments. */
  startScan(nameFragments: readonly string[]): Promise<void>;
  stopScan(): Promise<void>;
  connect(address: string): Promise<void>;
  disconnect(): Promise<void>;
  isConnected(): boolean;
  /** Percent. */
  getBattery(): Promise<number>;
  syncPersonalInfo(info: object): Promise<void>;
  readDailyData(): Promise<unknown>;
  checkWearing(): Promise<RingWearingStatus>;
  measureHeartRate(): Promise<void>;
  measureBloodOxygen(): Promise<void>;
  measureTemperature(): Promise<void>;
  measureBloodPressure(): Promise<void>;
  measureHrv(): Promise<void>;
  measureEcg(): Promise<void>;
  stopMeasure(): Promise<void>;
  addListener<Name extends keyof WatchEvents>(name: Name, listener: WatchEvents[Name]): { remove(): void };
}
