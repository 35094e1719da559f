import type { NativeStackNavigationOptions } from 'expo-router';

const SLIDE: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  gestureEnabled: true,
  gestureDirection: 'horizontal',
};
const FADE: NativeStackNavigationOptions = { ...SLIDE, animation: 'fade' };
const FADING_MODAL: NativeStackNavigationOptions = { ...FADE, presentation: 'fullScreenModal' };
const SLIDING_MODAL: NativeStackNavigationOptions = { ...SLIDE, presentation: 'fullScreenModal' };

const SPECIAL: Record<string, NativeStackNavigationOptions> = {
  '(tabs)': FADE,
  login: FADE,
  register: FADE,
  'forgot-password': FADE,
  'reset-password': FADE,
  'exercise-session': FADE,
  match: FADE,
  'share/[token]': FADE,
  'variant-home': { ...FADE, gestureEnabled: false },
  'ai-inquiry': FADING_MODAL,
  camera: FADING_MODAL,
  viroza: FADING_MODAL,
  luck: FADING_MODAL,
  innate: FADING_MODAL,
  'voice-call': SLIDING_MODAL,
  scan: SLIDING_MODAL,
};

/** How a screen comes in and leaves. */
export function stackOptionsOf(routeName: string): NativeStackNavigationOptions {
  return SPECIAL[routeName] ?? SLIDE;
}
