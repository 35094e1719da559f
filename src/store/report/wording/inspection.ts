import type { BodyPart } from '@/store/customers/archive/visit';

export const INSPECTION_TITLES: Record<BodyPart, string> = {
  face: '面象图像采集与分析',
  tongue: '舌象图像采集与分析',
  hand: '手象图像采集与分析',
};

/** In place of the photos, once the store has them no longer. */
export const PHOTOS_DELETED = '本次拍过照片，现已删除。';

/** Below a photo. */
export const NOTHING_SEEN = '已拍摄，未判读';

export const NO_SYMPTOMS = '本次没有记录主诉，也没有可供解读的证型。';

export const NO_EMOTION_SCORES =
  '五志由证型与体质按「五脏配五志」推得。本次问诊的回答不够，不对你的情志评分；下面是五志与五脏的对应和日常调护，可以对照自察。';
