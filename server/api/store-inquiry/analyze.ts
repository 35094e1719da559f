import { randomUUID } from 'node:crypto';
import type { Area } from '../../core/area';
import { analyze } from '../../inquiry/analysis';
import { readRecord } from '../../inquiry/inquiryRecord';
import { isTelling, NOTHING_TOLD } from '../../inquiry/judge';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const record = readRecord(call.body);
    if (!isTelling(record)) return refuse(422, NOTHING_TOLD);
    return { report: analyze(record, new Date()), sessionId: randomUUID() };
  },
} satisfies Area;
