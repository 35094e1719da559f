import type { ServerNotice } from '@/core/notices/barNotices';

import { activityFromDeepLink } from '../activity/activityLinks';
import { isOpenableWebUrl, withAppSource } from '../activity/webAddresses';
import { officerCodeFromDeepLink } from '../officer/officerCodeFromDeepLink';

/** The screen to which a notice leads, with what that is given. */
export function placeOfNotice({ id, title, deeplink }: ServerNotice) {
  const code = officerCodeFromDeepLink(deeplink);
  if (code) return { path: '/officer-invite', params: { code } } as const;
  const activity = activityFromDeepLink(deeplink);
  if (activity) {
    const { activityId, params } = activity;
    return { path: '/activity', params: { ...params, activityId } } as const;
  }
  if (deeplink === 'chenglan://vital-alert') return { path: '/vital-alert', params: undefined } as const;
  if (isOpenableWebUrl(deeplink)) {
    return { path: '/web', params: { url: withAppSource(deeplink), title } } as const;
  }
  return { path: '/notification-detail', params: { id } } as const;
}
