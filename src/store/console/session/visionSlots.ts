import type { BodyPart } from '@/store/customers/archive/visit';

export interface VisionSlot {
  /** Stays with the photo in archives and reports, which also read "left", "palm" and the like in it. */
  key: string;
  part: BodyPart;
  label: string;
  /** What the customer is asked to do. */
  tip: string;
  /** What is looked at in this photo. */
  focus: string;
}

const CHEEK = (side: string) => `额角、颧部、面颊的气色与光泽，${side}侧是否有偏暗或泛红，目周状态`;
const PALM = '掌色、大小鱼际色泽、掌心凹陷与湿度、皮肤润泽度';
const BACK = '手背肤色、指甲颜色与光泽、月牙大小与数量、甲面有无纵纹或凹陷';

/** The photos of a session, in the order in which they are taken. */
export const VISION_SLOTS: readonly VisionSlot[] = [
  {
    key: 'face-left',
    part: 'face',
    label: '左侧脸',
    tip: '请侧过脸露出左侧脸，45°，自然光',
    focus: CHEEK('左'),
  },
  {
    key: 'face-front',
    part: 'face',
    label: '正脸',
    tip: '请正对镜头，自然光',
    focus: '整体面色、光泽度、唇色、眼神是否有力、鼻头与唇周气色',
  },
  {
    key: 'face-right',
    part: 'face',
    label: '右脸',
    tip: '请侧过脸露出右脸，45°，自然光',
    focus: CHEEK('右'),
  },
  {
    key: 'tongue-top',
    part: 'tongue',
    label: '舌面',
    tip: '张口自然伸舌，脸在框里就行；舌部小就自己放大或对焦到舌面',
    focus: '舌质颜色、舌体胖瘦与齿痕、舌苔颜色与厚薄、苔质腻腐、津液润燥、有无裂纹',
  },
  {
    key: 'tongue-bottom',
    part: 'tongue',
    label: '舌底',
    tip: '舌尖轻顶上颚露出舌底，不用凑近；可放大画面取舌底',
    focus: '舌下络脉的颜色、粗细、迂曲怒张程度、有无瘀点',
  },
  {
    key: 'hand-left-palm',
    part: 'hand',
    label: '左手手掌',
    tip: '请伸出左手，掌心向上，自然光',
    focus: PALM,
  },
  { key: 'hand-left-back', part: 'hand', label: '左手手背', tip: '手背向上，指甲清晰', focus: BACK },
  {
    key: 'hand-right-palm',
    part: 'hand',
    label: '右手手掌',
    tip: '请伸出右手，掌心向上，自然光',
    focus: PALM,
  },
  { key: 'hand-right-back', part: 'hand', label: '右手手背', tip: '手背向上，指甲清晰', focus: BACK },
];

export const SLOT_COUNT = VISION_SLOTS.length;

/** Said when a part has been photographed. */
export const PART_DONE_TEXT: Record<BodyPart, string> = {
  face: '面部三张采完了。',
  tongue: '舌象采完了。',
  hand: '手象采完了，接下来问你几个问题。',
};
