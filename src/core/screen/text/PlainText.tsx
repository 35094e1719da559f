import { Text, type TextProps } from 'react-native';

import { MAX_FONT_SCALE } from '@/core/theme/responsive';

import { headingLevel } from './headingLevel';

/** A text that looks as its own style says, where the theme has no part. The system's type size moves it within bounds. */
export const PlainText = (text: TextProps) => (
  <Text maxFontSizeMultiplier={MAX_FONT_SCALE} {...text} {...headingLevel(text)} />
);
