import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { readsChinese } from '../../core/readsChinese';
import { refuse } from '../../core/refuse';
import { dimensionCard } from '../../examinations/dimensionCard';

export default {
  'GET /:key'(call) {
    const { own, params } = call;
    return (
      dimensionCard(own, { key: params.key, day: dayAsked(call), isChinese: readsChinese(call) }) ??
      refuse(404, '没有这一项检查')
    );
  },
} satisfies Area;
