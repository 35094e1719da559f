import { randomUUID } from 'node:crypto';
import type { Area } from '../../core/area';
import { analyze } from '../../inquiry/analysis';
import { isEmpty, readRecord } from '../../inquiry/inquiryRecord';
import { refuse } from '../../core/refuse';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const record = readRecord(call.body);
    if (isEmpty(record)) return refuse(422, '没有采集到所见，也没有回答问题，还不能辨证');
    return { report: analyze(record, new Date()), sessionId: randomUUID() };
  },
} satisfies Area;
