import { useFocusEffect, useRouter } from 'expo-router';

import { VARIANT } from '@/core/config/variant';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { latePart } from '@/core/screen/frame/latePart';
import { useAuth } from '@/core/session/AuthProvider';

import { HomeScreen } from './HomeScreen';

const SimpleHome = latePart(async () => (await import('./simple/SimpleHome')).SimpleHome);

/** The phone app's first tab; the other editions begin elsewhere. */
export function HomeTab() {
  const { isSimpleMode } = useSettings();
  const { user } = useAuth();
  if (VARIANT !== 'standard') return <BackToVariantHome />;
  // Nothing that one user saw or wrote stays for the next.
  return isSimpleMode ? <SimpleHome /> : <HomeScreen key={user?.id} />;
}

/** The edition's own start screen lies beneath already: a second one would run beside it. */
function BackToVariantHome() {
  const router = useRouter();
  useFocusEffect(() => router.dismissTo('/variant-home'));
  return null;
}
