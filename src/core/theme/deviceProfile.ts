import type { DeviceFacts } from './deviceFacts';
import { readDeviceFacts } from './deviceFacts';

/** A maker is found by one of its words in the device's names; the first row wins, so Honor comes before Huawei. */
const VENDORS = [
  ['honor', ['honor', '荣耀']],
  ['huawei', ['huawei', '华为']],
  ['xiaomi', ['xiaomi', 'redmi', 'mi ', 'poco', '小米', '红米']],
  ['realme', ['realme', '真我']],
  ['oneplus', ['oneplus', '一加']],
  ['oppo', ['oppo', '欧珀']],
  ['vivo', ['vivo', 'iqoo']],
  ['samsung', ['samsung', '三星']],
  ['meizu', ['meizu', '魅族']],
  ['motorola', ['motorola', 'moto', '摩托罗拉']],
  ['lenovo', ['lenovo', '联想']],
  ['nubia', ['nubia', 'red magic', '努比亚', '红魔']],
  ['transsion', ['tecno', 'infinix', 'itel']],
  ['sony', ['sony', '索尼']],
  ['google', ['google', 'pixel']],
] as const;

const FIRST_HARMONY_API_LEVEL = 29;
const LOW_END_MEMORY_MB = 3072;
const LOW_END_YEAR = 2017;

export type DeviceVendor = (typeof VENDORS)[number][0] | 'other';
export type Abi = 'arm64-v8a' | 'armeabi-v7a' | 'x86_64' | 'x86';
export type SizeClass = 'compact' | 'medium' | 'expanded' | 'large';
export type FormFactor = 'tv' | 'desktop' | 'foldable' | 'tablet' | 'phone' | 'unknown';

export interface DeviceProfile {
  platform: string;
  vendor: DeviceVendor;
  isHarmony: boolean;
  isEmui: boolean;
  isEmulator: boolean;
  isLowEnd: boolean;
  /** The processor's instruction sets, the preferred one first. */
  abis: string[];
  is32BitOnly: boolean;
  preferredAbi?: Abi;
  totalMemoryMb?: number;
  apiLevel?: number;
  model?: string;
}

export interface WindowFacts {
  widthDp: number;
  heightDp: number;
  deviceType?: 'phone' | 'tablet' | 'desktop' | 'tv';
  model?: string;
  platform?: string;
}

export interface DeviceLayout {
  formFactor: FormFactor;
  sizeClass: SizeClass;
  /** The window's shorter side. */
  swDp: number;
  orientation: 'portrait' | 'landscape';
}

export type LaidOutDevice = DeviceProfile & DeviceLayout & Pick<WindowFacts, 'widthDp' | 'heightDp'>;

let profile: DeviceProfile | undefined;

/** The device itself, which stays the same while the app runs. */
export function getDeviceProfileStatic(): DeviceProfile {
  return (profile ??= deviceProfileOf(readDeviceFacts()));
}

/** The device together with the window that the app has on it. */
export function buildDeviceProfile(window: WindowFacts): LaidOutDevice {
  const device = getDeviceProfileStatic();
  return {
    ...device,
    widthDp: window.widthDp,
    heightDp: window.heightDp,
    ...classifyLayout({ platform: device.platform, ...window }),
  };
}

export function deviceProfileOf(facts: DeviceFacts): DeviceProfile {
  const vendor = vendorOf(facts);
  const apiLevel = positive(facts.platformApiLevel);
  const totalMemoryMb = positive(facts.totalMemory && Math.round(facts.totalMemory / 1024 / 1024));
  const abis = (facts.supportedCpuArchitectures ?? []).filter(Boolean);
  const isHuaweiMade = vendor === 'huawei' || vendor === 'honor';
  const isHarmony = isHuaweiMade && (apiLevel ?? 0) >= FIRST_HARMONY_API_LEVEL;
  return {
    platform: facts.platform,
    vendor,
    isHarmony,
    isEmui: isHuaweiMade && !isHarmony,
    isEmulator: !facts.isDevice,
    isLowEnd: totalMemoryMb
      ? totalMemoryMb <= LOW_END_MEMORY_MB
      : facts.deviceYearClass !== null && facts.deviceYearClass <= LOW_END_YEAR,
    abis,
    is32BitOnly: abis.length > 0 && !abis.some((abi) => abi.includes('64')),
    preferredAbi: pickAbi(abis),
    totalMemoryMb,
    apiLevel,
    model: facts.modelName ?? undefined,
  };
}

function vendorOf({ manufacturer, brand, designName, productName }: DeviceFacts): DeviceVendor {
  const names = [manufacturer, brand, designName, productName].join(' ').toLowerCase();
  return VENDORS.find(([, words]) => words.some((word) => names.includes(word)))?.[0] ?? 'other';
}

const positive = (value: number | null) => (value && value > 0 ? value : undefined);

export function normalizeAbi(text: string): Abi | undefined {
  const name = text.toLowerCase();
  if (/arm64|aarch64/.test(name)) return 'arm64-v8a';
  if (name.includes('armv7') || (name.includes('arm') && !name.includes('64'))) return 'armeabi-v7a';
  if (/x86_64|amd64/.test(name)) return 'x86_64';
  if (/x86|i386|i686/.test(name)) return 'x86';
  return undefined;
}

/** The first of the device's instruction sets that is on offer; without an offer, its preferred one. */
export function pickAbi(deviceAbis: readonly string[], offered: readonly string[] = []): Abi | undefined {
  const offers = offered.filter(Boolean);
  return deviceAbis
    .map(normalizeAbi)
    .find((abi) => abi !== undefined && (offers.length === 0 || offers.includes(abi)));
}

export function classifySizeClass(swDp: number): SizeClass {
  if (swDp >= 840) return 'large';
  if (swDp >= 600) return 'expanded';
  return swDp >= 360 ? 'medium' : 'compact';
}

export function classifyLayout(window: WindowFacts): DeviceLayout {
  const swDp = Math.min(window.widthDp, window.heightDp);
  return {
    formFactor: formFactorOf(window, swDp),
    sizeClass: classifySizeClass(swDp),
    swDp,
    orientation: window.heightDp >= window.widthDp ? 'portrait' : 'landscape',
  };
}

function formFactorOf(
  { widthDp, heightDp, deviceType, model, platform }: WindowFacts,
  swDp: number,
): FormFactor {
  if (deviceType === 'tv') return 'tv';
  if (deviceType === 'desktop' && platform === 'web') return 'desktop';
  // An unfolded foldable has a squarish screen.
  if (swDp >= 600 && Math.max(widthDp, heightDp) / swDp < 1.45) return 'foldable';
  if (swDp >= 480 && /fold|flip|mate x|pocket/i.test(model ?? '')) return 'foldable';
  if (deviceType === 'tablet' || swDp >= 600) return 'tablet';
  return deviceType === 'phone' || swDp >= 300 ? 'phone' : 'unknown';
}

/** One line for logs, such as android/phone/medium/393x852dp/xiaomi/arm64-v8a. */
export function describeDevice(device: LaidOutDevice): string {
  return [
    device.platform,
    device.formFactor,
    device.sizeClass,
    `${Math.round(device.widthDp)}x${Math.round(device.heightDp)}dp`,
    device.vendor,
    device.isHarmony ? 'harmony' : device.isEmui && 'emui',
    device.preferredAbi,
    device.isLowEnd && 'low-end',
  ]
    .filter(Boolean)
    .join('/');
}
