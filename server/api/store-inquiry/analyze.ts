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
    const report = analyze(record, new Date());
    const { health, untold } = record;
    // The mirror leaves out of its plan what this excludes.
    const intro = report.intro + (health && `${health.replaceAll('；', '，')}，方案已避开不合适的。`);
    return { report: { ...report, intro, health, untold }, sessionId: randomUUID() };
  },
} satisfies Area;
