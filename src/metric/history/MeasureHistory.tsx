import { useResource } from '@/core/requests/useResource';
import { useAuth } from '@/core/session/AuthProvider';

import { measureHistoryResource } from '../metricApi';
import { MeasureHistoryCard } from './MeasureHistoryCard';

type MeasureHistoryProps = {
  metric: string;
  /** Only this day's; without it all of them. */
  day?: string;
  isByHand?: boolean;
};

/** What cannot be loaded, and was never seen on this phone, is no empty list: then nothing stands here. */
export function MeasureHistory({ metric, day, isByHand }: MeasureHistoryProps) {
  const userId = useAuth().user?.id ?? '';
  const { data } = useResource(measureHistoryResource({ userId, key: metric, day }));
  return data && <MeasureHistoryCard key={metric} records={data} isByHand={isByHand} />;
}
