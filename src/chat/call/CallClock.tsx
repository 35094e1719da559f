import { useEffect, useState } from 'react';

import { Text } from '@/core/screen/Text';

/** How long the call has lasted. */
export function CallClock({ since }: { since: number }) {
  const [now, setNow] = useState(since);
  useEffect(() => {
    const tick = setInterval(() => setNow(Date.now()), 1000);
    return () => clearInterval(tick);
  }, []);
  const seconds = Math.max(0, Math.floor((now - since) / 1000));
  const digits = (part: number) => String(part).padStart(2, '0');
  return (
    <Text size="detail" tone="sub" style={{ fontVariant: ['tabular-nums'] }}>
      {`${digits(Math.floor(seconds / 60))}:${digits(seconds % 60)}`}
    </Text>
  );
}
