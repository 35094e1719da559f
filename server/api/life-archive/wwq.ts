import type { Area } from '../../core/area';
import { dayAsked } from '../../core/dayAsked';
import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { languageOf, speakerOf } from '../../core/speaker';
import { EXAMINATIONS_IN_ENGLISH } from '../../english/examinations';
import { refuse } from '../../core/refuse';
import { dimensionCard } from '../../examinations/dimensionCard';

export default {
  async 'GET /:key'(call) {
    const isChinese = speakerOf(call).readsChinese;
    const reader = isChinese ? { header: () => 'en-US' } : call;
    await loadLanguage(languageOf(reader));
    const { told } = speakerOf(reader, EXAMINATIONS_IN_ENGLISH);
    const asked = { key: call.params.key, day: dayAsked(call), isChinese, told };
    return dimensionCard(call.own, asked) ?? refuse(404, '没有这一项检查');
  },
} satisfies Area;
