import { usePathname } from 'expo-router';
import { useEffect } from 'react';

import { getSupabase } from '@/core/session/authClient';
import {
  initAnalytics,
  setSessionTokenProvider,
  trackPageExit,
  trackPageView,
} from '@/core/telemetry/analytics';

async function currentToken(): Promise<string | undefined> {
  try {
    const { data } = await getSupabase().auth.getSession();
    return data.session?.access_token;
  } catch {
    // No client yet: the events travel without a user.
    return undefined;
  }
}

/** Tells the usage analytics which page is open and whose it is. */
export function AnalyticsBridge() {
  const path = usePathname();

  useEffect(() => {
    initAnalytics();
    setSessionTokenProvider(currentToken);
  }, []);

  useEffect(() => {
    const enteredAt = Date.now();
    trackPageView(path);
    return () => trackPageExit(path, Date.now() - enteredAt);
  }, [path]);

  return null;
}
