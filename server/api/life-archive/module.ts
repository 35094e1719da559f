import type { ArchiveModuleKey } from '@/analyses/modules/moduleRecords';
import { moduleDetail } from '../../life/analyses/moduleDetail';
import { MODULE_TEXTS } from '../../life/analyses/moduleTexts';
import { memberAsked } from '../../archive/family';
import type { Area, Call } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { refuse } from '../../core/refuse';
import { languageOf, speakerOf } from '../../core/speaker';
import { modulePage } from '../../reports/modulePage';
import { keepReport, newToken, sharedBy } from '../../reports/publishedReports';

export default {
  'GET /:key': (call) => detailAsked(call),

  /** For whoever scans the code that is shown for it. */
  'POST /:key/share'(call) {
    const { say, all } = speakerOf(call);
    const page = modulePage(all(detailAsked(call)), { say, language: languageOf(call) });
    const token = newToken();
    const { expiresAt } = keepReport(call.records, token, {
      of: sharedBy(call.userId),
      html: page,
      shots: [],
    });
    return { url: `${call.origin}/s/${token}`, expireAt: new Date(expiresAt).toISOString() };
  },
} satisfies Area;

function detailAsked(call: Call) {
  const { key } = call.params;
  if (!Object.hasOwn(MODULE_TEXTS, key)) refuse(404, '没有这个子模块');
  return moduleDetail(memberAsked(call), {
    key: key as ArchiveModuleKey,
    day: dayAsked(call),
    say: speakerOf(call).say,
  });
}
