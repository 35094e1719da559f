import { showAlert } from '@/core/dialogs/showAlert';
import { isRefused } from '@/core/requests/callServer';
import { tg } from '@/i18n/translate';

type Unsaved = {
  log: string;
  title: string;
  /** After a session that has ended. */
  expired: string;
  otherwise: (status: number) => string;
};

/** Says why something of the profile was not saved. */
export function tellUnsaved(error: unknown, { log, title, expired, otherwise }: Unsaved): void {
  if (!isRefused(error)) {
    console.error(log, error);
    showAlert(title, tg('网络错误，请稍后重试'));
  } else if (error.status === 401) showAlert(tg('登录已过期'), expired);
  else showAlert(title, error.reason ?? otherwise(error.status));
}
