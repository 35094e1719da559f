import { useEffect, type ReactNode } from 'react';

import { useAuth } from '@/core/session/AuthProvider';
import { useSessionToken } from '@/core/session/useSessionToken';
import { zh } from '@/i18n/zh';

import { startHeartMomentCollector } from '../heart/heartMoments';
import { RingApi } from '../link/ringApi';
import { onVitalsRead } from '../sync/ringSync';

import { judgeMeasured, judgeSynced, setAlertSender } from './vitalAlerts';

const NAMELESS_SENDER = zh('澄岚道友');

/** Holds every reading of the ring against the thresholds, whichever screen is open. */
export function VitalAlertProvider({ children }: { children?: ReactNode }) {
  const { user } = useAuth();
  useEffect(() => {
    if (!user) return setAlertSender();
    const { nickname, constitution, avatar_url } = user.user_metadata;
    setAlertSender({
      id: user.id,
      nickname: nickname || user.email?.split('@')[0] || NAMELESS_SENDER,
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
