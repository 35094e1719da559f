import { I18nManager, type StyleProp, type TextStyle } from 'react-native';

/** Whether the layout runs from right to left: a phone turns it with the next start of the app. */
export const useIsRtl = () => I18nManager.isRTL;

/** A phone puts every text where the layout's lines begin. */
export const useTextAlign = (_style?: StyleProp<TextStyle>): TextStyle | undefined => undefined;
