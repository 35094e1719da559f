import type { UserPrefs } from '@/core/preferences/userPrefs';
import { zh } from '@/i18n/zh';

import type { Option } from '../parts/options';

type AiStyle = Option<UserPrefs['aiStyle']> & {
  desc: string;
  /** An answer in this style. */
  sample: string;
};

export const AI_STYLE_OPTIONS: readonly AiStyle[] = [
  {
    key: 'warm',
    label: zh('亲切温暖'),
    desc: zh('像一位贴心的老友，语气温和、多用鼓励'),
    sample: zh('你的气血能量正在慢慢积蓄，像一块需要温柔充电的电池。宜少熬、早睡，给元气一个回满的时间。'),
  },
  {
    key: 'concise',
    label: zh('简洁明快'),
    desc: zh('直给结论，少铺垫，适合快节奏查阅'),
    sample: zh('建议：早睡、不过度消耗。'),
  },
  {
    key: 'detailed',
    label: zh('详尽细致'),
    desc: zh('展开背景与推理过程，信息量更大'),
    sample: zh('身体的能量储备偏柔，容易觉得累。建议适度散步、少过度消耗，慢慢把续航养回来。（两周）'),
  },
  {
    key: 'professional',
    label: zh('专业严谨'),
    desc: zh('用词克制精准，注重依据与边界'),
    sample: zh('基于「气虚质」的判定，建议适度散步+规律作息，两周复察；仅供参考，不能替代专业医疗诊断。'),
  },
];

export const AI_DEPTH_OPTIONS: readonly Option<UserPrefs['aiDepth']>[] = zh([
  { key: 'brief', label: '概要' },
  { key: 'balanced', label: '适中' },
  { key: 'deep', label: '深入' },
]);
