import { callServer } from '@/core/requests/callServer';
import { ownResource } from '@/core/requests/resource';

import type { ArchiveModuleDetail } from './moduleRecords';

/** A module as it is on a day, today without one. */
export const moduleOn = (key: string, date?: string) =>
  ownResource(['life-archive', 'module', key, date], () =>
    callServer<ArchiveModuleDetail>(`life-archive/module/${encodeURIComponent(key)}`, { query: { date } }),
  );

/** Puts a module as it is today on a page for whoever gets its link. */
export const shareModule = (key: string) =>
  callServer<{ url: string; expireAt: string }>(`life-archive/module/${encodeURIComponent(key)}/share`, {
    method: 'POST',
  });
