/*
 * Shows the time left until midnight and renews it every second.
 */
import { useState } from 'react';

import { useSettings } from '@/core/preferences/SettingsProvider';
import { useEvery } from '@/core/screen/presence/useEvery';
import { Text } from '@/core/screen/Text';
import { tpl } from '@/i18n/tpl';

import { untilMidnight } from './untilMidnight';

/** The time until the day's tasks begin anew. */
export function Countdown() {
  const { t } = useSettings();
  const [time, setTime] = useState(() => untilMidnight(new Date()));
  // Reads the clock afresh instead of subtracting a second, so late or missed ticks do not add up
  // to an error.
  useEvery(1000, () => setTime(untilMidnight(new Date())));
  return (
    <Text size="note" tone="sub" style={{ fontVariant: ['tabular-nums'] }}>
      {tpl(t, '刷新倒计时：{time}', { time })}
    </Text>
  );
}
