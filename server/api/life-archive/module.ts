import type { ArchiveModuleKey } from '@/analyses/modules/moduleRecords';
import { moduleDetail } from '../../archive/analyses/moduleDetail';
import { MODULE_TEXTS } from '../../archive/analyses/moduleTexts';
import { memberAsked } from '../../archive/family';
import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { refuse } from '../../core/refuse';
import { speakerOf } from '../../core/speaker';

export default {
  'GET /:key'(call) {
    const { key } = call.params;
    if (!Object.hasOwn(MODULE_TEXTS, key)) refuse(404, '没有这个子模块');
    return moduleDetail(memberAsked(call), {
      key: key as ArchiveModuleKey,
      day: dayAsked(call),
      say: speakerOf(call).say,
    });
  },
} satisfies Area;
