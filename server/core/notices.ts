import type { ServerNotice } from '@/core/notices/barNotices';
import type { NoticeCategory, NoticeKind } from '@/settings/notices/noticeCategories';
import { switchesOf, type NoticeSettings } from '@/settings/notices/noticeSettings';
import type { Kept, OwnRecords } from './records';

export type Notice = Required<Pick<ServerNotice, 'title' | 'summary' | 'content' | 'sender' | 'read'>> & {
  category: 'cultivation' | 'archive' | 'activity' | 'system' | 'service';
  deeplink?: string;
  /** Somebody of whom its reader may want to hear no more. */
  about?: ServerNotice['about'];
  /** The name in reports of the value that it tells. */
  measured?: string;
};

/** What the service has told somebody. What they must know or answer is put here whatever they have switched off. */
export const noticesOf = (own: OwnRecords) => own.many<Notice>('notices');

export const noticeSettingsOf = (own: OwnRecords) => own.one<NoticeSettings>('notice-settings');

/** Tells somebody what they can do without, unless they have switched off its kind. */
export function tellIfWanted(
  own: OwnRecords,
  kind: NoticeKind,
  notice: Omit<Notice, 'category' | 'read'>,
  place?: { id: string },
): Kept<Notice> | undefined {
  const [category, sub] = kind.split('/') as [NoticeCategory, string];
  const isWanted = switchesOf(noticeSettingsOf(own).read() ?? {}).isSubOn(category, sub);
  return isWanted ? noticesOf(own).put({ ...notice, category, read: false }, place) : undefined;
}
