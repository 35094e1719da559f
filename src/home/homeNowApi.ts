import { useIsFocused } from 'expo-router';
import { useEffect, useRef } from 'react';

import { findMe } from '@/core/devices/whereabouts';
import { callServer } from '@/core/requests/callServer';
import { openResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import type { HomeNow } from './calendarLine';

/** Degrees with four decimals, about ten metres. */
type Place = { lat: string; lon: string };

/** Where the device was last found. */
let place: Place | undefined;
let wasAsked = false;

/** Asks for the permission at most once while the app runs. */
export async function resolveLocationCoords(): Promise<Place | undefined> {
  try {
    const location = await import('expo-location');
    let permission = await location.getForegroundPermissionsAsync();
    if (permission.status === 'undetermined' && !wasAsked) {
      wasAsked = true;
      permission = await location.requestForegroundPermissionsAsync();
    }
    if (!permission.granted) return undefined;
    const { latitude, longitude } = await findMe();
    return { lat: latitude.toFixed(4), lon: longitude.toFixed(4) };
  } catch {
    // Without a position there is no weather to tell.
    return undefined;
  }
}

async function hasMoved(): Promise<boolean> {
  const found = await resolveLocationCoords();
  const isElsewhere = found?.lat !== place?.lat || found?.lon !== place?.lon;
  place = found;
  return isElsewhere;
}

async function loadHomeNow(): Promise<HomeNow> {
  const now = await callServer<HomeNow | null>('/home/now', { query: place, isAnonymous: true });
  if (!now?.lunar) throw new Error('The reply names no day.');
  return now;
}

export const HOME_NOW = openResource(['home-now'], loadHomeNow);

/** The day and the weather here, asked for anew in every `period`. */
export function useHomeNow(period: number): HomeNow | undefined {
  const { data, reload } = useResource(HOME_NOW);
  const isFocused = useIsFocused();

  const loadedFor = useRef(period);
  useEffect(() => {
    if (loadedFor.current === period) return;
    loadedFor.current = period;
    void reload();
  }, [period, reload]);
  useEffect(() => {
    // Nothing waits for the position: it may take long, or a question to the user.
    if (isFocused) void hasMoved().then((isElsewhere) => isElsewhere && reload());
  }, [isFocused, period, reload]);

  return data;
}
