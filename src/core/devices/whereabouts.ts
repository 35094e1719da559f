import { Location, LocationProfile, type Position } from 'expo-location/next';
import { Platform } from 'react-native';

/** A place on the Earth, and within how many metres it is meant. */
export type Fix = { latitude: number; longitude: number; accuracy?: number | null };

const fixOf = ({ coordinates, horizontalAccuracy }: Position): Fix => ({
  ...coordinates,
  accuracy: horizontalAccuracy,
});

/** Where the device is; phones without Google's services find it by the system's own. Fails where nothing is known. */
export async function findMe(): Promise<Fix> {
  const position = await Location.getPosition({ maxCachedAge: 300, timeout: 10 });
  if (!position) throw new Error('The device does not know where it is.');
  return fixOf(position);
}

/** Ends what a run left going that was swiped away with the app: its notice would come back at every start. */
export const endLeftFollowing = (): Promise<void> => Location.stopBackgroundSession().catch(() => {});

/** Whether the way is known also while the phone is locked. */
export const FOLLOWS_WHEN_LOCKED = Platform.OS === 'android';

/** Follows the device until the signal ends it, on Android also while the phone is locked: `notice` says so there. */
export async function followMe(
  onFix: (fix: Fix) => void,
  signal: AbortSignal,
  notice: string,
): Promise<void> {
  const watch = Location.watchPosition({
    profile: LocationProfile.FITNESS,
    onPosition: (position) => onFix(fixOf(position)),
  });
  signal.addEventListener('abort', () => {
    watch.dispose();
    void Location.stopBackgroundSession().catch(() => {});
  });
  // Without it the way is followed as long as the app is looked at.
  await Location.ensureBackgroundSessionStarted({ notificationTitle: notice, stopOnTaskRemoved: true }).catch(
    () => {},
  );
  if (signal.aborted) void Location.stopBackgroundSession().catch(() => {});
}
