import type { NativeStackNavigationOptions } from 'expo-router';

const SLIDE: NativeStackNavigationOptions = {
  headerShown: false,
  animation: 'slide_from_right',
  gestureEnabled: true,
  gestureDirection: 'horizontal',
};
const FADE: NativeStackNavigationOptions = { ...SLIDE, animation: 'fade' };
// None is a modal: on iOS that would lie over the toasts and be in the way of every dialog.
const FADING_STAGE: NativeStackNavigationOptions = { ...FADE, gestureEnabled: false };
const SLIDING_STAGE: NativeStackNavigationOptions = { ...SLIDE, gestureEnabled: false };

const SPECIAL: Record<string, NativeStackNavigationOptions> = {
  '(tabs)': FADE,
  login: FADE,
  register: FADE,
  'forgot-password': FADE,
  'reset-password': FADE,
  'exercise-session': FADE,
  match: FADE,
  'share/[token]': FADE,
  'variant-home': FADING_STAGE,
  'ai-inquiry': FADING_STAGE,
  camera: FADING_STAGE,
  viroza: FADING_STAGE,
  luck: FADING_STAGE,
  innate: FADING_STAGE,
  'voice-call': SLIDING_STAGE,
  scan: SLIDING_STAGE,
};

/** How a screen comes in and leaves. */
export function stackOptionsOf(routeName: string): NativeStackNavigationOptions {
  return SPECIAL[routeName] ?? SLIDE;
}
