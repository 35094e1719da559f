import { followMe, type Fix } from '@/core/devices/whereabouts';
import { tg } from '@/i18n/translate';

/** The Earth's mean diameter, in kilometres. */
const DIAMETER = 12_742;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** The way between two places, in kilometres. */
export function haversineKm(lat1: number, lon1: number, lat2: number, lon2: number): number {
  const half = (difference: number) => Math.sin(radians(difference) / 2) ** 2;
  const a = half(lat2 - lat1) + Math.cos(radians(lat1)) * Math.cos(radians(lat2)) * half(lon2 - lon1);
  return DIAMETER * Math.asin(Math.sqrt(a));
}

const wayBetween = (from: Fix, to: Fix) =>
  haversineKm(from.latitude, from.longitude, to.latitude, to.longitude);

const WORST_METRES = 30;
const JUMP_KM = 0.2;
const LEAST_KM = 0.005;

/** Adds up a way. Fixes that are not precise count for nothing, and nobody leaps two hundred metres. */
export function createTrack() {
  let last: Fix | undefined;
  return {
    /** The way from the last fix to this one, in kilometres; undefined for a fix that is not used. */
    add(fix: Fix): number | undefined {
      if ((fix.accuracy ?? 0) > WORST_METRES) return undefined;
      const way = last ? wayBetween(last, fix) : 0;
      // Somebody who stands still would gather a distance.
      if (last && way < LEAST_KM) return undefined;
      last = fix;
      return way < JUMP_KM ? way : 0;
    },
  };
}

/** Follows the device until the signal ends it. Where it may not, or cannot, nothing comes. */
export async function followPosition(onFix: (fix: Fix) => void, signal: AbortSignal): Promise<void> {
  try {
    const { requestForegroundPermissionsAsync } = await import('expo-location');
    if (!(await requestForegroundPermissionsAsync()).granted || signal.aborted) return;
    await followMe(onFix, signal, tg('正在记录运动路程'));
  } catch (error) {
    console.warn('[exercise] 没有定位', error);
  }
}
