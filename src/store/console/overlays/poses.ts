import { POSES, type Pose } from '@/core/images/poses';

type PoseOfSlot = { pose: Pose; isTurned?: true };

/** The person's left cheek and hand are at the mirror's left; for the right ones the drawing is turned over. */
export const POSE_OF_SLOT: Record<string, PoseOfSlot> = {
  'face-left': { pose: POSES.cheek },
  'face-front': { pose: POSES.face },
  'face-right': { pose: POSES.cheek, isTurned: true },
  'tongue-top': { pose: POSES.tongue },
  'tongue-bottom': { pose: POSES.underTongue },
  'hand-left-palm': { pose: POSES.palm, isTurned: true },
  'hand-left-back': { pose: POSES.back },
  'hand-right-palm': { pose: POSES.palm },
  'hand-right-back': { pose: POSES.back, isTurned: true },
};
