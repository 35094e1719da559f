import { useEffect, useState } from 'react';

import { personalKv, readPersonal, writePersonal } from '@/core/storage/personalKv';

const KEY = '@life-archive/vital-visible-keys';

const keysOf = (value: unknown): string[] | undefined =>
  Array.isArray(value) && value.length ? value.filter((key) => typeof key === 'string') : undefined;

/** Which vital signs the user wants to see; null for all. */
export function useVitalVisibility() {
  const [visibleKeys, setVisibleKeys] = useState<readonly string[] | null>(null);
  useEffect(() => {
    let isShown = true;
    void readPersonal(KEY, keysOf).then((keys) => isShown && keys && setVisibleKeys(keys));
    return () => {
      isShown = false;
    };
  }, []);

  const save = (keys: readonly string[] | null) => {
    setVisibleKeys(keys);
    if (keys?.length) void writePersonal(KEY, keys);
    // The choice holds until the screen is left, should the device not take it.
    else personalKv.remove(KEY).catch(() => {});
  };
  return { visibleKeys, save };
}
