import { View } from 'react-native';

import type { SlopProps } from './Slop';

/** In a browser a finger only hits what is there: a surface that takes no room, around the control that holds it. */
export function Slop({ by }: SlopProps) {
  const {
    top = 0,
    bottom = 0,
    left = 0,
    right = 0,
  } = typeof by === 'number' ? { top: by, bottom: by, left: by, right: by } : by;
  return <View style={{ position: 'absolute', top: -top, bottom: -bottom, left: -left, right: -right }} />;
}
