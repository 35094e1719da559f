import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { ExaminationType } from './wenDiagnosisApi';

type WenKind = {
  title: string;
  /** What it does in a few words. */
  sub: string;
  icon: IconName;
  startIcon: IconName;
  about: string;
};

/** What tells listening from smelling on their own screen. */
export const WEN_KINDS = zh({
  voice: {
    title: '闻 · 声音',
    sub: '按音量给出参考',
    icon: 'mic-outline',
    startIcon: 'mic',
    about: '《灵枢》有言："闻其声而知其形"。录制 {sec} 秒语音，按音量和你勾选的感受给出参考。',
  },
  smell: {
    title: '闻 · 气味',
    sub: '按你选的气味给出参考',
    icon: 'flask-outline',
    startIcon: 'create-outline',
    about:
      '《素问·金匮真言论》以臊、焦、香、腥、腐配五脏。选择您感知到的气味特征（五臭、来源、强度、伴随症状），按它们给出参考。',
  },
} as const satisfies Record<ExaminationType, WenKind>);

export const WEN_RECORD_SECONDS = 15;
