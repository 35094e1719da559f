import type { ServerNotice } from '@/core/notices/barNotices';
import type { NoticeCategory, NoticeKind } from '@/core/notices/noticeCategories';
import { isWanted, type NoticeSettings } from '@/core/notices/noticeSettings';
import type { Kept, OwnRecords } from './records';

export type Notice = Required<Pick<ServerNotice, 'title' | 'summary' | 'content' | 'sender' | 'read'>> & {
  category: NoticeCategory;
  deeplink?: string;
  /** Somebody of whom its reader may want to hear no more. */
  about?: ServerNotice['about'];
  /** The name in reports of the value that it tells. */
  measured?: string;
};

/** What the service has told somebody. What they must answer, or what protects them, is put here whatever is switched off. */
export const noticesOf = (own: OwnRecords) => own.many<Notice>('notices');

export const noticeSettingsOf = (own: OwnRecords) => own.one<NoticeSettings>('notice-settings');

/** Tells somebody what they can do without, unless they have switched off its kind. */
export function tellIfWanted(
  own: OwnRecords,
  kind: NoticeKind,
  notice: Omit<Notice, 'category' | 'read'>,
  place?: { id: string },
): Kept<Notice> | undefined {
  const [category] = kind.split('/') as [NoticeCategory];
  return isWanted(noticeSettingsOf(own).read() ?? {}, kind)
    ? noticesOf(own).put({ ...notice, category, read: false }, place)
    : undefined;
}
