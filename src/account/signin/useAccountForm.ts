import { useState } from 'react';

import { useAttempt } from '@/account/page/useAttempt';
import { useEnterApp } from '@/account/page/useEnterApp';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useAuth } from '@/core/session/AuthProvider';
import { isZhLang } from '@/i18n/languageGroups';

import { BLANK_FORM, invitesOfLink, type AccountForm, type Attempt } from './accountForm';
import { useCountdown } from './useCountdown';

const SECONDS_BETWEEN_CODES = 60;

/** The state that the sign-in and the registration page share, and the one way in which a button acts on it. */
export function useAccountForm() {
  const auth = useAuth();
  const enterApp = useEnterApp();
  const params = useSafeSearchParams();
  const [filledFrom, setFilledFrom] = useState<object>();
  const { resolvedLanguage } = useSettings();
  // Codes go to phones in China alone.
  const [form, setForm] = useState<AccountForm>(() => ({
    ...BLANK_FORM,
    mode: isZhLang(resolvedLanguage) ? 'phone' : 'email',
  }));
  const [isDone, setIsDone] = useState(false);
  const [secondsLeft, startCountdown] = useCountdown();
  const { message, isBusy, run, clearMessage } = useAttempt();

  const change = (changes: Partial<AccountForm>) => setForm((now) => ({ ...now, ...changes }));
  if (filledFrom !== params) {
    setFilledFrom(params);
    change(invitesOfLink(params));
  }

  const submit = (attempt: Attempt) =>
    run(async () => {
      const outcome = await attempt(form, auth);
      setIsDone(!!outcome.isDone);
      if (outcome.form) change(outcome.form);
      if (outcome.form?.isCodeSent) startCountdown(SECONDS_BETWEEN_CODES);
      if (outcome.isSignedIn) enterApp();
      return outcome.message;
    });

  const switchMode = (mode: AccountForm['mode'], changes?: Partial<AccountForm>) => {
    change({ ...changes, mode });
    clearMessage();
  };

  return { form, change, switchMode, submit, message, isDone, isBusy, secondsLeft };
}
