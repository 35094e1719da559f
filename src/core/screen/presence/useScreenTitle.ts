import { useRef } from 'react';
import type { TextInstance } from 'react-native';

import { useTitleSaid } from './useTitleSaid';

/** For the text that says where one is now: the focus comes to it with a new screen. */
export function useScreenTitle(words: string) {
  const ref = useRef<TextInstance>(null);
  useTitleSaid(ref, words);
  return { ref, ...(words ? ({ role: 'heading', 'aria-level': 1 } as const) : {}) };
}
