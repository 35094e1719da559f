import { useEffect, useState } from 'react';

import { asClock } from '@/almanac/clock';
import { Text } from '@/core/screen/Text';

/** How long the call has lasted. */
export function CallClock({ since }: { since: number }) {
  const [now, setNow] = useState(since);
  useEffect(() => {
    const tick = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(tick);
  }, []);
  const seconds = Math.max(0, Math.floor((now - since) / 1000));
  return (
    <Text size="detail" tone="sub" style={{ fontVariant: ['tabular-nums'] }}>
      {asClock(seconds)}
    </Text>
  );
}
