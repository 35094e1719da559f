import { useEffect } from 'react';
import { AppState } from 'react-native';

import {
  markSessionActive,
  markSessionClean,
  reportPendingCrashes,
  setCrashStage,
} from '@/core/telemetry/crashReporter';

const UPLOAD_AFTER_MS = 12_000;

/** Keeps the run's markers, by which the next run tells whether this one ended well, and sends what is waiting. */
export function useCrashBookkeeping() {
  useEffect(() => {
    const upload = setTimeout(reportPendingCrashes, UPLOAD_AFTER_MS);
    setCrashStage('app:boot');
    const changes = AppState.addEventListener('change', (state) =>
      state === 'active' ? markSessionActive() : markSessionClean(),
    );
    return () => {
      clearTimeout(upload);
      changes.remove();
    };
  }, []);
}
