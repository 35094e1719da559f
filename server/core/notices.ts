import type { ServerNotice } from '@/core/notices/barNotices';
import type { OwnRecords } from './records';

export type Notice = Required<Pick<ServerNotice, 'title' | 'summary' | 'content' | 'sender' | 'read'>> & {
  category: 'cultivation' | 'archive' | 'activity' | 'system' | 'service';
  deeplink?: string;
};

/** What the service has told somebody. */
export const noticesOf = (own: OwnRecords) => own.many<Notice>('notices');
