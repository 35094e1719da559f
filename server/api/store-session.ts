import { textOf } from '@/core/requests/replyFields';
import type { Area } from '../core/area';
import { renewStoreSession } from '../stores/storeSessions';

export default {
  'POST /refresh': ({ records, header, body }) =>
    renewStoreSession(records, header('x-store-refresh-token') ?? '', textOf(body.device_id)),
} satisfies Area;
