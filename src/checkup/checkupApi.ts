import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';

import type { VitalCheckupRecord } from './checkupStore';
import type { VitalCheckupMeasured } from './ring/ringReadings';
import { sanitizeReport, type VitalCheckupReport } from './report/checkupReport';

export const CHECKUPS = ['vital-checkups'];

/** Of the last few one has been looked at. */
const NEWEST = 5;

/** The latest with a report; null for somebody who was never measured. */
export const LATEST_CHECKUP = ownResource([...CHECKUPS, 'latest'], async () => {
  const query = { limit: NEWEST };
  const list = await callServer<{ items?: VitalCheckupRecord[] } | null>('vital-checkups', { query });
  return list?.items?.find(({ abnormalCount }) => abnormalCount >= 0) ?? null;
});

export const checkupReport = (id: string) =>
  ownResource([...CHECKUPS, id], async () =>
    sanitizeReport(await callServer<VitalCheckupReport>(`vital-checkups/${encodeURIComponent(id)}`)),
  );

export const openCheckup = (device: { deviceId: string; deviceName: string }) =>
  callServer<{ id: string }>('vital-checkups/start', { body: device });

/** Whether there is a report of it now. */
export async function closeCheckup(
  id: string,
  checkup: { durationSec: number; measured?: VitalCheckupMeasured },
): Promise<boolean> {
  const path = `vital-checkups/${encodeURIComponent(id)}/finish`;
  const reply = await callServer<{ recorded?: boolean } | null>(path, { body: checkup });
  void markStale(CHECKUPS);
  return reply?.recorded === true;
}
