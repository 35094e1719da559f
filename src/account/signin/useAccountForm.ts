import { useState, type RefObject } from 'react';

import { useAttempt } from '@/account/page/useAttempt';
import { useEnterApp } from '@/account/page/useEnterApp';
import { comeBackTo } from '@/core/form/comeBackTo';
import { useSafeSearchParams } from '@/core/navigation/safeRouter';
import type { FieldHandle } from '@/core/form/TextBox';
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
  const params = useSafeSearchParams<'/login'>();
  const [filledFrom, setFilledFrom] = useState<object>();
  const { resolvedLanguage } = useSettings();
  // Codes go to phones in China alone.
  const [form, setForm] = useState<AccountForm>(() => ({
    ...BLANK_FORM,
    mode: isZhLang(resolvedLanguage) && params.by !== 'email' ? 'phone' : 'email',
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

  /** Whoever is refused one goes on at their number. */
  const requestCode = async (request: Attempt, phoneField: RefObject<FieldHandle | null>) => {
    let isSent = false;
    await submit(async (...given) => {
      const outcome = await request(...given);
      isSent = !!outcome.form?.isCodeSent;
      return outcome;
    });
    if (!isSent) comeBackTo(phoneField.current);
  };

  const switchMode = (mode: AccountForm['mode'], changes?: Partial<AccountForm>) => {
    change({ ...changes, mode });
    clearMessage();
  };

  return { form, change, switchMode, submit, requestCode, message, isDone, isBusy, secondsLeft };
}
