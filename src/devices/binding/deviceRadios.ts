import { zh } from '@/i18n/zh';
import type { RingScanResult } from '@/native/ring/chipletRing';
import { BodyScale, subscribeScaleData } from '@/native/scale/bodyScale';
import type { ScaleReading } from '@/native/scale/bodyScaleModule';
import { VeepooApi } from '@/native/watch/veepooApi';
import { normalizeMac } from '@/ring/link/ringAddress';
import { RingApi } from '@/ring/link/ringApi';

/** A way to find devices of one kind near by. */
export type DeviceRadio = {
  isSupported: () => boolean;
  requestPermissions: () => Promise<boolean>;
  startScan: () => Promise<unknown>;
  /** Also when no scan runs. */
  stopScan: () => void;
  /** Hears each device again and again; gives back its undoing. */
  onFound: (listener: (found: RingScanResult) => void) => () => void;
  nothingFound: string;
};

const WATCH_NAME_FILTERS = [
  'mi ',
  'mi band',
  'redmi',
  'xiaomi',
  'huawei',
  'honor',
  'amazfit',
  'zepp',
  'garmin',
  'watch',
  'band',
  'gt ',
];

const SCALE_NAME_FILTERS = [
  'mi scale',
  'mi body',
  'mi weight',
  'xiaomi',
  'huawei',
  'honor',
  'yunmai',
  'keep',
  'volai',
  'wolei',
  'scale',
  'body fat',
  'weight',
];

const ignored = () => {};

const watch: DeviceRadio = {
  isSupported: VeepooApi.isRingSupported,
  requestPermissions: VeepooApi.requestPermissions,
  startScan: () => VeepooApi.startScan(WATCH_NAME_FILTERS),
  stopScan: () => void VeepooApi.stopScan().catch(ignored),
  onFound: (listener) => {
    const finds = VeepooApi.onScanResult(listener);
    return () => finds?.remove();
  },
  nothingFound: zh(
    '未发现附近手表/手环广播，请保持设备亮屏、开启蓝牙广播后重试；厂商加密协议设备请经官方健康应用授权同步',
  ),
};

/** The devices of the catalogue that can be searched for, by their keys. */
export const DEVICE_RADIOS: ReadonlyMap<string, DeviceRadio> = new Map([
  [
    'yaoheng-ring',
    {
      isSupported: () => RingApi.isRingSupported(),
      requestPermissions: () => RingApi.requestPermissions(),
      startScan: () => RingApi.startScan(),
      stopScan: () => void RingApi.stopScan().catch(ignored),
      onFound: (listener) => {
        const finds = RingApi.onScanResult(listener);
        return () => finds.remove();
      },
      nothingFound: zh(
        '未发现戒指。若戒指已连接则无需配对；否则请确认已从充电仓取出、处于配对模式并靠近手机后重试',
      ),
    },
  ],
  ['ble-watch', watch],
  [
    // Scales are found by their names, and by the weights that they send.
    'volai-scale',
    {
      ...watch,
      async startScan() {
        await VeepooApi.startScan(SCALE_NAME_FILTERS);
        await BodyScale.startScan().catch(ignored);
      },
      stopScan() {
        watch.stopScan();
        void BodyScale.stopScan().catch(ignored);
      },
      onFound(listener) {
        const names = new Map<string, string>();
        const stopFinds = watch.onFound((found) => {
          names.set(normalizeMac(found.address) ?? found.address, found.name);
          listener(found);
        });
        const readings = subscribeScaleData((reading) => {
          const found = scaleFound(reading, names);
          if (found) listener(found);
        });
        return () => {
          stopFinds();
          readings.remove();
        };
      },
      nothingFound: zh(
        '未发现体脂秤广播，请踩亮秤面（显示 0.0）并靠近手机后重试；沃莱秤可扫描说明书二维码直达绑定',
      ),
    },
  ],
]);

/**
 * A scale that sends weights, as a find; null for one without a proper address. Its weights name no make: what it was
 * called before goes on standing.
 */
export function scaleFound(
  { address, weight, rssi }: ScaleReading,
  names: ReadonlyMap<string, string> = new Map(),
): RingScanResult | null {
  const mac = normalizeMac(address);
  if (!mac) return null;
  const name = names.get(mac) || '体脂秤';
  return {
    address: mac,
    name: weight > 5 ? `${name} · 实时 ${weight.toFixed(1)}kg` : name,
    rssi: Number.isFinite(rssi) ? rssi : -60,
  };
}
