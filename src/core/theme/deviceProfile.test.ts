import type { DeviceFacts } from './deviceFacts';
import {
  buildDeviceProfile,
  classifyLayout,
  describeDevice,
  normalizeAbi,
  pickAbi,
  deviceProfileOf,
} from './deviceProfile';

const phone: DeviceFacts = {
  platform: 'android',
  manufacturer: 'HUAWEI',
  brand: 'HONOR',
  designName: null,
  productName: null,
  modelName: null,
  platformApiLevel: 29,
  supportedCpuArchitectures: ['armeabi-v7a', ''],
  totalMemory: 3072 * 1024 * 1024,
  deviceYearClass: 2022,
  isDevice: true,
};

test('a device is told by its names, its system level and its memory', () => {
  expect(deviceProfileOf(phone)).toMatchObject({
    vendor: 'honor',
    isHarmony: true,
    isEmui: false,
    isLowEnd: true,
    is32BitOnly: true,
    abis: ['armeabi-v7a'],
  });
  expect(deviceProfileOf({ ...phone, platformApiLevel: 28, totalMemory: null })).toMatchObject({
    isHarmony: false,
    isEmui: true,
    isLowEnd: false,
  });
});

test('the package fits the first of the processor’s instruction sets that is on offer', () => {
  expect(['aarch64', 'armeabi', 'amd64', 'i686', 'mips'].map(normalizeAbi)).toEqual([
    'arm64-v8a',
    'armeabi-v7a',
    'x86_64',
    'x86',
    undefined,
  ]);
  const device = ['arm64-v8a', 'armeabi-v7a'];
  expect(pickAbi(device, ['armeabi-v7a', 'x86'])).toBe('armeabi-v7a');
  expect(pickAbi(device, ['x86'])).toBeUndefined();
  expect(pickAbi(device)).toBe('arm64-v8a');
});

test.each([
  [359, 800, 'phone', 'compact'],
  [360, 800, 'phone', 'medium'],
  [700, 900, 'foldable', 'expanded'],
  [1280, 800, 'tablet', 'expanded'],
  [1080, 1920, 'tablet', 'large'],
])('a window of %i × %i is a %s, %s', (widthDp, heightDp, formFactor, sizeClass) =>
  expect(classifyLayout({ widthDp, heightDp })).toMatchObject({ formFactor, sizeClass }),
);

test('a device is described in one line', () => {
  const device = { ...buildDeviceProfile({ widthDp: 392.7, heightDp: 851.6 }), ...deviceProfileOf(phone) };
  expect(describeDevice(device)).toBe('android/phone/medium/393x852dp/honor/harmony/armeabi-v7a/low-end');
});
