import type { PressableProps } from 'react-native';

export type SlopProps = { by: NonNullable<PressableProps['hitSlop']> };

/** A phone itself knows how far around a control a finger still hits it. */
export const Slop = (_: SlopProps) => null;
