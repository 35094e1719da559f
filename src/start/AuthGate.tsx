import { useFocusEffect, useRouter, useSegments } from 'expo-router';
import type { ReactNode } from 'react';
import { useEffect, useRef, useState } from 'react';

import { VARIANT } from '@/core/config/variant';
import { showToast } from '@/core/dialogs/toast';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';
import { useSaidInCar } from '@/core/voice/sayAloud';

const PUBLIC_SEGMENTS = new Set([
  'login',
  'register',
  'forgot-password',
  'reset-password',
  'settings-agreement',
  'share',
  'match',
]);

/** A sign-out by the user takes at most this long to reach the screens. */
const OWN_SIGN_OUT_MS = 8000;
/** So long a screen takes to come after its address. */
const SETTLED_MS = 400;

export function isPublicRoute(routeName: string): boolean {
  return PUBLIC_SEGMENTS.has(routeName.split('/')[0]);
}

/** Stands around the content of every screen, so that the stack itself is there from the first picture on. */
export function AuthGate({ routeName, children }: { routeName: string; children: ReactNode }) {
  const { isInitialized, isAuthenticated } = useAuth();
  if (VARIANT === 'viroza') return children;
  if (!isInitialized) return null;
  if (isAuthenticated || isPublicRoute(routeName)) return children;
  return <SendToLogin />;
}

function SendToLogin() {
  const router = useRouter();
  useFocusEffect(() => {
    // Nothing of the signed-in stack stays beneath the login.
    if (router.canDismiss()) router.dismissAll();
    router.replace('/login');
  });
  return null;
}

/** Tells the user when a login was lost or could not be confirmed. */
export function SessionNotices() {
  const { isInitialized, isAuthenticated, bootstrapError, lastSignOutAt } = useAuth();
  const { t } = useSettings();
  const wasAuthenticated = useRef(isAuthenticated);
  const saidOffline = useRef(false);
  const [isLost, setIsLost] = useState(false);
  // The call that would have said so has just been closed.
  useSaidInCar(isLost ? t('登录过期了。重新登录以后，我再接着答。') : undefined);

  useEffect(() => {
    const isGone = wasAuthenticated.current && !isAuthenticated;
    wasAuthenticated.current = isAuthenticated;
    const isLostNow = isGone && Date.now() - lastSignOutAt >= OWN_SIGN_OUT_MS;
    setIsLost(isLostNow);
  }, [isAuthenticated, lastSignOutAt]);

  // On a slow machine the notice would be over before the login is there to be seen.
  const routeName = useSegments().join('/');
  const isAtLogin = VARIANT === 'viroza' || isPublicRoute(routeName);
  useEffect(() => {
    if (!isLost || !isAtLogin) return;
    const settled = setTimeout(
      () => showToast({ kind: 'info', title: t('登录状态已失效'), text: t('请重新登录'), durationMs: 3000 }),
      SETTLED_MS,
    );
    return () => clearTimeout(settled);
  }, [isLost, isAtLogin, t]);

  useEffect(() => {
    if (!isInitialized || isAuthenticated || !bootstrapError || saidOffline.current) return;
    saidOffline.current = true;
    showToast({
      kind: 'error',
      title: t('网络异常'),
      text: t('无法确认登录状态，请检查网络后重试'),
      durationMs: 4000,
    });
  }, [isInitialized, isAuthenticated, bootstrapError, t]);

  return null;
}
