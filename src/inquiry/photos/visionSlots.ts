import type { IconName } from '@/core/screen/Icon';
import { zh } from '@/i18n/zh';

/** One of the nine photos. */
export type InquiryVisionSlot = {
  key: string;
  label: string;
  part: 'face' | 'tongue' | 'hand';
  tip: string;
  icon: IconName;
};

/** In the order in which they are taken. */
export const INQUIRY_VISION_SLOTS = zh([
  {
    key: 'face-left',
    label: '面部左侧',
    part: 'face',
    tip: '侧脸45°，自然光',
    icon: 'arrow-back-circle-outline',
  },
  { key: 'face-front', label: '面部正中', part: 'face', tip: '正对镜头，自然光', icon: 'happy-outline' },
  {
    key: 'face-right',
    label: '面部右侧',
    part: 'face',
    tip: '侧脸45°，自然光',
    icon: 'arrow-forward-circle-outline',
  },
  { key: 'tongue-top', label: '舌苔上面', part: 'tongue', tip: '伸舌，拍舌质舌苔', icon: 'body-outline' },
  {
    key: 'tongue-bottom',
    label: '舌苔底部',
    part: 'tongue',
    tip: '伸舌上卷，拍舌下络脉',
    icon: 'body-outline',
  },
  {
    key: 'hand-left-palm',
    label: '左手手掌',
    part: 'hand',
    tip: '掌心向上，自然光',
    icon: 'hand-left-outline',
  },
  {
    key: 'hand-left-back',
    label: '左手手背',
    part: 'hand',
    tip: '手背向上，指甲清晰',
    icon: 'hand-left-outline',
  },
  {
    key: 'hand-right-palm',
    label: '右手手掌',
    part: 'hand',
    tip: '掌心向上，自然光',
    icon: 'hand-right-outline',
  },
  {
    key: 'hand-right-back',
    label: '右手手背',
    part: 'hand',
    tip: '手背向上，指甲清晰',
    icon: 'hand-right-outline',
  },
] as const) satisfies readonly InquiryVisionSlot[];

export type VisionSlotKey = (typeof INQUIRY_VISION_SLOTS)[number]['key'];

const FACE_SIDE = zh(['面色与光泽', '局部色斑 / 痤疮', '肤质与毛孔']);
const PALM = zh(['掌心色泽', '月牙大小', '掌纹与掌温外观']);
const HAND_BACK = zh(['指甲色泽', '月牙与纵脊', '手背色泽']);

/** What a photo should show of its place. */
export const VISION_OBSERVE_POINTS: Record<VisionSlotKey, readonly string[]> = zh({
  'face-left': FACE_SIDE,
  'face-front': ['面色与光泽', '额 / 颊 / 鼻 / 颌分区气色', '眼神与神态'],
  'face-right': FACE_SIDE,
  'tongue-top': ['舌质颜色', '舌苔厚薄与润燥', '齿痕 / 裂纹 / 点刺'],
  'tongue-bottom': ['舌下络脉', '舌系带', '舌底色泽'],
  'hand-left-palm': PALM,
  'hand-left-back': HAND_BACK,
  'hand-right-palm': PALM,
  'hand-right-back': HAND_BACK,
});

/** What is held of one place once it was photographed. */
export type InquiryVisionPhoto = {
  uri: string;
  /** What was found in it, if anything was. */
  summary?: string;
  /** At most three. */
  signs?: readonly { f: string }[];
  /** Nobody has looked: the signs are those that the constitution in the archive usually shows. */
  isUnseen?: boolean;
  /** The service's copy. */
  imageKey?: string;
};
