import { sanitizeReport } from '@/checkup/report/checkupReport';
import { spokenReport } from '@/checkup/report/spokenReport';
import { endsTerminal } from '@/chat/stream/endsTerminal';
import { checkupReports, checkupsOf, isRecorded } from '../../archive/checkups';
import type { OwnRecords } from '../../core/records';
import { speakerOf } from '../../core/speaker';
import { personOf } from '../../person/person';
import { traitsOf } from '../../person/traitsOf';

/** The latest checkup in the words in which its page reads it out; undefined for somebody who was never measured. */
export function latestReportAloud(own: OwnRecords): string | undefined {
  const latest = checkupsOf(own).each().find(isRecorded);
  if (!latest) return undefined;
  const { say } = speakerOf({ header: () => 'zh-CN' });
  const report = sanitizeReport(checkupReports(own, say, traitsOf(personOf(own)))(latest));
  return spokenReport(report, say)
    .split('\n')
    .map((line) => (endsTerminal(line) ? line : `${line}。`))
    .join('');
}
