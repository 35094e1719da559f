import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { speakerOf } from '../../core/speaker';
import { refuse } from '../../core/refuse';
import { dimensionCard } from '../../examinations/dimensionCard';

export default {
  'GET /:key'(call) {
    const { own, params } = call;
    return (
      dimensionCard(own, { key: params.key, day: dayAsked(call), isChinese: speakerOf(call).readsChinese }) ??
      refuse(404, '没有这一项检查')
    );
  },
} satisfies Area;
