import { useSettings } from '@/core/preferences/SettingsProvider';
import { ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';
import { useEvery } from '@/core/screen/presence/useEvery';
import { tpl, type Translate } from '@/i18n/tpl';
import { fetchSeenAlerts, type SeenAlert } from '@/social/messages/receivedAlerts';

import type { VitalAlertEntry } from './alertStore';

const SEEN_ALERTS = ownResource(['vital-alert', 'seen'], fetchSeenAlerts);
const LOOK_EVERY_MS = 10_000;

type Sent = Pick<VitalAlertEntry, 'metric' | 'at' | 'delivery'>;

/** How far an alert has come: that it was sent says nothing of whether anybody knows. Undefined where it was not. */
export function reachText(
  { metric, at, delivery: { sent } }: Sent,
  seen: readonly SeenAlert[] | undefined,
  t: Translate,
) {
  if (!sent) return undefined;
  if (!seen) return tpl(t, '已发给 {n} 人', { n: sent });
  const readers = seen.filter((one) => one.metric === metric && one.at === Math.round(at));
  const n = new Set(readers.map(({ by }) => by)).size;
  if (!n) return t('已发出，对方还没看');
  return n < sent ? tpl(t, '{n} 人已看到，{m} 人还没看', { n, m: sent - n }) : tpl(t, '{n} 人已看到', { n });
}

export function useReachText(sent: Sent): string | undefined {
  const { t } = useSettings();
  return reachText(sent, useResource(SEEN_ALERTS).data, t);
}

/** Looks again and again whether somebody has seen an alert, as long as its sender looks on. */
export function useWatchSeen(isWatching: boolean): void {
  const { reload } = useResource(SEEN_ALERTS, { enabled: isWatching });
  useEvery(LOOK_EVERY_MS, () => void reload(), isWatching);
}
