import type { Area } from '../core/area';

export type Notice = {
  title: string;
  summary: string;
  content: string;
  category: 'cultivation' | 'archive' | 'activity' | 'system' | 'service';
  sender: string;
  read: boolean;
  deeplink?: string;
};

export default {
  'GET /'({ mine }) {
    const notices = mine.many<Notice>('notices').list();
    return Response.json({ code: 0, data: notices, unread: notices.filter(({ read }) => !read).length });
  },

  'POST /channel': ({ mine, body }) =>
    mine.one<{ channel: string }>('notice-channel').merge({ channel: String(body.channel ?? '') }),
} satisfies Area;
