import { useState } from 'react';

import { CodeButton } from '@/account/signin/CodeButton';
import { useCountdown } from '@/account/signin/useCountdown';
import { useSettings } from '@/core/preferences/SettingsProvider';
import { useWrite } from '@/core/requests/useWrite';

import { sendPhoneCode } from './accountSafety';

const SECONDS_BETWEEN_CODES = 60;

/** The button that sends a code to a number, or without one to the account's own. */
export function useCodeTo(phone: string | undefined, onPress: () => void) {
  const { t } = useSettings();
  const [sent, setSent] = useState<{ to?: string }>();
  const [secondsLeft, startCountdown] = useCountdown();
  const { run, isBusy, failure } = useWrite(async () => {
    await sendPhoneCode(phone);
    setSent({ to: phone });
    startCountdown(SECONDS_BETWEEN_CODES);
  });
  const button = (
    <CodeButton
      label={t(sent ? '重新发送' : '获取验证码')}
      secondsLeft={sent?.to === phone ? secondsLeft : 0}
      isBusy={isBusy}
      onPress={() => {
        onPress();
        void run();
      }}
    />
  );
  return { button, isSent: sent !== undefined, failure };
}
