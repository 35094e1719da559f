import { Dimensions } from 'react-native';

import { REACH } from '@/core/theme/responsive';

const { width, height } = Dimensions.get('window');

/** Before an upright mirror customers stand further away than the staff who touch it. */
export const FAR = REACH > 1 && height > width ? 1.5 : 1;
