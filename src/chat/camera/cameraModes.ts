import { zh } from '@/i18n/zh';

import type { Guide } from '@/core/camera/GuideFrame';

export type Mode = {
  label: string;
  /** What stands above the picture. */ tip: string;
  /** Where nobody looks at the pictures. */ unread?: string;
  guide: Guide;
};

/** What is photographed, in the order of the choice. The keys are the server's. */
export const CAMERA_MODES = zh({
  tongue: { label: '舌象', tip: '自然光下伸舌，舌面平展，距 15-20cm 正对拍摄', guide: 'tongue' },
  face: { label: '面象', tip: '正面自然表情，距 30-40cm，避免强光逆光', guide: 'face' },
  eye: { label: '眼象', tip: '正对双眼自然睁开拍摄，避免眨眼与反光，距 15-25cm', guide: 'eyes' },
  auto: {
    label: '智能识别',
    tip: '对准任意物体，舌/面/眼/手/肤/体态将自动进入中医望诊',
    unread: '对准想拍的东西',
    guide: 'corners',
  },
  hand: { label: '手象', tip: '手掌平展自然张开，距 20-30cm 正对掌心', guide: 'palm' },
  posture: { label: '体态', tip: '全身自然站立照（侧面更佳），含头足，光线充足', guide: 'corners' },
  skin: { label: '肤象', tip: '对准皮肤问题区域，自然光下拍摄，距 10-15cm', guide: 'corners' },
} satisfies Record<string, Mode>);

export type CameraMode = keyof typeof CAMERA_MODES;

export const modeNamed = (name: string | undefined): CameraMode =>
  name && Object.hasOwn(CAMERA_MODES, name) ? (name as CameraMode) : 'auto';
