import { randomUUID } from 'node:crypto';
import type { Area } from '../../core/area';
import { analyze } from '../../inquiry/analysis';
import { readRecord } from '../../inquiry/inquiryRecord';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    return { report: analyze(readRecord(call.body), new Date()), sessionId: randomUUID() };
  },
} satisfies Area;
