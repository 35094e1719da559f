import { StyleSheet } from 'react-native';

import { CONTENT_MAX_W } from '@/core/theme/responsive';

/** The column of a screen that scrolls, and what belongs together in it. */
export const page = StyleSheet.create({
  column: {
    width: '100%',
    maxWidth: CONTENT_MAX_W,
    alignSelf: 'center',
    gap: 16,
    paddingHorizontal: 18,
    paddingTop: 6,
    paddingBottom: 28,
  },
  section: { gap: 10 },
});
