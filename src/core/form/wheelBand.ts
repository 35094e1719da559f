import { StyleSheet } from 'react-native';

import { GOLD_LINE } from '@/core/theme/tokens';

import { WHEEL_ITEM_H } from './Wheel';

/** The two lines between which a wheel comes to rest. */
export const wheelBand = StyleSheet.create({
  band: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: WHEEL_ITEM_H,
    borderTopWidth: 1,
    borderBottomWidth: 1,
    borderColor: GOLD_LINE,
    pointerEvents: 'none',
  },
});
