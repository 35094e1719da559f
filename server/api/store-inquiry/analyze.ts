import { randomUUID } from 'node:crypto';
import { bmiOf } from '@/store/customers/archive/customer';
import { isChild } from '@/store/report/model/ageOfLife';
import { completeInquiry } from '@/store/report/model/completeInquiry';
import type { Area } from '../../core/area';
import { gateFor } from '../../advice/gate';
import { analyze } from '../../inquiry/analysis';
import { readRecord, type InquiryRecord } from '../../inquiry/inquiryRecord';
import { isTelling, NOTHING_TOLD } from '../../inquiry/judge';
import type { Person } from '../../person/person';
import { storeOf } from '../../stores/storeSessions';

export default {
  'POST /'(call) {
    storeOf(call);
    const record = readRecord(call.body);
    const { health, told, untold } = record;
    // Whoever passes over every question has a report of what else is known, and of what they cannot have.
    if (!isTelling(record)) {
      const report = completeInquiry({ intro: `${NOTHING_TOLD}。`, health, told, untold });
      return { report, sessionId: randomUUID() };
    }
    const report = analyze(record, new Date());
    const suggestions = gateFor(personIn(record), [], { untold }).fitting(report.suggestions, String);
    // The mirror leaves out of its plan what this excludes.
    const intro = report.intro + (health && `${health.replaceAll('；', '，')}，方案已避开不合适的。`);
    return { report: { ...report, suggestions, intro, health, told, untold }, sessionId: randomUUID() };
  },
} satisfies Area;

const personIn = ({ age, note, health, height, weight }: InquiryRecord): Person => ({
  age,
  health: [note, health].filter(Boolean).join('；'),
  bmi: (!isChild({ age }) && bmiOf({ height, weight })) || undefined,
});
