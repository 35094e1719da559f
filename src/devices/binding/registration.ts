import type { RingScanResult } from '@/native/ring/chipletRing';

import type { DeviceCatalogEntry } from '../catalogue/deviceCatalogue';

export type DeviceRegistration = {
  name: string;
  brand: string;
  model: string;
  category: string;
  /** Only of a device that was found by Bluetooth. */
  address?: string;
};

/** What a device is registered as. The service keeps these texts, so they are the same in every language. */
export function registrationOf(device: DeviceCatalogEntry, picked?: RingScanResult): DeviceRegistration {
  const { key, name, brand, model, category } = device;
  // A scale is found with the weight of whoever stands on it, which is no part of its name.
  const found = picked?.name.replace(/ · 实时 .*/, '');
  const called = found ?? model;
  const address = picked && { address: picked.address.toUpperCase() };
  if (key === 'ble-watch') {
    return { name: `智能手表 · ${called}`, brand: '通用标准 BLE', model: called, category, ...address };
  }
  if (key === 'volai-scale') {
    return {
      name: `智能体脂秤 · ${called}`,
      ...recognizeScaleBrand(found ?? ''),
      category,
      ...address,
    };
  }
  return { name, brand, model, category, ...address };
}

const SCALES: readonly { isMeant: RegExp; brand: string; model: string }[] = [
  { isMeant: /yunmai/i, brand: '云麦', model: '好轻 Mini / SE' },
  { isMeant: /keep/i, brand: 'Keep', model: 'S2 / C1 Pro' },
  { isMeant: /huawei/i, brand: '华为', model: '体脂秤 3 Pro / H1' },
  { isMeant: /honor/i, brand: '荣耀', model: '体脂秤 2' },
  { isMeant: /^mi|xiaomi/i, brand: '小米', model: '体脂秤 2 / S400' },
  { isMeant: /volai|wolei|沃莱|窝莱/i, brand: '沃莱科技', model: 'FG2508WB' },
];

/** Whose scale it is, by the name under which it was found. */
export function recognizeScaleBrand(name: string): { brand: string; model: string } {
  const known = SCALES.find(({ isMeant }) => isMeant.test(name));
  return known ? { brand: known.brand, model: known.model } : { brand: '通用标准 BLE 秤', model: name };
}
