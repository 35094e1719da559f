import type { ScreenPath } from '@/core/navigation/screens';
import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

import type { OnboardingState } from './onboarding';

export interface OnboardingStep {
  key: 'profile' | 'hand' | 'inquiry';
  /** The field of the state that says it is done. */
  done: keyof OnboardingState;
  title: string;
  desc: string;
  /** In its place where nobody looks at the pictures. */
  unread?: string;
  icon: IconName;
  action: string;
  path: ScreenPath;
  params?: Record<string, string>;
}

/** The first three things that a new user does. */
export const ONBOARDING_STEPS: readonly OnboardingStep[] = zh([
  {
    key: 'profile',
    done: 'profileDone',
    title: '完善个人信息',
    desc: '先在「生命档案」里建立个人档案：昵称、性别、出生时间与出生地。档案越完整，八字排盘、体质辨识与 AI 探询的结果越准确。',
    icon: 'person-circle-outline',
    action: '去建立档案',
    path: '/life-archive-profile',
  },
  {
    key: 'hand',
    done: 'handDone',
    title: '体验拍照识别手象',
    desc: '拍一张手掌照片，AI 会解读你的手象特征，作为望诊参考记录在档案中。',
    unread: '拍一张手掌照片，留着以后对照。',
    icon: 'hand-left-outline',
    action: '去拍照识别',
    path: '/camera',
    params: { mode: 'hand' },
  },
  {
    key: 'inquiry',
    done: 'inquiryDone',
    title: '体验一次 AI 探询',
    desc: '全息感知辨证：结合先天禀赋、时空气候与实时体征，走完一次 AI 探询，生成属于你的生命状态分析。',
    icon: 'sparkles-outline',
    action: '去体验探询',
    path: '/ai-inquiry',
  },
]);
