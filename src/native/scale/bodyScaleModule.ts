/** What a scale near by, or a connected one, shows. */
export interface ScaleReading {
  /** The Bluetooth MAC. */
  address: string;
  /** In kilograms; 0 while nobody stands on it. */
  weight: number;
  /** The weight has settled. */
  stabilized: boolean;
  /** In dBm: the higher, the nearer. */
  rssi?: number;
}

export type ScaleEvents = { onScaleData: (reading: ScaleReading) => void };

/** The phone's module for body-fat scales. */
export interface ScaleModule {
  isSupported(): Promise<boolean>;
  hasPermissions(): Promise<boolean>;
  requestPermissions(): Promise<boolean>;
  /** Reports what the scales near by show. */
  startScan(): Promise<boolean>;
  stopScan(): Promise<boolean>;
  /** Reports what this one shows. */
  connectScale(address: string): Promise<boolean>;
  disconnectScale(): Promise<boolean>;
  addListener(name: 'onScaleData', listener: ScaleEvents['onScaleData']): { remove(): void };
}
