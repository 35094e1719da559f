import type { UserPrefs } from '@/core/preferences/userPrefs';
import { zh } from '@/i18n/zh';

import type { Option } from '../parts/options';

type AiStyle = Option<UserPrefs['aiStyle']> & {
  desc: string;
  /** An answer in this style, in the two languages in which the preview speaks. */
  sample: { zh: string; en: string };
};

export const AI_STYLE_OPTIONS: readonly AiStyle[] = [
  {
    key: 'warm',
    label: zh('亲切温暖'),
    desc: zh('像一位贴心的老友，语气温和、多用鼓励'),
    sample: {
      zh: '你的气血能量正在慢慢积蓄，像一块需要温柔充电的电池。宜少熬、早睡，给元气一个回满的时间。',
      en: 'Your energy is quietly rebuilding, like a battery that needs a gentle charge. Sleep a little earlier and let your vitality refill.',
    },
  },
  {
    key: 'concise',
    label: zh('简洁明快'),
    desc: zh('直给结论，少铺垫，适合快节奏查阅'),
    sample: { zh: '建议：早睡、不过度消耗。', en: 'Advice: sleep early, avoid overexertion.' },
  },
  {
    key: 'detailed',
    label: zh('详尽细致'),
    desc: zh('展开背景与推理过程，信息量更大'),
    sample: {
      zh: '身体的能量储备偏柔，容易觉得累。建议适度散步、少过度消耗，慢慢把续航养回来。（两周）',
      en: 'Your energy reserve is on the soft side and you may tire easily. A gentle walk plus a regular routine will slowly bring it back — we will review in two weeks.',
    },
  },
  {
    key: 'professional',
    label: zh('专业严谨'),
    desc: zh('用词克制精准，注重依据与边界'),
    sample: {
      zh: '基于「气虚质」的判定，建议适度散步+规律作息，两周复察；仅供参考，不能替代专业医疗诊断。',
      en: 'Based on a Qi-deficiency constitution: keep a regular routine and moderate activity; re-observe after two weeks. For reference only, not a substitute for professional medical diagnosis.',
    },
  },
];

export const AI_DEPTH_OPTIONS: readonly Option<UserPrefs['aiDepth']>[] = zh([
  { key: 'brief', label: '概要' },
  { key: 'balanced', label: '适中' },
  { key: 'deep', label: '深入' },
]);
