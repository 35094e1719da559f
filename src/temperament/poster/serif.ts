import { useFonts } from 'expo-font';
import type { TextStyle } from 'react-native';

const SERIF = 'SourceHanSerifSC-Bold';
const FACE = { [SERIF]: require('../../../assets/fonts/SourceHanSerifSC-Bold.otf') };

/** Loads the face of titles and posters where it is first shown; resolves to whether it is there. */
export const useSerif = (): boolean => useFonts(FACE)[0];

/** The face is bold by itself: asked for more, a browser would smear it. */
export const serifStyle = (isLoaded: boolean, weight: TextStyle['fontWeight'] = '800'): TextStyle =>
  isLoaded ? { fontFamily: SERIF, fontWeight: '400' } : { fontWeight: weight };
