import { useEffect, type ReactNode } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';

import { startHeartMomentCollector } from '../heart/heartMoments';
import { RingApi } from '../link/ringApi';
import { onVitalsRead } from '../sync/ringSync';

import { judgeMeasured, judgeSynced, setAlertSender } from './vitalAlerts';

/** The service calls everybody so who has chosen no name. */
const NAMELESS = '澄岚道友';

/** Who has no name is told by what their family knows: the ends of their number, or the beginning of their address. */
function senderName({
  nickname,
  phone,
  email,
}: {
  nickname?: string;
  phone?: string;
  email?: string;
}): string {
  if (nickname && nickname !== NAMELESS) return nickname;
  const digits = phone?.replace(/^\+?86(?=1\d{10}$)/, '');
  if (digits) return digits.replace(/^(\d{3})\d+(\d{4})$/, '$1****$2');
  return email?.replace(/^(.{1,2})[^@]*/, '$1***') || NAMELESS;
}

/** Holds every reading of the ring against the thresholds, whichever screen is open. */
export function VitalAlertProvider({ children }: { children?: ReactNode }) {
  const { user } = useAuth();
  useEffect(() => {
    if (!user) return setAlertSender();
    const { nickname, constitution, avatar_url } = user.user_metadata;
    setAlertSender({
      id: user.id,
      nickname: senderName({ nickname, phone: user.phone, email: user.email }),
      constitution: constitution ?? null,
      avatarUrl: avatar_url ?? null,
    });
  }, [user]);

  useEffect(() => {
    const stopListening = onVitalsRead((vitals) => void judgeSynced(vitals));
    const measurements = RingApi.onMeasurement((event) => void judgeMeasured(event));
    return () => {
      stopListening();
      measurements.remove();
    };
  }, []);

  const token = useSessionToken();
  useEffect(() => (token ? startHeartMomentCollector(token) : undefined), [token]);
  return children;
}
