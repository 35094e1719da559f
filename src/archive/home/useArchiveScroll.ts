import { useEffect, useRef, useState, type ComponentRef } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView, View } from 'react-native';

const SOON_MS = 400;
/** Whoever has been reading for so long is not taken elsewhere. */
const LATEST_MS = 12 * SOON_MS;
const ROOM_ABOVE = 110;

/** The menu sticks a little before its place and lets go a little later: so it never flickers. */
const [STICKS, LETS_GO] = [2, 30];

/** Whether the menu has reached the top, and the way to the vital signs. */
export function useArchiveScroll({ leadsToVitals }: { leadsToVitals: boolean }) {
  const [scroller, setScroller] = useState<ComponentRef<typeof ScrollView> | null>(null);
  const [vitals, setVitals] = useState<ComponentRef<typeof View> | null>(null);
  const [upperHeight, setUpperHeight] = useState(Infinity);
  const [isStuck, setStuck] = useState(false);
  const offset = useRef(0);

  const follow = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    offset.current = nativeEvent.contentOffset.y;
    setStuck(offset.current >= upperHeight - (isStuck ? LETS_GO : STICKS));
  };

  const [openedAt] = useState(() => Date.now());
  const hasLed = useRef(false);
  useEffect(() => {
    if (!leadsToVitals || !vitals || !scroller) return;
    const lead = setTimeout(() => {
      if (hasLed.current || Date.now() - openedAt > LATEST_MS) return;
      hasLed.current = true;
      scroller.getNativeScrollRef()?.measureInWindow((_x, top) =>
        vitals.measureInWindow((_left, target) => {
          scroller.scrollTo({ y: Math.max(0, offset.current + target - top - ROOM_ABOVE), animated: true });
        }),
      );
    }, SOON_MS);
    return () => clearTimeout(lead);
  }, [leadsToVitals, vitals, scroller, openedAt]);

  return { isStuck, follow, setScroller, setVitals, setUpperHeight };
}
