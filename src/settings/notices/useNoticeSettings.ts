import { useState } from 'react';

import { cacheMasterEnabled } from '@/core/notices/barNotices';
import { callServer } from '@/core/requests/callServer';
import { markStale, ownResource } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

import { withSwitches, type NoticeSettings } from './noticeSettings';

const PATH = '/notifications/settings';

export const NOTICE_SETTINGS = ownResource(['notice-settings'], () => callServer<NoticeSettings>(PATH));

/** The switches of the inbox. One that is turned shows so at once, and turns back when it was refused. */
export function useNoticeSettings() {
  const resource = useResource(NOTICE_SETTINGS);
  const [turning, setTurning] = useState<readonly NoticeSettings[]>([]);

  const turn = async (change: NoticeSettings) => {
    setTurning((changes) => [...changes, change]);
    const { master } = change;
    if (master !== undefined) void cacheMasterEnabled(master);
    try {
      await callServer(PATH, { method: 'PUT', body: change });
      await markStale(NOTICE_SETTINGS);
    } catch {
      if (master !== undefined) void cacheMasterEnabled(!master);
    }
    setTurning((changes) => changes.filter((other) => other !== change));
  };

  const { data } = resource;
  return { resource: { ...resource, data: data && turning.reduce(withSwitches, data) }, turn };
}
