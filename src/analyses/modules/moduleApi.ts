import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { ArchiveModuleDetail } from './moduleRecords';

/** A module as it is on a day, today without one. */
export const moduleOn = (key: string, date?: string) =>
  ownResource(['life-archive', 'module', key, date], () =>
    callServer<ArchiveModuleDetail>(`life-archive/module/${encodeURIComponent(key)}`, { query: { date } }),
  );
