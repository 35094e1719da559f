import { useFocusEffect } from 'expo-router';
import { useCallback, useState } from 'react';

/** On a phone a second layer can come only once the first has gone. */
const LAYER_GONE_MS = 220;

/** What lies over a page. It goes when the page is left: a layer would cover the next one as well. */
export function usePageLayer<Layer>() {
  const [layer, setLayer] = useState<Layer>();
  useFocusEffect(useCallback(() => () => setLayer(undefined), []));
  return [layer, setLayer] as const;
}

/** Closes the layer in which it was asked for, then acts. */
export const afterLayer = (close: () => void) => (action: () => unknown) => () => {
  close();
  setTimeout(action, LAYER_GONE_MS);
};
