import { useEffect, useRef, type ComponentRef } from 'react';
import type { LayoutChangeEvent, ScrollView } from 'react-native';

import { prefersStillness } from '@/core/screen/motion/motion';

const GAP = 12;
const FOLDING_MS = 600;

/** Brings the card for which somebody came here into view: it may stand far below the calendar. */
export function useSoughtCard(sought: string | undefined) {
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  const places = useRef(new Map<string, number>());
  const awaited = useRef<string>(undefined);

  const show = (y: number) => {
    list.current?.scrollTo({ y: Math.max(0, y - GAP), animated: !prefersStillness() });
    // It moves as long as the cards above it fold; afterwards the list is the reader's.
    setTimeout(() => (awaited.current = undefined), FOLDING_MS);
  };
  useEffect(() => {
    awaited.current = sought;
    const y = places.current.get(sought ?? '');
    if (y !== undefined) show(y);
  }, [sought]);

  const followCard = (id: string, { nativeEvent }: LayoutChangeEvent) => {
    places.current.set(id, nativeEvent.layout.y);
    if (id === awaited.current) show(nativeEvent.layout.y);
  };
  return { list, followCard };
}
