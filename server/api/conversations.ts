import type { Area } from '../area';

export type Conversation = { title: string };

export default {
  'GET /': ({ mine }) => mine.many<Conversation>('conversations').list({ sortedBy: 'updated_at' }),
} satisfies Area;
