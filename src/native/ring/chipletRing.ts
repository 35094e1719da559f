/** What the ring measures when it is asked to. */
export type RingMetric = 'heartRate' | 'bloodOxygen' | 'temperature';

/**
 * A reading in `value`, sent while the ring measures and whenever it reports by itself; or how a measurement
 * that was asked for goes on and ends.
 */
export interface RingMeasurementEvent {
  type:
    | RingMetric
    | 'hrv'
    | 'stress'
    /** All steps of the day so far. */
    | 'step'
    /** 0 when the ring is not on the finger. */
    | 'wearing'
    | `${'progress' | 'done' | 'error'}:${RingMetric}`;
  /** Beats a minute, percent, milliseconds, an index from 1 to 100, or degrees Celsius. */
  value?: number;
  /** With a heart rate: how much its beats vary (RMSSD), in milliseconds. */
  extra?: number;
  /** Percent. */
  progress?: number;
  /** The results of a finished measurement, as far as there are any. */
  heartRate?: number;
  bloodOxygen?: number;
  temperature?: number;
  hrv?: number;
  stress?: number;
  /** "CHARGING", "NOT_WORN", "TIMEOUT" or "BUSY"; any other text is a plain failure. */
  reason?: string;
  /** The failure in words for the user. */
  message?: string;
}

export interface RingScanResult {
  /** The Bluetooth MAC. */
  address: string;
  name: string;
  /** In dBm: the higher, the nearer. */
  rssi?: number;
}

export interface RingConnectionEvent {
  state: 'connected' | 'disconnected' | 'failed';
}

/** Raw values of the pulse sensor, in the order in which they were sampled. */
export interface RingWaveformEvent {
  samples: { red: number; green: number }[];
}

/** A missing flag means that the ring can measure it. */
export interface RingCapabilities extends Partial<Record<RingMetric, boolean>> {
  /** It sits on its charger, where it cannot measure. */
  charging?: boolean;
}

export interface RingWearingStatus {
  connected: boolean;
  wearing: boolean;
  /** "NOT_WORN" when the ring says so itself. */
  reason: string;
}

/** What the ring has noted by itself. Every field but the time may be missing or 0. */
export interface RingHistorySample {
  /** Epoch seconds. */
  time: number;
  /** 1 awake, 2 light, 3 deep, 4 REM. */
  sleepType?: number;
  /** All steps since midnight. */
  stepCount?: number;
  exerciseIntensity?: number;
  heartRate?: number;
  heartRateVariability?: number;
  bloodOxygen?: number;
  stressIndex?: number;
  /** Hundredths of a degree Celsius. */
  temperature?: number;
}

/** Stands in an error's `code` and in its message. */
export type RingErrorCode =
  | 'ERR_BLUETOOTH_OFF'
  | 'ERR_RING_PERMISSION'
  | 'ERR_RING_NOT_CONNECTED'
  | 'ERR_RING_BUSY'
  | 'ERR_RING_SDK_INIT';

export type RingEvents = {
  onScanResult: (found: RingScanResult) => void;
  onConnectionChange: (event: RingConnectionEvent) => void;
  onMeasurement: (event: RingMeasurementEvent) => void;
  onWaveform: (event: RingWaveformEvent) => void;
};

/**
 * The phone's ring module. Each call resolves as soon as its command has been carried out, not at the end of
 * what it has started: scans, measurements and the waveform go on until they are stopped.
 */
export interface ChipletRing {
  hasPermissions(): Promise<boolean>;
  requestPermissions(): Promise<boolean>;
  isBluetoothEnabled(): Promise<boolean>;
  startScan(): Promise<void>;
  stopScan(): Promise<void>;
  connect(mac: string): Promise<void>;
  disconnect(): Promise<void>;
  isConnected(): Promise<boolean>;
  /** Percent. */
  getBattery(): Promise<number>;
  getCapabilities(): Promise<RingCapabilities>;
  getVersion(): Promise<string>;
  getBluetoothName(): Promise<string>;
  setBluetoothName(name: string): Promise<void>;
  /** How often the ring measures by itself, in seconds; 0 is never. */
  getCollectionPeriod(): Promise<number>;
  /** False when the ring refuses. */
  setCollectionPeriod(seconds: number): Promise<boolean>;
  factoryReset(): Promise<void>;
  restartDevice(): Promise<void>;
  /** Shows which ring it is. */
  flashLed(): Promise<void>;
  measureHeartRate(): Promise<void>;
  measureBloodOxygen(): Promise<void>;
  measureTemperature(): Promise<void>;
  stopMeasure(): Promise<void>;
  checkWearing(): Promise<RingWearingStatus>;
  /** From an epoch second on; 0 is everything. */
  readHistory(since: number): Promise<RingHistorySample[]>;
  /** False when the ring's firmware cannot stream. */
  setWaveformStreaming(on: boolean, config: number): Promise<boolean>;
  /** Notes what the app is doing, for the case that the module crashes. Older modules lack it. */
  setCrashStage?(stage: string): void;
  addListener<Name extends keyof RingEvents>(name: Name, listener: RingEvents[Name]): { remove(): void };
}
