import { useEffect, useEffectEvent } from 'react';

import { useSafeRouter } from '@/core/navigation/safeRouter';

/** Notices and links name the automation as a page of its own; it is a part of the connector centre. */
export function AppAutomationRedirect() {
  const router = useSafeRouter();
  const goOn = useEffectEvent(() => router.replace('/connector-center', { tab: 'automation' }));
  useEffect(() => goOn(), []);
  return null;
}
