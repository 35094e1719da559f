import { RingOwner } from '@/ring/link/RingOwner';

/** What the phone app runs beside its screens, whichever is open. */
export function BackgroundParts() {
  return <RingOwner />;
}
