import { useSafeRouter } from '@/core/navigation/safeRouter';

/** Opens the app's first screen. Nothing of the sign-in stays beneath it, where the back key would find it. */
export function useEnterApp() {
  const router = useSafeRouter();
  return () => {
    if (router.canDismiss()) router.dismissAll();
    router.replace('/');
  };
}
