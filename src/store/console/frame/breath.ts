import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

/** Each part is 1 unless named. */
type Pose = { opacity?: number; scale?: number; scaleY?: number };

export type BreathPoses = { from: Pose; to: Pose; halfMs: number };

export type BreathingProps = { breath: BreathPoses; style?: StyleProp<ViewStyle>; children?: ReactNode };
