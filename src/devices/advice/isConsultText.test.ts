import { loadLanguage } from '@/i18n/dictionaries/localeDicts';
import { WHOLE_LANGUAGES } from '@/i18n/languages';
import { translate } from '@/i18n/translate';
import { buildConsultMessage } from '@/metric/consultMessage';
import type { MetricCard } from '@/metric/metricCard';

import { isConsultText } from './isConsultText';

test('what a page hands over is known from what somebody types, in every language', async () => {
  const card = {
    title: '血压详情',
    current: '150/95',
    status: '偏高',
    range: '90-139',
    dayDelta: '',
    weekDelta: '',
  };
  for (const lang of ['zh-CN', 'en-US', ...WHOLE_LANGUAGES] as const) {
    await loadLanguage(lang);
    const text = buildConsultMessage(card as unknown as MetricCard, (source) => translate(source, lang));
    expect([lang, isConsultText(text)]).toEqual([lang, true]);
  }
  expect(isConsultText('我想问四件事：1. 头疼 2. 失眠 3. 胃胀 4. 腰酸')).toBe(false);
});
