import * as Device from 'expo-device';
import { Platform } from 'react-native';

/** What the platform says about the device. */
export interface DeviceFacts {
  platform: string;
  manufacturer: string | null;
  brand: string | null;
  designName: string | null;
  productName: string | null;
  modelName: string | null;
  platformApiLevel: number | null;
  supportedCpuArchitectures: string[] | null;
  totalMemory: number | null;
  deviceYearClass: number | null;
  isDevice: boolean;
}

export const readDeviceFacts = (): DeviceFacts => ({ ...Device, platform: Platform.OS });
