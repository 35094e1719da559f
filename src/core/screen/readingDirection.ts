import { I18nManager } from 'react-native';

/** Whether the layout runs from right to left: a phone turns it with the next start of the app. */
export const useIsRtl = () => I18nManager.isRTL;
