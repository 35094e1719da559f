import type { DeviceFacts } from './deviceFacts';

/** A browser tells nothing that layout or updates could use; guessing it from the user agent costs 20 kB at every start. */
export const readDeviceFacts = (): DeviceFacts => ({
  platform: 'web',
  manufacturer: null,
  brand: null,
  designName: null,
  productName: null,
  modelName: null,
  platformApiLevel: null,
  supportedCpuArchitectures: null,
  totalMemory: null,
  deviceYearClass: null,
  isDevice: true,
});
