import { Platform, type TextStyle } from 'react-native';

/** Words of old books and poems, in the device's own serif. */
export const VERSE: TextStyle = {
  fontFamily: Platform.select({
    ios: 'Songti SC',
    android: 'serif',
    default: '"Songti SC", "Noto Serif SC", "Noto Serif CJK SC", serif',
  }),
  fontStyle: 'italic',
};
