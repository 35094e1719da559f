import { useState } from 'react';

import { cacheMasterEnabled } from '@/core/notices/barNotices';
import { withSwitches, type NoticeSettings } from '@/core/notices/noticeSettings';
import { NOTICE_SETTINGS, NOTICE_SETTINGS_PATH, remindAnew } from '@/core/notices/wantedNotices';
import { callServer } from '@/core/requests/callServer';
import { markStale } from '@/core/requests/resource';
import { useResource } from '@/core/requests/useResource';

/** The switches of the inbox. One that is turned shows so at once, and turns back when it was refused. */
export function useNoticeSettings() {
  const resource = useResource(NOTICE_SETTINGS);
  const [turning, setTurning] = useState<readonly NoticeSettings[]>([]);

  const turn = async (change: NoticeSettings) => {
    setTurning((changes) => [...changes, change]);
    const { master } = change;
    if (master !== undefined) void cacheMasterEnabled(master);
    try {
      await callServer(NOTICE_SETTINGS_PATH, { method: 'PUT', body: change });
      await markStale(NOTICE_SETTINGS);
      remindAnew();
    } catch {
      if (master !== undefined) void cacheMasterEnabled(!master);
    }
    setTurning((changes) => changes.filter((other) => other !== change));
  };

  const { data } = resource;
  return { resource: { ...resource, data: data && turning.reduce(withSwitches, data) }, turn };
}
