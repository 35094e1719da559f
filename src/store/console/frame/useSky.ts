import { useEffect, useState } from 'react';

import { findMe } from '@/core/devices/whereabouts';
import { fetchSky, type SkyNow } from '@/store/customers/sky/skyService';

/** A mirror runs for weeks: the weather of the morning is not that of the evening. */
const FRESH_MS = 1_800_000;

/** The weather outside, as long as it is known. */
export function useSky(): SkyNow | null {
  const [sky, setSky] = useState<SkyNow | null>(null);
  useEffect(() => {
    let isOver = false;
    const look = async () => {
      const found = await skyHere();
      if (!isOver) setSky(found);
    };
    void look();
    const timer = setInterval(look, FRESH_MS);
    return () => {
      isOver = true;
      clearInterval(timer);
    };
  }, []);
  return sky;
}

async function skyHere(): Promise<SkyNow | null> {
  try {
    const { requestForegroundPermissionsAsync } = await import('expo-location');
    const { granted } = await requestForegroundPermissionsAsync();
    if (!granted) return null;
    const { latitude, longitude } = await findMe();
    return await fetchSky(latitude, longitude);
  } catch {
    // The season's own line stands where the weather would.
    return null;
  }
}
